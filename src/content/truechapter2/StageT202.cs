/*
 * Scores one level as waves on a timeline of bars. Play sets mood and camera, then lays the waves
 * down in the order they come; Crowd adds enemies to a wave that is already open, while Runners
 * opens a wave of its own on the stage it is handed. RingBell divides the level in two and leaves
 * the stage at bar 12, where the next wave goes on. Nothing is stored between calls, so the order
 * of calls in Play holds the level together.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;

namespace Quorvane.Content;

/// <summary>
/// The crowd stands on the crossing and fires wherever it stops. Runners cut the place into strips: change strips once a bar,
/// together with everybody else.
/// </summary>
internal static class StageT202
{
    private const float kOnBeat = 16.4f; // between two steps
    /// <summary>
    /// 21.5 longer than kOnBeat, so a crowd stands longer between two steps. Two crowds in one wave
    /// take the same pause, or they would fall out of step with each other.
    /// </summary>
    private const float kOnSecondBeat = 37.9f;

    [LevelScript(TrueChapter2Levels.kFolder + "stageT202_1")]
    public static void Play(StageScore stage)
    {
        TrueChapter2Moods.Pavement.Write(stage);
        stage.Camera(GmStage3dDrawType.kCubeArt, eye: new Point3f(0f, 84f, -16f), lookAt: new Point3f(0f, 0f, 20f));
        stage.Bar(1).Banner();
        stage.Wave("the crowd steps on every second beat, and fires as it stops").Crowd(y: 90f, kOnSecondBeat);
        // Runners sweep from the first x toward the second: 50 to 200 runs right, the next one,
        // 270 to 120, runs left. Count and interval change together with the difficulty: 5 runners
        // a quarter beat apart take 1 beat, 6 at half a beat 2.5, and 3 at a whole beat 2.
        Runners(stage.Bar(3), "a strip is cut off: change over before they run", from: 50f, to: 200f);
        stage.Bar(4).Wave("more of them, lower").Mirrored(static side => side.Crowd(y: 120f, kOnSecondBeat))
            .From(ApDifficulty.kVeryHard, static more => more.SlowHeart(x: 60f, after: 2f));
        Runners(stage.Bar(5), "and back", from: 270f, to: 120f);
        stage.Bar(6).Wave("a warden with his pairs, like a stair: climb beside it")
            .One(GmEnemyType.kB07, x: 160f, orders: B07.Post(230f, 90f))
            .Bearer(x: 80f, after: 2f);
        Runners(stage.Bar(8), "a strip each bar", from: 40f, to: 190f);
        Runners(stage.Bar(9), "with them", from: 280f, to: 130f);
        stage.Bar(10).Wave("garlands before the bell: breathe").Mirror(static side => side.Garland(x: 110f, count: 6));

        RingBell(stage);
        // Names no bar, so it starts on bar 12, where RingBell left the stage.
        stage.Wave("noon: everybody steps on every beat").Crowd(y: 70f, kOnBeat)
            .From(ApDifficulty.kVeryHard, static more => more.SlowHeart(x: 250f, after: 2f));
        Runners(stage.Bar(12, beat: 3f), "late ones run", from: 60f, to: 260f);
        // On the fifth difficulty the mirrored crowd comes at 6 instead of 1, and 30 higher.
        stage.Bar(14).Wave("two crowds against each other, and a warden over them")
            .Crowd(y: 60f, kOnSecondBeat)
            .Mirrored(static side => side.Crowd(y: By(130f, 130f, 130f, 130f, 100f), kOnSecondBeat, after: By(1f, 1f, 1f, 2f, 6f)))
            .One(GmEnemyType.kB07, x: 160f, after: 2f, orders: B07.Post(90f, 80f));
        Runners(stage.Bar(16), "everybody runs", from: 290f, to: 200f);
        stage.Bar(17, beat: 3f).Wave("two wardens, one high and one low: between their stairs")
            .One(GmEnemyType.kB07, x: 80f, orders: B07.Post(80f, 70f))
            .One(GmEnemyType.kB07, x: 240f, after: 2f, orders: B07.Post(240f, 150f));
        stage.Bar(19).Wave("the last crowd, on every beat").Mirrored(static side => side.Crowd(y: 80f, kOnBeat));
        Runners(stage.Bar(20), "and the last strip", from: 40f, to: 280f);
        stage.Bar(23).WaitUntilClear(atMost: 3f * StageScore.kBar);
        stage.End();
    }

    private static void RingBell(StageScore stage)
    {
        // The change of mood fills bar 11 and is complete when the accent falls on bar 12. Move
        // one of them and the other has to follow.
        TrueChapter2Moods.Bell.Write(stage.Bar(11), over: StageScore.kBar);
        TrueChapter2Moods.Bell.Accent(stage.Bar(12));
        stage.ScrollSpeed(5f, over: StageScore.kBeat);
    }

    /// <summary>
    /// Two groups that step toward each other, and never meet. No two stand side by side, and half of them start a beat late.
    /// </summary>
    private static EnemyWave Crowd(this EnemyWave wave, float y, float pause, float after = 0f)
    {
        // The rows run toward each other, so the second takes -step. Their ends lie at y - 34, y +
        // 26, y + 48 and y - 6: four heights, at least 22 apart.
        const float step = 46f;
        return wave
            .Row(GmEnemyType.kA25, from: (34f, y - 34f), to: (100f, y + 26f), count: 2, everyBeats: By(1f, 1f, 1f, 1f, 2f), after, A25.Step(step, pause, isLit: true))
            .Row(GmEnemyType.kA25, from: (226f, y + 48f), to: (284f, y - 6f), count: 2, everyBeats: By(1f, 1f, 1f, 1f, 2f), after + 0.5f, A25.Step(-step, pause, isLit: true));
    }

    /// <summary>They come down to the ship's height and run off to its side.</summary>
    private static void Runners(StageScore stage, string idea, float from, float to) => stage.Wave(idea)
        .Row(GmEnemyType.kC07, from: (from, -20f), to: (to, -20f), count: By(5, 6, 7, 6, 3), everyBeats: By(0.25f, 0.25f, 0.25f, 0.5f, 1f))
        .Until(ApDifficulty.kHard, more => more.SlowHeart(from, after: 2f).RoofLookout(to, after: 1f));
}
