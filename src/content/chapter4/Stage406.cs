using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;

namespace Quorvane.Content;

/// <summary>Bars of shots fall like blinds across the whole sky, and each has one slat missing.</summary>
internal static class Stage406
{
    [LevelScript(Chapter4Levels.kFolder + "stage406_1")]
    public static void Play(StageScore stage)
    {
        Chapter4Moods.Rain.Write(stage);
        stage.ParticleRate(3f);
        stage.Bar(1).Banner();
        stage.Wave("the first blind: its door is in the middle")
            .One(GmEnemyType.kL03, x: 160f, y: 30f, orders: KindsOfL.DrawBars());
        Blind(stage.Bar(3), "now to the left", BarDoor.kLeft, x: 90f);
        stage.Bar(4).Wave("hearts behind the blinds: let the rings fill the sky").Harvest(lantern: 160f);
        Blind(stage.Bar(5), "and to the right: start early", BarDoor.kRight, x: 230f);
        stage.Bar(7).Wave("a swarm in the rain").Swarm(rows: 5).Hearts();
        stage.Bar(8).Wave("a harvest in the rain").Harvest(lantern: 60f);
        Blind(stage.Bar(9), "a blind behind it", BarDoor.kMiddle, x: 160f);
        stage.Bar(10).Wave("scouts aim through the slats")
            .One(GmEnemyType.kA02, x: 70f, y: 60f)
            .One(GmEnemyType.kA02, x: 240f, y: 100f, after: 3f);
        Blinds(stage.Bar(12), "two blinds, one in the other: wait between them");
        stage.Bar(13).Wave("hearts between two blinds").Harvest(lantern: 260f);

        Downpour(stage.Bar(15));
        stage.Wave("a breath before it pours").Mirror(side => side.Garland(x: 110f, count: 6));
        stage.Bar(17).Wave("whips of light between the drops: few, and slow to turn")
            .One(GmEnemyType.kF10, x: -240f, y: 60f);
        stage.Bar(18).Wave("a harvest among the whips").Harvest(lantern: 160f);
        Blind(stage.Bar(20), "a blind under the whips", BarDoor.kRight, x: 240f);
        stage.Bar(22).Wave("a swarm that stays: time is on your side").Swarm(rows: 7).Hearts();
        stage.Bar(24).Wave("hearts in the downpour").Harvest(lantern: 60f);
        Blinds(stage.Bar(25), "two blinds over the last drones");
        stage.Bar(28).Wave("red ones in the rain: every drop is yours")
            .One(GmEnemyType.kA10, x: 90f)
            .With(GmEmyCreateSpecFlag.kCreateBombItem).One(GmEnemyType.kA10, x: 230f, y: -80f, after: 2f);
        stage.Bar(29).Wave("another harvest").Harvest(lantern: 260f);

        Blinds(stage.Bar(30), "blinds once more");
        stage.Bar(32).Wave("and the whips through their slats")
            .Mirrored(side => side.One(GmEnemyType.kF10, x: -240f, y: 50f));
        stage.Bar(33).Wave("hearts beside the whips").Harvest(lantern: 160f);
        Blind(stage.Bar(34), "left", BarDoor.kLeft, x: 80f);
        stage.Bar(35).Wave("the last swarm").Swarm(rows: 6);
        Blind(stage.Bar(36), "right", BarDoor.kRight, x: 240f);
        stage.Bar(37).Wave("the last harvest").Harvest(lantern: 60f);
        Blinds(stage.Bar(38), "and both: the sky closes, but for one way");
        stage.Bar(42).WaitUntilClear(atMost: 5f * StageScore.kBar);
        stage.CollectItems();
        stage.Bar(43).End();
    }

    /// <summary>The rain falls slantwise from here on, and the land with it.</summary>
    private static void Downpour(StageScore stage)
    {
        Chapter4Moods.Shade.Write(stage, over: StageScore.kBar);
        stage.ParticleRate(6f).ScrollSpeed(4.5f, over: StageScore.kBar);
        stage.Camera(GmStage3dDrawType.kCubeArt, roll: 12f, over: (ushort)StageScore.kBar);
        Chapter4Moods.Shade.Accent(stage.Bar(16));
    }

    private static void Blind(StageScore stage, string idea, BarDoor door, float x) => stage.Wave(idea)
        .One(GmEnemyType.kL03, x: x, orders: KindsOfL.DrawBars(door))
        .From(ApDifficulty.kHard, more => more.One(GmEnemyType.kA18, x: 320f - x, y: 70f, after: 2f));

    private static void Blinds(StageScore stage, string idea) => stage.Wave(idea)
        .One(GmEnemyType.kL03, x: 70f, orders: KindsOfL.DrawBars(BarDoor.kLeft))
        .From(ApDifficulty.kHard, static more => more
            .One(GmEnemyType.kL03, x: 250f, after: By(4f, 4f, 4f, 3f, 3f), orders: KindsOfL.DrawBars(BarDoor.kMiddle)))
        .From(ApDifficulty.kHard, static more => more.One(GmEnemyType.kA18, x: 160f, y: 80f, after: 2f).One(GmEnemyType.kA10, x: 30f, after: 4f).One(GmEnemyType.kA21, x: 290f));
}
