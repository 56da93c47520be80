/*
 * Scripts a stage out of two moves that draw lines: Climb sends a carrier up from below the field,
 * and Slide sends a gunship across at a height y. Play sets them against each other, so the x of
 * the climbs and the y of the slides decide where room is left. Droppers and Dashes add attacks
 * between them, and Sink changes mood, speed and camera for the second half. The wave helpers
 * return the wave they add to, so they chain.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// Carriers climb while gunships slide across, and the lines that both draw sink like garlands. Between them lies one safe
/// height; it grows narrow, and it sinks.
/// </summary>
internal static class StageT108
{
    private const float kBelow = 600f; // from here a carrier climbs to the upper part of the field

    [LevelScript(TrueChapter1Levels.kFolder + "stageT108_1")]
    public static void Play(StageScore stage)
    {
        TrueChapter1Moods.Panes.Write(stage);
        // The view that holds until Sink tips it, over two bars, at bar 15.
        stage.Camera(GmStage3dDrawType.kCubeArt, eye: new Point3f(0f, 68f, 34f), lookAt: new Point3f(0f, 0f, 52f));
        stage.Bar(1).Banner();
        stage.Wave("one climbs past you and draws two lines that cross: under the crossing is room")
            .Climb(x: 60f, after: 1f);
        stage.Bar(3, beat: 3f).Wave("and one slides across, high: its shadow comes first, and its lines lie aslant")
            .Slide(y: 20f);
        stage.Bar(6).Wave("both at once: the height where their lines pass is yours")
            .Climb(x: 260f)
            .Mirrored(static side => side.Slide(y: 50f));
        stage.Bar(9).Wave("darts take aim at that height")
            .Dashes(y: 110f)
            .Until(ApDifficulty.kEasy, static more => more.One(kHeart, x: 60f, after: 1f));
        stage.Bar(10, beat: 3f).Wave("a carrier into the left corner")
            .Climb(x: 270f);
        stage.Bar(12).Wave("and divers out of it")
            .Droppers(x: 100f);
        stage.Bar(13).Wave("garlands over the glass: breathe").Mirror(static side => side.Garland(x: 110f, count: 8));

        // The mood changes during bar 14, right behind the garlands of bar 13. Sink leaves the
        // score at bar 15, where the wave below starts.
        Sink(stage, 15);
        stage.Wave("the band sinks: gunships lower, carriers behind them")
            .Slide(y: 90f)
            .Climb(x: 230f, after: 2f);
        stage.Bar(18).Wave("darts from above it")
            .Dashes(y: 80f)
            .Until(ApDifficulty.kEasy, static more => more.One(kHeart, x: 250f));
        // The two heights lie 60 units apart, and the lower slide comes a bar later from the other
        // side.
        stage.Bar(19, beat: 3f).Wave("gunships from both sides at two heights: between their lines")
            .Slide(y: 20f)
            .Mirrored(static side => side.Slide(y: 80f, after: 4f));

        TrueChapter1Moods.PassBeforeSun(stage, 24, TrueChapter1Moods.Prism);
        // 50 and 270 add up to 320, so the twins climb as mirror images about the middle. Moving
        // one means moving the other as far the opposite way.
        stage.Wave("twins cross on their climb, and so do all their lines")
            .Climb(x: 50f).Climb(x: 270f);
        stage.Bar(27).Wave("and one behind them, from the middle outward, as a gunship closes the band")
            .Climb(x: 110f)
            .Slide(y: 60f);
        stage.Bar(29).Wave("a red one over all of it: it pays to wait")
            .One(kRedOne, x: 240f);
        stage.Bar(30).WaitUntilClear(atMost: 4f * StageScore.kBar);
        stage.CollectItems();
        stage.Bar(31).End();
    }

    /// <summary>The sun breaks in the floor.</summary>
    private static void Sink(StageScore stage, int bar)
    {
        // Speed and camera both start on the beat, but the new speed is reached after one bar and
        // the new view after two.
        const ushort tipFrames = (ushort)(2f * StageScore.kBar);
        TrueChapter1Moods.Prism.Write(stage.Bar(bar - 1), over: StageScore.kBar);
        TrueChapter1Moods.Prism.Accent(stage.Bar(bar));
        stage.ScrollSpeed(5f, over: StageScore.kBar);
        stage.Camera(
            GmStage3dDrawType.kCubeArt, eye: new Point3f(-16f, 56f, 4f), lookAt: new Point3f(4f, 0f, 54f), over: tipFrames);
    }

    /// <summary>
    /// after tells when the carrier is sent, not when it arrives: it still has the way up from y
    /// 600 before it.
    /// </summary>
    private static EnemyWave Climb(this EnemyWave wave, float x, float after = 0f) =>
        wave.One(GmEnemyType.kA16, x, kBelow, after, A16.DrawLines());

    /// <summary>
    /// There is no x to give; a slide from the other side is had by wrapping the call in Mirrored.
    /// </summary>
    private static EnemyWave Slide(this EnemyWave wave, float y, float after = 0f) =>
        wave.FromSun(GmEnemyType.kB04, y, after, B04.DrawLines());

    /// <summary>
    /// The second stream mirrors x + 20, so for x 100 it comes at 320 - 120 = 200 and the pair is
    /// not symmetrical. Four divers at half a beat are out by beat 1.5, before the other side
    /// starts at 2.
    /// </summary>
    private static EnemyWave Droppers(this EnemyWave wave, float x, float after = 0f) => wave
        .Stream(GmEnemyType.kA11, x, count: By(3, 3, 4, 4, 4), everyBeats: 0.5f, after: after)
        .Mirrored(side => side.Stream(GmEnemyType.kA11, x + 20f, count: By(3, 3, 4, 4, 4), everyBeats: 0.5f, after: after + 2f));

    /// <summary>They shoot to a height, aim, and charge, one after the other.</summary>
    private static EnemyWave Dashes(this EnemyWave wave, float y)
    {
        // Has to be at least 2, since the spacing divides by count - 1. A count of 1 would make it
        // 0 / 0, which in floats gives NaN and no exception.
        int count = By(5, 5, 6, 6, 6);
        for (int i = 0; i < count; i++)
        {
            // Spreads the darts from 40 to 280 with both ends taken: five stand 60 apart, six 48
            // apart. The same x goes into the order, and each odd one gets a height 40 units
            // lower, so y 110 gives 110, 150, 110 and so on.
            float x = 40f + 240f * i / (count - 1);
            wave.One(GmEnemyType.kC00, x, after: i * 0.5f, orders: C00.ChargeFrom(x, y + i % 2 * 40f));
        }
        return wave;
    }
}
