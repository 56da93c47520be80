namespace Quorvane.Game;

/// <summary>Leaves an image of the ship behind, at which enemies aim.</summary>
public sealed class GmPlySpecialDecoy : GmPlySpecial
{
    private const float kWeakenedLifeTime = 120f;

    public GmPlySpecialDecoy(GmPlayer owner) : base(owner, GmPlySpecialType.kDecoy) => SetWeakened(false);

    protected override float RecoveryRate => Param.m_sp_decoy_gauge_speed;

    protected override float CancelRadius => 35f;

    public override void OnUse(bool resetCoolTime, bool isAutoBomb)
    {
        base.OnUse(resetCoolTime, isAutoBomb);
        Ship.PlaceSpDecoy(m_life_time);
    }

    /// <summary>The image blinks with the clock.</summary>
    public override void DrawFront()
    {
        if (!IsEnd) Ship.SetSpDecoyDrawBody(drawRestTime(m_pos));
    }

    public override void OnDead()
    {
        base.OnDead();
        Ship.OnDeadSpDecoy();
    }

    public override void SetWeakened(bool isWeakened)
    {
        base.SetWeakened(isWeakened);
        m_life_time = isWeakened ? kWeakenedLifeTime : Param.m_sp_decoy_duration;
    }
}
