using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// Carriers climb while gunships slide across. Between what comes up and what comes across lies one safe height; it grows
/// narrow, and it sinks.
/// </summary>
internal static class StageT108
{
    private const float kBelow = 600f; // from here a carrier climbs to the upper part of the field

    [LevelScript(TrueChapter1Levels.kFolder + "stageT108_1")]
    public static void Play(StageScore stage)
    {
        TrueChapter1Moods.Panes.Write(stage);
        stage.Camera(GmStage3dDrawType.kCubeArt, eye: new Point3f(0f, 68f, 34f), lookAt: new Point3f(0f, 0f, 52f));
        stage.Bar(1).Banner();
        stage.Wave("one climbs past you: under it is room")
            .Climb(x: 60f, after: 1f)
            .Until(ApDifficulty.kEasy, static more => more.One(kHeart, x: 240f, after: 2f));
        stage.Bar(3).Wave("and one slides across, high: its shadow comes first")
            .FromSun(GmEnemyType.kB04, y: 20f)
            .Droppers(x: 60f, after: 4f);
        stage.Bar(5).Wave("both at once: the height where their spirals pass is yours")
            .Climb(x: 260f)
            .Mirrored(static side => side.FromSun(GmEnemyType.kB04, y: 60f, after: 2f));
        stage.Bar(7).Wave("darts take aim at that height")
            .Dashes(y: 110f)
            .Until(ApDifficulty.kEasy, static more => more.One(kHeart, x: 60f, after: 1f));
        stage.Bar(9).Wave("a carrier into the left corner")
            .Climb(x: 50f)
            .Until(ApDifficulty.kEasy, static more => more.Climb(x: 270f, after: 3f).Weaver(x: 160f, after: 2f));
        stage.Bar(11).Wave("a red one between them: it pays to wait")
            .Until(ApDifficulty.kEasy, static more => more.One(kRedOne, x: 160f, y: -70f).Droppers(x: 100f, after: 2f))
            .From(ApDifficulty.kNormal, static more => more.Droppers(x: 100f));
        stage.Bar(13).Wave("garlands over the glass: breathe").Mirror(static side => side.Garland(x: 110f, count: 8));

        Sink(stage, 15);
        stage.Wave("the band sinks: gunships lower, carriers behind them")
            .FromSun(GmEnemyType.kB04, y: 90f)
            .Climb(x: 230f, after: 4f);
        stage.Bar(17).Wave("darts from above it")
            .Dashes(y: 80f)
            .Until(ApDifficulty.kEasy, static more => more.One(kHeart, x: 250f));
        stage.Bar(19).Wave("gunships from both sides at two heights")
            .FromSun(GmEnemyType.kB04, y: 30f)
            .Mirrored(static side => side.FromSun(GmEnemyType.kB04, y: 80f, after: 4f));
        stage.Bar(21).Wave("a red one over both").One(kRedOne, x: 160f, y: -60f);

        TrueChapter1Moods.PassBeforeSun(stage, 24, TrueChapter1Moods.Prism);
        stage.Wave("twins cross on their climb")
            .Climb(x: 50f).Climb(x: 270f)
            .Until(ApDifficulty.kEasy, static more => more.Weaver(x: 160f, after: 2f));
        stage.Bar(26).Wave("and one behind them, from the middle outward")
            .Climb(x: 110f)
            .Until(ApDifficulty.kEasy, static more => more.FromSun(GmEnemyType.kB04, y: 60f, after: 2f));
        stage.Bar(28).Wave("the last red one has it all")
            .One(kRedOne, x: 240f)
            .Until(ApDifficulty.kEasy, static more => more.Droppers(x: 60f));
        stage.Bar(30).WaitUntilClear(atMost: 4f * StageScore.kBar);
        stage.CollectItems();
        stage.Bar(31).End();
    }

    /// <summary>The sun breaks in the floor.</summary>
    private static void Sink(StageScore stage, int bar)
    {
        const ushort tipFrames = (ushort)(2f * StageScore.kBar);
        TrueChapter1Moods.Prism.Write(stage.Bar(bar - 1), over: StageScore.kBar);
        TrueChapter1Moods.Prism.Accent(stage.Bar(bar));
        stage.ScrollSpeed(5f, over: StageScore.kBar);
        stage.Camera(
            GmStage3dDrawType.kCubeArt, eye: new Point3f(-16f, 56f, 4f), lookAt: new Point3f(4f, 0f, 54f), over: tipFrames);
    }

    private static EnemyWave Climb(this EnemyWave wave, float x, float after = 0f) =>
        wave.One(GmEnemyType.kA16, x, kBelow, after);

    private static EnemyWave Droppers(this EnemyWave wave, float x, float after = 0f) => wave
        .Stream(GmEnemyType.kA11, x, count: By(3, 3, 4, 4, 4), everyBeats: 0.5f, after: after)
        .Mirrored(side => side.Stream(GmEnemyType.kA11, x + 20f, count: By(3, 3, 4, 4, 4), everyBeats: 0.5f, after: after + 2f));

    /// <summary>They shoot to a height, aim, and charge, one after the other.</summary>
    private static EnemyWave Dashes(this EnemyWave wave, float y)
    {
        int count = By(5, 5, 6, 6, 6);
        for (int i = 0; i < count; i++)
        {
            float x = 40f + 240f * i / (count - 1);
            wave.One(GmEnemyType.kC00, x, after: i * 0.5f, orders: C00.ChargeFrom(x, y + i % 2 * 40f));
        }
        return wave;
    }
}
