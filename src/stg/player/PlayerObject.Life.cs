namespace Quorvane.Stg;

// Lives, invincibility, and the steps from one life to the next.
public partial class PlayerObject
{
    public int ExRest
    {
        get => m_ex_rest;
        set => m_ex_rest = value;
    }

    /// <summary>Adds lives, but not to a ship that has lost its last.</summary>
    public void Extend(int count)
    {
        if (m_rest == 0) return;
        int old = m_rest;
        ResetRest(old + count);
        OnExtend(count, m_rest - old);
    }

    public void ResetRest(int rest) => m_rest = VclMath.Clamp(rest, 1, m_rest_max);

    public virtual bool IsPlayerInvincible() =>
        IsInvincible || HasAttr(PlayerAttr.kDamage) || m_invincible_in_demo != 0f || m_invincible_in_bomb > 0f;

    /// <summary>Until <see cref="EndInvincibleInDemo"/>.</summary>
    public virtual void StartInvincibleInDemo() => m_invincible_in_demo = kEndless;

    /// <summary>Leaves the ship invincible for some frames more, or below 0 for as many as after an appearance.</summary>
    public virtual void EndInvincibleInDemo(float time)
    {
        if (time < 0f) time = m_spec.m_invincible_in_appear_frame;
        m_invincible_in_demo = MathF.Max(m_invincible_in_demo, time);
    }

    /// <summary>Lives were asked for, and so many of them were added.</summary>
    protected virtual void OnExtend(int count, int added)
    {
    }

    public virtual void OnAppear()
    {
        if (m_invincible_in_demo >= 0f) m_invincible_in_demo = m_spec.m_invincible_in_appear_frame;
        IsInvincible = false;
        SetSlowMove(false);
        if (!HasAttr(PlayerAttr.kNotAddBombGaugeOnAppear)) FillBombGaugeOnAppear();
        SetAttr(Attribute.kNotDraw, false);
        EnableDrawUnhittingCore(true);
        ResetColor();
        RemoveBltEmitterAll();
        SetAttr(PlayerAttr.kPreAppearFirst, false);
    }

    public virtual void OnNormal()
    {
        SetAttr(Attribute.kNotDraw, false);
        SetAttr(PlayerAttr.kDisableDrawBombGauge | PlayerAttr.kSlowMove | PlayerAttr.kPreAppearFirst, false);
        EnableDrawUnhittingCore(true);
    }

    public virtual void OnDead()
    {
        m_no_control_time = 0f;
        IsInvincible = true;
        SetAttr(PlayerAttr.kDrawUnhitting | PlayerAttr.kNoControl | PlayerAttr.kSlowMove, false);
        SetAttr(PlayerAttr.kDisableDrawBombGauge, true);
        RemoveBltEmitterAll();
        if (m_ex_rest >= 1) m_ex_rest--;
        else m_rest--;
    }

    public virtual void OnRebirth()
    {
        Revive();
        m_ply_attr = PlayerAttr.kDisableDrawBombGauge;
        m_behavior!.ChangeState(StgObjBehaviorStateType.kWaitAppear);
        SetAttr(Attribute.kNotDraw, true);
    }

    public virtual void OnContinue()
    {
        RegisterParam();
        OnRebirth();
        SetAttr(PlayerAttr.kPreAppearFirst, true);
    }
}
