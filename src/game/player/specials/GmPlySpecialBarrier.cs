namespace Quorvane.Game;

/// <summary>Raises a field before the ship. It lasts as long as the field does, which shots wear down.</summary>
public sealed class GmPlySpecialBarrier : GmPlySpecial
{
    private const float kWeakenedLifeTime = 120f;

    public GmPlySpecialBarrier(GmPlayer owner) : base(owner, GmPlySpecialType.kBarrier) => SetWeakened(false);

    protected override float RecoveryRate => Param.m_sp_barrier_gauge_speed;

    protected override float CancelRadius => 70f;

    public override void OnUse(bool resetCoolTime, bool isAutoBomb)
    {
        base.OnUse(resetCoolTime, isAutoBomb);
        Ship.StartSpBarrier(m_life_time, Param.m_sp_barrier_cancel_range_min, Param.m_sp_barrier_cancel_range_max);
        m_pos = Ship.GetSpBarrier().Pos; // the clock stands beside the field
    }

    public override void DrawFront()
    {
        if (!IsEnd && Ship.GetSpBarrier().IsActive) drawRestTime(m_pos);
    }

    public override void OnDead()
    {
        base.OnDead();
        Ship.OnDeadSpBarrier();
    }

    public override void SetWeakened(bool isWeakened)
    {
        base.SetWeakened(isWeakened);
        m_life_time = isWeakened ? kWeakenedLifeTime : Param.m_sp_barrier_duration;
    }

    protected override void AdvanceTime(float elapsed) => m_time = m_life_time - Ship.GetSpBarrier().GetTimeLeft();
}
