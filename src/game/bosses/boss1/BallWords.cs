namespace Quorvane.Game;

/// <summary>Words for timelines of a core with two balls, which are those of the moment when the timeline is written.</summary>
public static class BallWords
{
    public static Timeline FireBall(this Timeline timeline, GmBoss01PartsType ball, GmBlaType script, int repeat = 1) =>
        timeline.FireFrom(((GmBoss01Core)timeline.Enemy).GetBall(ball), script, repeat);

    /// <summary>A broken ball fires nothing.</summary>
    public static Timeline FireBalls(this Timeline timeline, GmBlaType script, int repeat = 1) => timeline
        .FireBall(GmBoss01PartsType.kBall00, script, repeat)
        .FireBall(GmBoss01PartsType.kBall01, script, repeat);

    /// <summary>The core too.</summary>
    public static Timeline FireAll(this Timeline timeline, GmBlaType script, int repeat = 1) =>
        timeline.Fire(script, repeat).FireBalls(script, repeat);

    public static Timeline FireBallsIf(this Timeline timeline, bool isOn, GmBlaType script, int repeat = 1) =>
        isOn ? timeline.FireBalls(script, repeat) : timeline;
}
