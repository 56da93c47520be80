using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>A ball: it condenses on its way out of the core, and can be hit from then on.</summary>
public class GmBoss03BehaviorBall(StgObject obj) : GmBossBallBehavior(obj)
{
    protected override void SetupNormal()
    {
        base.SetupNormal();
        m_enemy!.IsInvincible = false;
        m_enemy.IsHarmless = false;
    }
}
