using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;

namespace Quorvane.Content;

/// <summary>
/// No ground fire and no surprise, nothing but figures in clean air: two sweeps that cross, a pulse, and tongs of light. Each
/// is shown alone, then in time with the music, and at last all three in one calm order.
/// </summary>
internal static class Stage404
{
    [LevelScript(Chapter4Levels.kFolder + "stage404_1")]
    public static void Play(StageScore stage)
    {
        stage.Bar(1).Banner();
        stage.Wave("the first figure: two rails, then sweeps that cross")
            .One(GmEnemyType.kA18, x: 70f, y: 80f)
            .One(GmEnemyType.kJ00, x: 160f, y: -90f);
        stage.Bar(3).Wave("slow hearts, and a lantern to end them").Harvest(lantern: 160f);
        Fans(stage.Bar(4), "fans that walk with the beat", y: 70f);
        stage.Bar(5).Wave("the second: a pulse, slow and round")
            .One(GmEnemyType.kJ01, x: -60f, y: 60f)
            .From(ApDifficulty.kHard, more => more.Mirrored(side => side.One(GmEnemyType.kJ01, x: -60f, y: 20f, after: 4f)));
        stage.Bar(7).Wave("hearts under the pulse").Harvest(lantern: 60f);
        stage.Bar(8).Wave("drones in bows: they keep time").Bows();
        stage.Bar(9).Wave("the third: tongs close far below, so stay between their jaws")
            .One(GmEnemyType.kE06, x: 160f, y: -30f);
        stage.Bar(11).Wave("hearts between the jaws").Harvest(lantern: 260f);
        Fans(stage.Bar(12), "fans through the last jaws", y: 110f);

        Brighten(stage.Bar(14), Chapter4Moods.Morning);
        stage.Wave("the clock: it circles far out, and counts")
            .One(GmEnemyType.kOK02, x: 160f, y: 110f, orders: KindsOfObjects.Circle(radius: 110f));
        Sweeps(stage.Bar(15), "sweeps on the first beat", x: 90f);
        stage.Bar(16).Wave("hearts that beat with the clock").Harvest(lantern: 160f);
        Sweeps(stage.Bar(17), "and on the next bar from the other side", x: 230f);
        stage.Bar(19).Wave("drones in bows again").Bows();
        stage.Bar(20).Wave("pulses from both sides, half a bar apart")
            .One(GmEnemyType.kJ01, x: -60f, y: 30f)
            .Mirrored(side => side.One(GmEnemyType.kJ01, x: -60f, y: 80f, after: 2f));
        stage.Bar(21).Wave("a harvest between two pulses").Harvest(lantern: 60f);
        Fans(stage.Bar(23), "fans between the pulses", y: 90f);
        stage.Bar(24).Wave("two tongs, one within the other")
            .One(GmEnemyType.kE06, x: 90f, y: -20f)
            .One(GmEnemyType.kE06, x: 230f, y: -60f, after: 4f)
            .From(ApDifficulty.kNormal, more => more.One(GmEnemyType.kA10, x: 160f, after: 6f));
        stage.Bar(25).Wave("and one under the tongs").Harvest(lantern: 260f);

        Brighten(stage.Bar(28), Chapter4Moods.Day);
        stage.Wave("a bar of clear sky").Mirror(side => side.Garland(x: 110f, count: 6));
        Sweeps(stage.Bar(29), "now all three in their order: sweeps", x: 160f);
        stage.Bar(30).Wave("hearts in their place").Harvest(lantern: 160f);
        stage.Bar(31).Wave("pulse")
            .One(GmEnemyType.kJ01, x: -60f, y: 50f)
            .From(ApDifficulty.kNormal, more => more.Mirrored(side => side.One(GmEnemyType.kJ01, x: -60f, y: 90f, after: 1f)));
        stage.Bar(32).Wave("again").Harvest(lantern: 60f);
        stage.Bar(33).Wave("tongs")
            .One(GmEnemyType.kE06, x: 160f, y: -30f)
            .From(ApDifficulty.kHard, more => more.Mirror(side => side.One(GmEnemyType.kA10, x: 40f, after: 2f)));
        Fans(stage.Bar(34), "fans count the last bars", y: 60f);
        stage.Bar(35).Wave("and again").Harvest(lantern: 260f);
        stage.Bar(36).Wave("and a red one, which ends them all")
            .Row(GmEnemyType.kA10, (70f, -40f), (250f, -90f), count: By(1, 1, 2, 3, 4), everyBeats: 2f);
        Sweeps(stage.Bar(37), "the order once more", x: 100f);
        stage.Bar(38).Wave("hearts all over").Harvest(lantern: 280f, after: 5f);
        stage.Wave("the fullest sky: a harvest").Harvest(lantern: 160f);
        stage.Bar(39).Wave("and its end").Mirror(side => side.One(GmEnemyType.kA10, x: 60f));
        stage.Bar(42).WaitUntilClear(atMost: 6f * StageScore.kBar);
        stage.CollectItems();
        stage.Bar(43).End();
    }

    /// <summary>The horizon gets a little brighter each time.</summary>
    private static void Brighten(StageScore stage, StageLook mood)
    {
        mood.Write(stage, over: StageScore.kBar);
        mood.Accent(stage);
    }

    private static void Sweeps(StageScore stage, string idea, float x) => stage.Wave(idea)
        .One(GmEnemyType.kJ00, x: x, y: -110f)
        .From(ApDifficulty.kHard, more => more.One(GmEnemyType.kJ00, x: 320f - x, y: -160f, after: 2f));

    private static void Fans(StageScore stage, string idea, float y) => stage.Wave(idea)
        .Row(GmEnemyType.kA18, (50f, y), (270f, y - 30f), count: By(2, 2, 3, 4, 5), everyBeats: 1f);
}
