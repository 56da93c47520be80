using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>A part that breaks off: it drifts to the middle line and falls, spinning, and all shots become items.</summary>
public class GmBossFallingPartsBehavior : GmBossPartsBehavior
{
    private const int kFallSpin = 56;
    private const float kFallAccX = 0.004f;
    private const float kFallAccY = 0.005f;

    public GmBossFallingPartsBehavior(StgObject obj) : base(obj)
    {
        IsDrawHexMaskOnVanishBullet = true;
        DeadExplosionTime1 = 180f;
        DeadExplosionTime2 = 200f;
        DisappearExplosionTime1 = 90f;
        DisappearExplosionTime2 = 120f;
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

    protected virtual void SetupFall() => Fall(kFallSpin, kFallAccX, kFallAccY);

    /// <summary>Out of the air, from another scale to its own.</summary>
    protected void Condense(float scaleBefore, float frames)
    {
        GmEnemy parts = m_enemy!;
        RunAction(GmEmyBehaviorFunctions.GetScaleAndColorActionInAppear(
            parts, scaleBefore, parts.Scale.X, new Color4f(parts.Color, 0f), parts.Color, new Color4f(parts.SubColor, 0f),
            parts.SubColor, frames));
    }

    protected void Fall(int spin, float accX, float accY) =>
        GmEmyBehaviorFunctions.FallInward(m_enemy!, spin, accX, accY);
}
