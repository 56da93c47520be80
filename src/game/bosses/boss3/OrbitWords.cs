/*
 * Adds steps to a core's timeline that release its balls or fire from them, one ball after the
 * other in the order of GmBoss03PartsType. Each word hands back the extended timeline, so calls
 * can be chained.
 */
using Quorvane.Audio;

namespace Quorvane.Game;

/// <summary>Words for timelines of a core with four balls, which act one after the other.</summary>
public static class OrbitWords
{
    private const float kReleaseFrames = 10f;

    private static readonly VclActionBlockType<GmEnemy> s_release = GmBoss03Core.Release;

    public static Timeline ReleaseBalls(this Timeline timeline)
    {
        timeline = timeline.Do(static _ => CmnSound.PlaySe(CmnSeType.kEnemyChargeEnd));
        for (GmBoss03PartsType ball = 0; ball < GmBoss03PartsType.kNum; ball++)
        {
            // Waits stand only between balls, so the first goes at once and no pause trails the
            // last.
            if (ball > 0) timeline = timeline.Wait(kReleaseFrames);
            timeline = timeline.Then(GmAction.EmyBlock(s_release, GetBall(timeline, ball)));
        }
        return timeline;
    }

    public static Timeline FireBall(this Timeline timeline, GmBoss03PartsType ball, GmBlaType script, int repeat = 1) =>
        timeline.FireFrom(GetBall(timeline, ball), script, repeat);

    /// <summary>
    /// The flag is read while the timeline is built; when it is off, no step is added.
    /// </summary>
    public static Timeline FireBallIf(this Timeline timeline, bool isOn, GmBoss03PartsType ball, GmBlaType script) =>
        isOn ? timeline.FireBall(ball, script) : timeline;

    /// <param name="apart">Frames from one ball to the next.</param>
    public static Timeline FireInTurn(this Timeline timeline, GmBlaType script, float apart, int repeat = 1)
    {
        for (GmBoss03PartsType ball = 0; ball < GmBoss03PartsType.kNum; ball++)
        {
            if (ball > 0) timeline = timeline.Wait(apart);
            timeline = timeline.FireBall(ball, script, repeat);
        }
        return timeline;
    }

    /// <summary>
    /// The timeline must belong to a GmBoss03Core, or the cast throws. The ball is looked up at
    /// building, not when its step runs.
    /// </summary>
    private static GmEnemy GetBall(Timeline timeline, GmBoss03PartsType ball) => ((GmBoss03Core)timeline.Enemy).GetBall(ball);
}
