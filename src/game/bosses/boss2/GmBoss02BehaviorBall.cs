using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>A ball that guards the core. It grows in while it flies out, and swells under fire until it bursts.</summary>
public class GmBoss02BehaviorBall(StgObject obj) : GmBossBallBehavior(obj)
{
    public const float kSmallestScale = 0.65f;

    private const float kUsualAppearFrames = 120f;

    /// <summary>The order's first value is for how long it grows.</summary>
    protected override void SetupGrowth()
    {
        float ordered = m_enemy!.m_create_spec.m_work0;
        Condense(scaleBefore: 0f, ordered > 0f ? ordered : kUsualAppearFrames);
    }

    protected override void SetupNormal()
    {
        base.SetupNormal();
        m_enemy!.IsInvincible = false;
        m_enemy.IsHarmless = false;
    }

    protected override bool UpdateNormal(float elapsed)
    {
        float damage = 1f - m_enemy!.Life / m_enemy.LifeMax;
        float scale = kSmallestScale + kSmallestScale * damage;
        m_enemy.Scale = Vec2f.New(scale);
        GmEmyBehaviorFunctions.ScalePolySprite(m_enemy, scale);
        return false;
    }
}
