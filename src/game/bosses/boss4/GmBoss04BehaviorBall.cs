using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>A ball of the core: it swells under fire until it bursts, and falls spinning.</summary>
public class GmBoss04BehaviorBall(StgObject obj) : GmBossFallingPartsBehavior(obj)
{
    private const float kAppearFrames = 30f;
    private const float kSmallestScale = 0.75f;
    private const float kSwelling = 0.55f;
    private const int kFallSpin = 1848;
    private const float kFallAcc = 0.005f;

    protected override void SetupAppear()
    {
        base.SetupAppear();
        Condense(scaleBefore: 1f, kAppearFrames);
    }

    protected override void SetupNormal()
    {
        base.SetupNormal();
        m_enemy!.IsInvincible = false;
        m_enemy.IsHarmless = false;
    }

    protected override bool UpdateNormal(float elapsed)
    {
        float scale = (1f - m_enemy!.Life / m_enemy.LifeMax) * kSwelling + kSmallestScale;
        m_enemy.Scale = Vec2f.New(scale);
        GmEmyBehaviorFunctions.ScalePolySprite(m_enemy, scale);
        return false;
    }

    protected override void SetupFall() => Fall(kFallSpin, 0f, kFallAcc);
}
