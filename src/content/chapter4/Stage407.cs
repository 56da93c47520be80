using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;

namespace Quorvane.Content;

/// <summary>Mills turn five sails each. Slip from sail to sail, always on the same side.</summary>
internal static class Stage407
{
    [LevelScript(Chapter4Levels.kFolder + "stage407_1")]
    public static void Play(StageScore stage)
    {
        Chapter4Moods.Wind.Write(stage);
        stage.Bar(1).Banner();
        stage.Wave("one mill: go round with its sails").One(GmEnemyType.kL02, x: 160f, y: 20f);
        Mills(stage.Bar(3), "two mills, their sails mesh", left: 80f, right: 230f);
        stage.Bar(5).Wave("sparks show where the ship must not stay")
            .Row(GmEnemyType.kC08, (40f, 60f), (280f, 120f), count: By(2, 3, 4, 5, 6), everyBeats: 1f);
        stage.Bar(6).Wave("hearts in the lee of a mill: a harvest").Harvest(lantern: 160f);
        Mills(stage.Bar(7), "two more", left: 120f, right: 270f);
        stage.Bar(9).Wave("a swarm in the lee of the mills").Swarm(rows: 5);
        stage.Bar(10).Wave("a harvest before the frigate comes").Harvest(lantern: 60f);
        stage.Bar(11).Wave("a frigate behind the row: its lasers curve round the sails")
            .One(GmEnemyType.kJ02, x: 160f, y: -110f);
        Mills(stage.Bar(13), "mills before it", left: 60f, right: 260f);
        stage.Bar(15).Wave("hearts between the mills").Harvest(lantern: 260f);

        Ram(stage.Bar(17), "the ram: all mills stop when its beam opens, so stay at the side", turn: -16f);
        Mills(stage.Bar(18), "mills in its way", left: 90f, right: 230f);
        stage.Bar(20).Wave("a harvest in the new wind").Harvest(lantern: 160f);
        stage.Bar(23).Wave("garlands in the new wind: breathe")
            .Mirror(side => side.Garland(x: 110f, count: 8));
        Mills(stage.Bar(24), "mills against the wind", left: 110f, right: 210f);
        stage.Bar(25).Wave("hearts over the field").Harvest(lantern: 60f);
        stage.Bar(26).Wave("scouts and sparks between them")
            .Mirror(side => side.One(GmEnemyType.kA18, x: 50f, y: 80f))
            .Row(GmEnemyType.kC08, (280f, 60f), (40f, 140f), count: By(2, 3, 4, 5, 6), everyBeats: 1f, after: 2f);
        stage.Bar(28).Wave("a whole field of mills")
            .Row(GmEnemyType.kL02, (50f, -40f), (270f, -40f), count: By(2, 2, 3, 4, 4), everyBeats: 2f);
        stage.Bar(30).Wave("two frigates, and the way lies between them")
            .With(GmEmyCreateSpecFlag.kCreateBombItem).One(GmEnemyType.kJ02, x: 90f, y: -120f)
            .With(0).One(GmEnemyType.kJ02, x: 240f, y: -160f, after: 4f);
        stage.Bar(32).Wave("hearts between two frigates").Harvest(lantern: 160f);
        stage.Bar(33).Wave("a swarm for time and spark").Swarm(rows: 6);
        stage.Bar(35).Wave("all that hangs there is a harvest").Harvest(lantern: 260f);

        Ram(stage.Bar(37), "the last ram", turn: 12f);
        Mills(stage.Bar(38), "and the last mills: they end with it", left: 80f, right: 240f);
        stage.Bar(40).Wave("the last harvest").Harvest(lantern: 160f);
        stage.Bar(42).WaitUntilClear(atMost: 8f * StageScore.kBar);
        stage.CollectItems();
        stage.Bar(43).End();
    }

    /// <summary>The wind turns with it, and the land lies over.</summary>
    private static void Ram(StageScore stage, string idea, float turn)
    {
        stage.Wave(idea).One(GmEnemyType.kF08, x: 160f, y: -150f);
        stage.Cubes(cubes => cubes.Turn(turn).Over(StageScore.kBar));
        StageLook mood = turn < 0f ? Chapter4Moods.Evening : Chapter4Moods.Smoke;
        mood.Write(stage, over: StageScore.kBar);
        mood.Accent(stage);
    }

    private static void Mills(StageScore stage, string idea, float left, float right) => stage.Wave(idea)
        .One(GmEnemyType.kL02, x: left)
        .From(ApDifficulty.kNormal, more => more.One(GmEnemyType.kL02, x: right, after: 2f));
}
