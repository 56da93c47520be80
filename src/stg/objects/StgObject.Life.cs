namespace Quorvane.Stg;

public abstract partial class StgObject
{
    private const Attribute kHitMarks = Attribute.kAttacked | Attribute.kAttackedByBomb | Attribute.kDamaged;

    /// <summary>What takes the damage instead: a part passes it on to its body.</summary>
    public StgObject? DamageObject;

    public bool IsRemoving => m_is_removing;

    public bool IsRemoved => m_tear_down_done;

    public bool IsAlive => !IsDead;

    public bool IsDead => (m_state & State.kMask_Dead) != 0;

    public float Elapsed => m_elapsed;

    public float Speed
    {
        get => m_speed;
        set => m_speed = value;
    }

    public float Time
    {
        get => m_time;
        set => m_time = value;
    }

    public float TimeMax
    {
        get => m_time_max;
        set => m_time_max = value;
    }

    public float LifeMax => m_life_max;

    public float Life => m_life;

    public int RestMax => m_rest_max;

    public int Rest => m_rest;

    public float Attack
    {
        get => m_attack;
        set => m_attack = value;
    }

    public uint Score => m_score;

    /// <summary>Dies in the next update, unless it is going away already.</summary>
    public virtual void Suicide() => m_attr |= Attribute.kSuicide;

    /// <summary>Returns the object that lost life, none when nobody did. Death follows in its next update.</summary>
    public virtual StgObject? Damage(float val)
    {
        if (val <= 0f || HasAttr(Attribute.kThroughDamage | Attribute.kInvincible)) return null;
        StgObject target = DamageObject ?? this;
        if (target.m_life <= 0f) return null;
        target.m_attr |= Attribute.kDamaged | (m_attr & Attribute.kAttackedByBomb);
        target.m_life -= val;
        return target;
    }

    /// <summary>Back to life; the caller changes the behaviour's state.</summary>
    public void Revive() => ReviveWithLife(m_life_max, m_life_max);

    public void ReviveWithLife(float life, float maxLife)
    {
        m_life_max = maxLife;
        m_life = life;
        m_state = State.kNormal;
        m_attr &= ~Attribute.kSpread;
    }

    /// <summary>The flash of a hit lasts one frame; a part also flashes with the body that takes its damage.</summary>
    private void UpdateDamageState()
    {
        bool isHit = HasAttr(Attribute.kDamaged) ||
            (DamageObject != null && DamageObject.HasAttr(Attribute.kDamaged | Attribute.kDamageColor));
        if (isHit && IsAlive) m_attr |= Attribute.kDamageColor;
        m_attr &= ~kHitMarks;
    }
}
