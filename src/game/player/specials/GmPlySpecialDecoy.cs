namespace Quorvane.Game;

/// <summary>Leaves an image of the ship behind, at which enemies aim.</summary>
public sealed class GmPlySpecialDecoy(GmPlayer owner) : GmPlySpecial(owner, GmPlySpecialType.kDecoy)
{
    protected override float RecoveryRate => Param.m_sp_decoy_gauge_speed;

    protected override float CancelRadius => 35f;

    protected override float NormalLifeTime => Param.m_sp_decoy_duration;

    protected override float WeakenedLifeTime => 120f;

    public override void OnUse(bool resetCoolTime, bool isAutoBomb)
    {
        base.OnUse(resetCoolTime, isAutoBomb);
        Ship.PlaceSpDecoy(LifeTime);
    }

    /// <summary>The image blinks with the clock.</summary>
    public override void DrawFront()
    {
        if (!IsEnd) Ship.SetSpDecoyDrawBody(DrawRestTime(m_pos));
    }

    public override void OnDead()
    {
        base.OnDead();
        Ship.OnDeadSpDecoy();
    }
}
