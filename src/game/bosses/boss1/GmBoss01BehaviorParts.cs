using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>A ball: it condenses out of the air, and when it breaks or is sent away it drifts to the middle and falls.</summary>
public class GmBoss01BehaviorParts : GmBossPartsBehavior
{
    private const float kUsualAppearFrames = 120f;
    private const float kScaleBefore = 2.5f;
    private const int kFallSpin = 56;
    private const float kFallAccX = 0.004f;
    private const float kFallAccY = 0.005f;

    public GmBoss01BehaviorParts(StgObject obj) : base(obj)
    {
        IsDrawHexMaskOnVanishBullet = true;
        DeadExplosionTime1 = 180f;
        DeadExplosionTime2 = 200f;
        DisappearExplosionTime1 = 90f;
        DisappearExplosionTime2 = 120f;
    }

    /// <summary>The order's first value is for how long it condenses; negative: it is there at once.</summary>
    protected override void SetupAppear()
    {
        base.SetupAppear();
        GmEnemy ball = m_enemy!;
        float ordered = ball.m_create_spec.m_work0;
        float frames = ordered == 0f ? kUsualAppearFrames : ordered;
        if (frames <= 0f) return;
        RunAction(GmEmyBehaviorFunctions.GetScaleAndColorActionInAppear(
            ball, kScaleBefore, ball.Scale.X, new Color4f(ball.Color, 0f), ball.Color, new Color4f(ball.SubColor, 0f),
            ball.SubColor, frames));
    }

    protected override bool UpdateAppear(float elapsed) => EnemyWords.GrowIn(m_enemy!, elapsed);

    protected override void SetupDead()
    {
        base.SetupDead();
        SetupFall();
    }

    protected override void SetupDisappear()
    {
        base.SetupDisappear();
        SetupFall();
    }

    private void SetupFall()
    {
        m_enemy!.Vel = Vec2f.Zero;
        GmEmyBehaviorFunctions.FallAside(m_enemy, -kFallSpin, -kFallAccX, kFallAccY); // inward
    }
}
