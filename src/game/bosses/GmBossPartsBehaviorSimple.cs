using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>A part that only bursts into dots. Who makes it decides whether it counts.</summary>
public class GmBossPartsBehaviorSimple : GmBossPartsBehavior
{
    public GmBossPartsBehaviorSimple(StgObject obj) : base(obj)
    {
        IsNotifyBoss = false;
        EnableBulletVanishOnDead = false;
    }

    protected override bool UpdateDead(float elapsed) => Burst(elapsed);

    protected override bool UpdateDisappear(float elapsed) => Burst(elapsed);

    private bool Burst(float elapsed) =>
        m_enemy == null || GmEmyBehaviorFunctions.UpdateDeadPatternPolySpriteSpread(m_enemy, elapsed);
}
