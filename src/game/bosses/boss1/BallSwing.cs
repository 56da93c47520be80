namespace Quorvane.Game;

/// <summary>Where the two balls are around the core, in a form that timelines can move.</summary>
public sealed class BallSwing(GmBoss01Core core)
{
    private readonly VclActionInt[] m_ball_angle = [new(), new()]; // without wrapping, so that a swing goes the way it should
    private readonly VclActionFloat[] m_ball_radius = [new(), new()];

    /// <summary>From here on the balls stay at their places around the core, wherever it goes.</summary>
    public void TakeControl()
    {
        for (GmBoss01PartsType ball = 0; ball < GmBoss01PartsType.kNum; ball++)
        {
            core.SetBallControlByAngle(true, ball);
            m_ball_angle[(int)ball].I = VclMath.AngleNormalize(core.GetBallAngle(ball));
            m_ball_radius[(int)ball].F = core.GetBallRadius(ball);
        }
    }

    /// <summary>Once a frame.</summary>
    public void Apply()
    {
        for (GmBoss01PartsType ball = 0; ball < GmBoss01PartsType.kNum; ball++)
        {
            core.SetBallAngle(m_ball_angle[(int)ball].I, ball);
            core.SetBallRadius(m_ball_radius[(int)ball].F, ball);
        }
    }

    public void SetAngle(int angle, GmBoss01PartsType ball) => m_ball_angle[(int)ball].I = angle;

    public void SetRadius(float radius, GmBoss01PartsType ball) => m_ball_radius[(int)ball].F = radius;

    public VclAction AnglesTo(int angle00, int angle01, float duration, VclActionTimingMode timing) => VclAction.Group(
        Tween(VclAction.ActionToInt(m_ball_angle[0], angle00, duration), timing),
        Tween(VclAction.ActionToInt(m_ball_angle[1], angle01, duration), timing));

    public VclAction RadiiTo(float radius, float duration, VclActionTimingMode timing) => VclAction.Group(
        RadiusTo(radius, duration, timing, GmBoss01PartsType.kBall00),
        RadiusTo(radius, duration, timing, GmBoss01PartsType.kBall01));

    public VclAction RadiusTo(float radius, float duration, VclActionTimingMode timing, GmBoss01PartsType ball) =>
        Tween(VclAction.ActionToFloat(m_ball_radius[(int)ball], radius, duration), timing);

    /// <summary>Nearly five turns in a shrinking circle, until the ball is in the core.</summary>
    public VclAction WindIntoCore(GmBoss01PartsType ball) => VclAction.Group(
        VclAction.ActionToInt(m_ball_angle[(int)ball], -311296, 60f),
        VclAction.ActionToFloat(m_ball_radius[(int)ball], 30f, 60f));

    private static VclAction Tween(VclAction tween, VclActionTimingMode timing)
    {
        tween.TimingMode = timing;
        return tween;
    }
}
