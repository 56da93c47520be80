/*
 * Starts the ship's blade on use and tells the ship to drop it on death or cancel; in between, the
 * blade keeps its own time.
 */
namespace Quorvane.Game;

/// <summary>Swings the blade, which then goes on by itself.</summary>
public sealed class GmPlySpecialBlade(GmPlayer owner) : GmPlySpecial(owner, GmPlySpecialType.kBlade)
{
    protected override float RecoveryRate => Param.m_sp_blade_gauge_speed;

    protected override float CancelRadius => 60f;

    /// <summary>
    /// Zero ends the run at the first Update, whatever time has elapsed.
    /// </summary>
    protected override float NormalLifeTime => 0f;

    public override void OnUse(bool resetCoolTime, bool isAutoBomb)
    {
        base.OnUse(resetCoolTime, isAutoBomb);
        AddScreenShotGauge(longestDelay: 25f);
        Shake(8f);
        Ship.StartSpBlade(IsWeakened, isAutoBomb);
    }

    public override void OnDead()
    {
        base.OnDead();
        Ship.OnDeadSpBlade();
    }
}
