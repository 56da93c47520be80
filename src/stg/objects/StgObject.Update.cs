namespace Quorvane.Stg;

public abstract partial class StgObject
{
    private const Attribute kSyncState =
        Attribute.kParentSyncDead | Attribute.kParentSyncDeadDisappear | Attribute.kParentSyncDisappear |
        Attribute.kParentSyncRemoveDisappear | Attribute.kRootSyncDead | Attribute.kRootSyncDeadDisappear;

    /// <summary>One frame; false when the object didn't get to the end of it.</summary>
    public virtual bool Update(float elapsed)
    {
        if (HasAttr(Attribute.kNotUpdate)) return false;
        float e = elapsed * m_speed;
        m_elapsed = elapsed;
        m_time += e;
        UpdateLifeState();
        m_attr &= ~(Attribute.kSuicide | Attribute.kDamageColor);
        m_behavior?.Update(e);
        if (m_behavior is { State: StgObjBehaviorStateType.kWaitRemove })
        {
            RequestRemove();
            return false;
        }
        UpdateActions(e);
        PostUpdateActions();
        Move(e);
        CalcDrawPos();
        UpdatePolySprite(e);
        if (m_is_update_damage_state) UpdateDamageState();
        return true;
    }

    /// <summary>Between the actions and the movement of a frame.</summary>
    protected virtual void PostUpdateActions()
    {
    }

    /// <summary>Lets the object die or disappear when it is time; an object that is on its way out isn't asked again.</summary>
    private void UpdateLifeState()
    {
        if (m_state != State.kNormal) return;
        if (m_behavior is { State: StgObjBehaviorStateType.kDisappear or StgObjBehaviorStateType.kDead }) return;
        m_state = FindLifeState();
        if (m_state == State.kNormal) return;
        m_behavior?.ChangeState(IsDead ? StgObjBehaviorStateType.kDead : StgObjBehaviorStateType.kDisappear);
    }

    private State FindLifeState()
    {
        if (m_life_max > 0f && m_life <= 0f) return State.kDeadByLife;
        if (HasAttr(Attribute.kSuicide)) return State.kDeadBySuicide;
        if (m_time_max > 0f && m_time >= m_time_max) return State.kDeadByTime;
        return HasAttr(kSyncState) ? FindSyncState() : State.kNormal;
    }

    /// <summary>What the fate of parent and root means for the object. The first that applies wins.</summary>
    private State FindSyncState()
    {
        StgObject? parent = m_parent_obj;
        if (HasAttr(Attribute.kParentSyncRemoveDisappear) && parent is not { m_is_removing: false })
            return State.kDisappear;
        if (HasAttr(Attribute.kParentSyncDisappear) &&
            (parent == null || parent.m_behavior is { State: StgObjBehaviorStateType.kDisappear }))
            return State.kDisappear;
        if (parent is { IsDead: true })
        {
            if (HasAttr(Attribute.kParentSyncDead)) return State.kDeadBySync;
            if (HasAttr(Attribute.kParentSyncDeadDisappear)) return State.kDisappear;
        }
        if (m_root_obj is { IsDead: true })
        {
            if (HasAttr(Attribute.kRootSyncDead)) return State.kDeadBySync;
            if (HasAttr(Attribute.kRootSyncDeadDisappear)) return State.kDisappear;
        }
        return State.kNormal;
    }
}
