namespace Quorvane.Stg;

/// <summary>
/// The steps of an object's life: it appears, lives, goes away or dies, and is removed. Kinds of objects derive their
/// own and override what they do in each state; an update returns true when its state is over.
/// </summary>
public class StgObjBehavior : VclObjectPoolItem
{
    public const float kFadeFrame = 12f;
    public const float kFadeFrameInv = 1f / 12f;

    protected StgObjBehaviorStateType m_state;
    protected StgObject m_obj = null!;
    protected StgObject? m_target;
    protected float m_total_time;
    protected float m_state_time;
    protected float m_pre_state_time;
    protected uint m_state_count;
    protected VclAction? m_action; // also in the object's list of running actions; each holds a reference
    protected bool m_is_fadeout;
    protected float m_fadeout_from;
    private bool m_is_setting_up;

    /// <summary>For pools; <see cref="Create"/> prepares it.</summary>
    public StgObjBehavior()
    {
    }

    public StgObjBehavior(StgObject obj)
    {
        m_state = StgObjBehaviorStateType.kWaitAppear;
        m_obj = obj;
    }

    /// <summary>During a set-up still the state before.</summary>
    public StgObjBehaviorStateType State => m_state;

    public float StateTime => m_state_time;

    public float TotalTime => m_total_time;

    /// <summary>Updates in this state in which time passed.</summary>
    public uint StateCount => m_state_count;

    /// <summary>What the object aims at or follows. Setting it takes a reference.</summary>
    public StgObject? Target
    {
        get => m_target;
        set => StgObject.AssignStrongReference(ref m_target, value);
    }

    public virtual StgObjBehavior Create(StgObject obj)
    {
        m_is_fadeout = false;
        m_state = StgObjBehaviorStateType.kWaitAppear;
        m_obj = obj;
        m_total_time = 0f;
        ResetStateTime();
        return this;
    }

    public virtual void TearDown()
    {
        RemoveAction();
        Target = null;
    }

    /// <summary>
    /// Enters a state, also the one that is current: its times and its set-up begin again. A change inside a set-up is lost,
    /// since the state whose set-up runs is entered last: let a timeline or the first update make it.
    /// </summary>
    public void ChangeState(StgObjBehaviorStateType state)
    {
        ResetStateTime();
        RemoveAction();
        m_is_fadeout = false;
        m_is_setting_up = true;
        Setup(state);
        m_is_setting_up = false;
        m_state = state;
    }

    /// <summary>One frame. States that end hand over to the next within the same update.</summary>
    public void Update(float elapsed)
    {
        m_pre_state_time = m_state_time;
        m_total_time += elapsed;
        m_state_time += elapsed;
        if (elapsed != 0f) m_state_count++;
        if (m_state == StgObjBehaviorStateType.kWaitAppear) ChangeState(StgObjBehaviorStateType.kAppear);
        while (UpdateState(elapsed) is { } next)
        {
            ChangeState(next);
            if (next == StgObjBehaviorStateType.kWaitRemove) return;
        }
    }

    /// <summary>Whether the state time passed a moment in the last update.</summary>
    public bool IsBetweenTime(float time) => m_pre_state_time < time && time <= m_state_time;

    /// <summary>Whether it passed a multiple of some frames.</summary>
    public bool IsBetweenMultipleTime(int multiple) => IsBetweenTime(multiple * ((int)m_state_time / multiple));

    /// <summary>Runs an action on the object until it ends or the state changes, instead of the one before.</summary>
    /// <exception cref="InvalidOperationException">A set-up ran two: the first would never have taken a step.</exception>
    public void RunAction(VclAction action)
    {
        if (m_is_setting_up && m_action != null)
            throw new InvalidOperationException($"{GetType().Name} sets up a state with two actions: make them one.");
        RemoveAction();
        m_action = action;
        action.AddReference();
        m_obj.RunAction(action);
    }

    public bool IsEndAction() => m_action == null || m_action.IsEnd();

    public void RemoveAction()
    {
        if (m_action == null) return;
        m_obj.RemoveAction(m_action);
        VclAction.SafeClear(ref m_action);
    }

    protected virtual void SetupAppear()
    {
        m_obj.Alpha = 0f;
        RunAction(m_obj.ActionAlphaTo(1f, kFadeFrame));
    }

    protected virtual bool UpdateAppear(float elapsed)
    {
        if (!IsEndAction()) return false;
        RemoveAction();
        return true;
    }

    protected virtual void SetupNormal()
    {
    }

    protected virtual bool UpdateNormal(float elapsed) => false;

    protected virtual void SetupDisappear() => StartFadeout();

    protected virtual bool UpdateDisappear(float elapsed) => UpdateFadeout();

    protected virtual void SetupDead()
    {
        m_obj.SetVelAndAcc(Vec2f.Zero, Vec2f.Zero);
        StartFadeout();
    }

    protected virtual bool UpdateDead(float elapsed) => UpdateFadeout();

    protected virtual void SetupAutoCollectStart()
    {
    }

    protected virtual bool UpdateAutoCollectStart(float elapsed) => false;

    protected virtual void SetupAutoCollectNormal()
    {
    }

    protected virtual bool UpdateAutoCollectNormal(float elapsed) => false;

    private void Setup(StgObjBehaviorStateType state)
    {
        switch (state)
        {
            case StgObjBehaviorStateType.kAppear: SetupAppear(); break;
            case StgObjBehaviorStateType.kNormal: SetupNormal(); break;
            case StgObjBehaviorStateType.kDisappear: SetupDisappear(); break;
            case StgObjBehaviorStateType.kDead: SetupDead(); break;
            case StgObjBehaviorStateType.kAutoCollectStart: SetupAutoCollectStart(); break;
            case StgObjBehaviorStateType.kAutoCollectNormal: SetupAutoCollectNormal(); break;
        }
    }

    /// <summary>Updates the current state and returns the one that follows it, none while it lasts.</summary>
    private StgObjBehaviorStateType? UpdateState(float elapsed) => m_state switch
    {
        StgObjBehaviorStateType.kAppear when UpdateAppear(elapsed) => StgObjBehaviorStateType.kNormal,
        StgObjBehaviorStateType.kNormal when UpdateNormal(elapsed) => StgObjBehaviorStateType.kDisappear,
        StgObjBehaviorStateType.kDisappear when UpdateDisappear(elapsed) => StgObjBehaviorStateType.kWaitRemove,
        StgObjBehaviorStateType.kDead when UpdateDead(elapsed) => StgObjBehaviorStateType.kWaitRemove,
        StgObjBehaviorStateType.kAutoCollectStart when UpdateAutoCollectStart(elapsed) =>
            StgObjBehaviorStateType.kAutoCollectNormal,
        StgObjBehaviorStateType.kAutoCollectNormal when UpdateAutoCollectNormal(elapsed) =>
            StgObjBehaviorStateType.kWaitRemove,
        _ => null,
    };

    private void ResetStateTime()
    {
        m_state_time = 0f;
        m_pre_state_time = 0f;
        m_state_count = 0;
    }

    private void StartFadeout()
    {
        m_is_fadeout = true;
        m_fadeout_from = m_obj.Alpha;
    }

    private bool UpdateFadeout()
    {
        if (!m_is_fadeout) return true;
        bool isFading = m_state_time < kFadeFrame;
        m_obj.Alpha = isFading ? (1f - m_state_time * kFadeFrameInv) * m_fadeout_from : 0f;
        m_is_fadeout = isFading;
        return !isFading;
    }
}
