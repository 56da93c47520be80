/*
 * Plays its whole scene from SetupAppear: the core is put above the screen, each ball gets its
 * line and a move of its own, and a timeline brings the core down. SetupNormal then only marks the
 * grade as ended, so no attack is started.
 */
using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>The entrance: the balls go to the upper corners, then the core comes down between them. Nobody can be hurt.</summary>
public sealed class GmBoss01Behavior_0(StgObject obj) : GmBoss01Behavior(obj)
{
    private const float kMargin = 10f;
    private const float kBallFrames = 100f;

    protected override void SetupAppear()
    {
        base.SetupAppear();
        m_boss.SetLocalPos2f(CenterX, -200f);
        Hang(kBall00, kMargin);
        Hang(kBall01, StgEnvironment.WorldSizeW - kMargin);
        // The wait of 120 frames outlasts the 100 of kBallFrames, so both balls hang in their
        // corners before the core moves.
        Timeline.Of(m_boss)
            .Wait(120f)
            .Do(static _ => StgKit.SetCameraEffect(GeCameraEffectType.kRandomShakeS, 3f, isHudShake: false))
            .MoveTo(CenterX, 100f, 150f, VclActionTimingMode.kEaseOut)
            .Run();
    }

    protected override void SetupNormal()
    {
        base.SetupNormal();
        IsEndGrade = true;
    }

    private void Hang(GmBoss01PartsType type, float x)
    {
        GmEnemy ball = Core.GetBall(type);
        Core.SetDrawLine(true, type);
        ball.RunAction(ball.ActionMoveTo(x, kMargin, kBallFrames, VclActionTimingMode.kEaseOut));
    }
}
