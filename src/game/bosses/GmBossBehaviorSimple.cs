using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>A boss without a break-up show: it bursts into dots and is gone, however many lives it had.</summary>
public class GmBossBehaviorSimple(StgObject obj) : GmBossBehavior(obj)
{
    protected override void SetupAppear() => m_boss.OnAppear();

    protected override void SetupDead()
    {
        m_boss.OnDead();
        m_boss.DisarmParts();
        m_boss.RemoveBltEmitterAll();
        m_boss.IsHarmless = true;
        m_boss.IsInvincible = true;
        TurnAllShotsIntoItems(withFlash: true);
        StgKit.VanishEnemyBulletAll(isForce: true);
        m_boss.GetSound()?.Stop();
    }

    protected override bool UpdateDead(float elapsed) =>
        GmEmyBehaviorFunctions.UpdateDeadPatternPolySpriteSpread(m_boss, elapsed);
}
