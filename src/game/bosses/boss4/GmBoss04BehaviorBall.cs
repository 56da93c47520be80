using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>A ball that guards a point of the star. It swells under fire until it bursts.</summary>
public class GmBoss04BehaviorBall(StgObject obj) : GmBossBallBehavior(obj)
{
    private const float kSmallestScale = 0.75f;
    private const float kSwelling = 0.55f;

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
}
