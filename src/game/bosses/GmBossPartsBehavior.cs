using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>A part of a boss. Its end takes the shots from the screen and explodes.</summary>
public class GmBossPartsBehavior(StgObject obj) : StgObjBehavior(obj)
{
    public float DeadExplosionTime1 = 100f;
    public float DeadExplosionTime2 = 120f;
    public float DisappearExplosionTime1 = 100f;
    public float DisappearExplosionTime2 = 120f;

    /// <summary>Its shots turn into items when it dies.</summary>
    public bool EnableBulletVanishOnDead = true;

    /// <summary>And those of all others too.</summary>
    public bool IsAllBulletVanishOnDead = true;

    public bool IsDrawHexMaskOnVanishBullet;

    /// <summary>Counts as a part in the statistics.</summary>
    public bool IsNotifyBoss = true;

    protected readonly GmEnemy? m_enemy = obj as GmEnemy;

    protected override void SetupAppear()
    {
        m_enemy?.OnAppear();
        if (IsNotifyBoss && m_obj.Life > 0f) GmStats.Instance.NotifyCreateBossBreakableParts();
    }

    protected override bool UpdateAppear(float elapsed) => true;

    protected override bool UpdateNormal(float elapsed) => false;

    protected override void SetupDead()
    {
        m_enemy?.OnDead();
        if (EnableBulletVanishOnDead && m_enemy != null)
            EnemyWords.TurnShotsIntoItems(m_enemy, IsAllBulletVanishOnDead, IsDrawHexMaskOnVanishBullet);
        if (IsNotifyBoss) GmStats.Instance.NotifyDestroyBossParts();
    }

    protected override bool UpdateDead(float elapsed) =>
        m_enemy == null ||
        GmEmyBehaviorFunctions.UpdateDeadExplosion(m_enemy, elapsed, DeadExplosionTime1, DeadExplosionTime2);

    protected override void SetupDisappear()
    {
    }

    protected override bool UpdateDisappear(float elapsed) =>
        m_enemy == null ||
        GmEmyBehaviorFunctions.UpdateDeadExplosion(m_enemy, elapsed, DisappearExplosionTime1, DisappearExplosionTime2);
}
