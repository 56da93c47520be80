namespace Quorvane.Game;

/// <summary>Raises a field before the ship. It lasts as long as the field does, which shots wear down.</summary>
public sealed class GmPlySpecialBarrier(GmPlayer owner) : GmPlySpecial(owner, GmPlySpecialType.kBarrier)
{
    protected override float RecoveryRate => Param.m_sp_barrier_gauge_speed;

    protected override float CancelRadius => 70f;

    protected override float NormalLifeTime => Param.m_sp_barrier_duration;

    protected override float WeakenedLifeTime => 120f;

    public override void OnUse(bool resetCoolTime, bool isAutoBomb)
    {
        base.OnUse(resetCoolTime, isAutoBomb);
        Ship.StartSpBarrier(LifeTime, Param.m_sp_barrier_cancel_range_min, Param.m_sp_barrier_cancel_range_max);
        m_pos = Ship.GetSpBarrier().Pos; // the clock stands beside the field
    }

    public override void DrawFront()
    {
        if (!IsEnd && Ship.GetSpBarrier().IsActive) DrawRestTime(m_pos);
    }

    public override void OnDead()
    {
        base.OnDead();
        Ship.OnDeadSpBarrier();
    }

    protected override void AdvanceTime(float elapsed) => m_time = LifeTime - Ship.GetSpBarrier().GetTimeLeft();
}
