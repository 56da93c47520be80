using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;

namespace Quorvane.Content;

/// <summary>A star fort on the plain. Flares hang over it for a breath, then burst into crosses: their corners are safe.</summary>
internal static class Stage403
{
    private const int kKeep = 1;

    [LevelScript(Chapter4Levels.kFolder + "stage403_1")]
    public static void Outworks(StageScore stage)
    {
        stage.Map(Stage403Ground.kName);
        stage.ScrollSpeed(Stage403Ground.kScrollSpeed);
        stage.Bar(1).Banner();
        stage.Wave("the first flares: stand between the arms of the cross")
            .One(GmEnemyType.kK01, x: 160f, y: 150f, after: 1f)
            .Mirror(side => side.One(GmEnemyType.kK01, x: 80f, y: 230f, after: 4f));
        stage.Bar(3).Wave("a sentry over the point")
            .One(GmEnemyType.kA02, x: 230f, y: 80f)
            .One(GmEnemyType.kA18, x: 80f, y: 100f, after: 3f);
        Flares(stage.Bar(5), "flares step across: go with them", y: 140f);
        stage.Bar(6).Wave("hearts over the rampart: a harvest for one bomb").Hunters().Harvest(lantern: 160f);
        stage.Bar(7).Wave("drones over the rampart").Bows();
        Flares(stage.Bar(9), "flares over the guns", y: 200f);
        stage.Bar(10).Wave("a gunship holds the rampart")
            .One(GmEnemyType.kB01, x: 110f)
            .From(ApDifficulty.kHard, more => more.One(GmEnemyType.kB01, x: 240f, y: -100f, after: 3f));
        stage.Bar(13).Wave("a swarm leaves the yard: worth a bomb").Swarm(rows: 5);
        stage.Bar(14).Wave("hearts among the swarm").Hunters().Harvest(lantern: 60f);
        Flares(stage.Bar(15), "and lights up", y: 170f);

        Chapter4Moods.Smoke.Write(stage.Bar(17), over: StageScore.kBar);
        Chapter4Moods.Smoke.Accent(stage.Bar(18));
        stage.Wave("red ones hang in the smoke: all shots are yours")
            .One(GmEnemyType.kA10, x: 80f)
            .One(GmEnemyType.kA10, x: 230f, y: -90f, after: 2f);
        Flares(stage.Bar(20), "flares between them", y: 240f);
        stage.Bar(22).Wave("a carrier over the gate")
            .With(GmEmyCreateSpecFlag.kCreateBombItem).One(GmEnemyType.kM00, x: 200f, y: -170f)
            .With(0).One(GmEnemyType.kA19, x: 70f, after: 3f)
            .From(ApDifficulty.kHard, more => more.One(GmEnemyType.kM00, x: 90f, y: -210f, after: 4f));
        stage.Bar(23).Wave("hearts under its guns").Hunters().Harvest(lantern: 60f);
        Flares(stage.Bar(25), "crosses fill the gaps of its guns", y: 160f);
        stage.Bar(26).Wave("hearts in the smoke").Hunters().Harvest(lantern: 260f);
        stage.Bar(27).Wave("the garrison flies out").Swarm(rows: 6);
        stage.Bar(29).Wave("a wedge of bombers over the last gate")
            .One(GmEnemyType.kE04, x: 160f, y: 20f)
            .Mirror(side => side
                .One(GmEnemyType.kE04, x: 60f, y: -30f, after: 1f)
                .From(ApDifficulty.kHard, more => more.One(GmEnemyType.kA10, x: 30f, after: 3f)));
        stage.Bar(33).Wave("a cruiser comes to break the siege: its moons are worth a bomb").One(GmEnemyType.kD00, x: 160f, y: -90f);
        Flares(stage.Bar(35), "flares show where it is going to fire", y: 220f);
        stage.Bar(36).Wave("a harvest under the cruiser").Hunters().Harvest(lantern: 160f);
        stage.Bar(37).Wave("flowers that burst like flares, not at one height")
            .One(GmEnemyType.kB03, x: 90f, y: -40f)
            .One(GmEnemyType.kB03, x: 230f, y: -100f, after: 4f);
        Flares(stage.Bar(39), "the last flares of the outworks", y: 150f);
        stage.Bar(41).End();
    }

    [LevelScript(Chapter4Levels.kFolder + "stage403_2")]
    public static void Keep(StageScore stage)
    {
        stage.Bar(1).Wave("the keep comes into sight: one bar of quiet")
            .Mirror(side => side.Garland(x: 60f, count: 6, width: 25f))
            .Id(kKeep).One(GmEnemyType.kOI02, x: 160f, y: -90f);
        stage.Bar(2).ScrollSpeed(0f, over: StageScore.kBar);
        Flares(stage.Bar(4), "flares over its walls", y: 260f);
        stage.Bar(8).Wave("drones from the yard").Bows();
        stage.Bar(10).WaitUntilGone(kKeep);
        stage.EnemiesLeave();
        stage.CollectItems();
        stage.Bar(11).End();
    }

    /// <summary>One lights up after the other, from side to side and back.</summary>
    private static void Flares(StageScore stage, string idea, float y) => stage.Wave(idea)
        .Row(GmEnemyType.kK01, (60f, y), (260f, y - 60f), count: By(3, 3, 4, 6, 9), everyBeats: By(1f, 1f, 1f, 0.5f, 0.5f))
        .Row(GmEnemyType.kK01, (240f, y - 90f), (80f, y - 40f), count: By(1, 2, 3, 6, 9), everyBeats: By(1f, 1f, 1f, 0.5f, 0.5f), after: 4f);
}
