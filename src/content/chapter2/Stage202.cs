/*
 * Plays one level as a score written in bars. Play sets mood and camera, then adds waves in rising
 * bar order; a line that names no bar belongs to the bar named before it. Crowd and Dashers build
 * the waves that recur, and ChangeShift marks the middle, after which the pauses between steps
 * vary. The helpers add to the stage or wave they are given, so the order of the calls is the
 * order of play.
 */
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;

namespace Quorvane.Content;

/// <summary>
/// Green lights step left, right, left, like people who cross a street, and fire at each corner of their way: move while they
/// rest, stand while they step. All of them go by themselves.
/// </summary>
internal static class Stage202
{
    /// <summary>
    /// The three pauses belong to one tempo. From one beat to two they grow by 21.5, from two to
    /// four by 42.8: a beat adds about 21.4, and about 5 are left for the step itself. At another
    /// tempo all three must change together, or the crowds lose the beat.
    /// </summary>
    private const float kOnBeat = 16.4f; // between two steps
    private const float kOnSecondBeat = 37.9f;
    private const float kOnBar = 80.7f;
    private const float kStep = 50f;

    [LevelScript(Chapter2Levels.kFolder + "stage202_1")]
    public static void Play(StageScore stage)
    {
        Chapter2Moods.Signals.Write(stage);
        stage.Camera(GmStage3dDrawType.kCubeArt, eye: new Point3f(0f, 84f, -16f), lookAt: new Point3f(0f, 0f, 20f));
        stage.Bar(1).Banner();
        stage.Wave("they step on every second beat: move in the pause").Crowd(y: 90f, pause: kOnSecondBeat);
        stage.Bar(3).Wave("back again, lower").Crowd(y: 120f, pause: kOnSecondBeat, isLeft: true);
        Dashers(stage.Bar(4), "they come down to your height, and dash: leave that line", from: 40f, to: 280f);
        stage.Wave("the foreman has a bomb").Bearer(x: 90f);
        stage.Bar(6).Wave("a crowd between the dashes").Crowd(y: 70f, pause: kOnSecondBeat);
        Dashers(stage.Bar(7), "from the other side", from: 270f, to: 50f);
        stage.Bar(8).Wave("garlands over the crossing: breathe").Mirror(static side => side.Garland(x: 100f, count: 6));
        stage.Wave("and take the bomb").Bearer(x: 230f);

        ChangeShift(stage);
        stage.Wave("the night shift steps on every beat").Crowd(y: 80f, pause: kOnBeat);
        stage.Bar(12).Wave("and back").Crowd(y: 110f, pause: kOnBeat, isLeft: true);
        Dashers(stage, "late ones run", from: 60f, to: 260f);
        // The rows keep to separate heights: Crowd spreads over 24, so these take 60 to 84 and 120
        // to 144.
        stage.Bar(14).Wave("two rows against each other: what one leaves free, the other crosses")
            .Crowd(y: 60f, pause: kOnSecondBeat)
            .Crowd(y: 120f, pause: kOnSecondBeat, isLeft: true)
            .Bearer(x: 160f);
        Dashers(stage.Bar(16), "everybody runs", from: 280f, to: 40f);
        stage.Bar(17).Wave("the last rush, on every beat")
            .Crowd(y: 70f, pause: kOnBeat, isLeft: true);
        stage.Bar(18).Wave("and back, under them").Crowd(y: 110f, pause: kOnBeat);
        stage.Bar(20).Wave("the last ones are tired, and step once a bar: who sends them home early is home early")
            .Crowd(y: 60f, pause: kOnBar);
        stage.Bar(21).Wave("and those who wait for them").Crowd(y: 110f, pause: kOnBar, isLeft: true);
        // The tired crowds of bars 20 and 21 step once a bar and need time to leave, but the limit
        // lets the level end even if some stay.
        stage.Bar(22).WaitUntilClear(atMost: 5f * StageScore.kBar);
        stage.End();
    }

    /// <summary>The floor burns white under the change, and the ship is quicker over it.</summary>
    private static void ChangeShift(StageScore stage)
    {
        Chapter2Moods.NightShift.Write(stage.Bar(9), over: StageScore.kBar);
        Chapter2Moods.NightShift.Accent(stage.Bar(10));
        stage.ScrollSpeed(4f, over: StageScore.kBeat);
    }

    /// <summary>All of them begin with a step to the same side.</summary>
    private static EnemyWave Crowd(this EnemyWave wave, float y, float pause, bool isLeft = false)
    {
        // The rows are kept in a delegate so that one recipe serves both sides: Mirrored builds it
        // flipped, the plain call as written. That call drops its result, because rows are added
        // to the wave in place. The second row gets the negated step.
        Action<EnemyWave> cross = row => row
            .Row(GmEnemyType.kA25, from: (30f, y), to: (130f, y + 24f), count: 2, orders: A25.Step(kStep, pause, isLit: true))
            .Row(GmEnemyType.kA25, from: (180f, y), to: (240f, y + 24f), count: By(1, 1, 1, 2, 2), orders: A25.Step(-kStep, pause, isLit: true));
        if (isLeft) return wave.Mirrored(cross);
        cross(wave);
        return wave;
    }

    /// <summary>
    /// Half a beat apart, 9 dashers take 4 beats to come in and 14 take 6.5, so the bows at beat 3
    /// join while the row still arrives.
    /// </summary>
    private static void Dashers(StageScore stage, string idea, float from, float to) => stage.Wave(idea)
        .Row(GmEnemyType.kC07, from: (from, -20f), to: (to, -20f), count: By(9, 9, 10, 12, 14), everyBeats: 0.5f)
        .Mirror(static side => side.Bow(x: 50f, count: 10, width: 30f, after: 3f))
        .Trickle(count: 2, after: 2f);
}
