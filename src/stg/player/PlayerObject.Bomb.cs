/*
 * Keeps the ordinary and the extra bomb gauge, and marks an automatic bomb. CanUseBomb weighs both
 * gauges together, while the refills here go to the ordinary one: AddBombGauge passes through
 * SetBombGauge's clamp, and FillBombGaugeOnAppear serves OnAppear. The flags and the time that
 * OnUseAutoBomb sets are run down by UpdateDamage.
 */
namespace Quorvane.Stg;

public partial class PlayerObject
{
    public float BombGauge
    {
        get => m_bomb_gauge;
        set => m_bomb_gauge = value;
    }

    public float ExBombGauge
    {
        get => m_ex_bomb_gauge;
        set => m_ex_bomb_gauge = value;
    }

    public virtual bool CanUseBomb() => m_spec.m_bomb_gauge_usage_min <= m_bomb_gauge + m_ex_bomb_gauge;

    /// <summary>Pays for a bomb, from the extra gauge first.</summary>
    public virtual void OnUseBomb(float cost)
    {
        float extra = MathF.Min(m_ex_bomb_gauge, cost);
        m_ex_bomb_gauge -= extra;
        // With 80 in the gauge, 30 extra and a cost of 100, the extra pays 30 and the gauge falls
        // to 10.
        m_bomb_gauge = MathF.Max(m_bomb_gauge - (cost - extra), 0f);
        m_invincible_in_bomb = m_spec.m_invincible_in_bomb_frame;
    }

    public virtual void AddBombGauge(float val)
    {
        if (IsAlive) SetBombGauge(m_bomb_gauge + val);
    }

    public virtual void SetBombGauge(float val) => m_bomb_gauge = VclMath.Clamp(val, 0f, m_spec.m_bomb_gauge_max);

    public virtual void SetNotAddBombGaugeOnAppear(bool isOn) => SetAttr(PlayerAttr.kNotAddBombGaugeOnAppear, isOn);

    public virtual bool IsAutoBombMoment() => HasAttr(PlayerAttr.kAutoBombMoment);

    public virtual bool IsAutoBombFiring() => HasAttr(PlayerAttr.kAutoBombFiring);

    public virtual void OnUseAutoBomb()
    {
        SetAttr(PlayerAttr.kDamage | PlayerAttr.kAutoBombFiring, true);
        m_damage_time = m_spec.m_invincible_in_auto_bomb_frame;
    }

    /// <summary>
    /// Where appearances add to the gauge, the first one leaves it as it is.
    /// </summary>
    private void FillBombGaugeOnAppear()
    {
        bool isFirst = HasAttr(PlayerAttr.kPreAppearFirst);
        if (!m_spec.m_bomb_is_add_gauge_on_appear)
            m_bomb_gauge = isFirst ? m_spec.m_bomb_gauge_default : m_spec.m_bomb_gauge_respawn;
        else if (!isFirst)
            m_bomb_gauge = MathF.Min(m_bomb_gauge + m_spec.m_bomb_gauge_add_on_appear, m_spec.m_bomb_gauge_max);
    }
}
