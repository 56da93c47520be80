namespace Quorvane.Ui;

/// <summary>
/// The running of a post-effect: on for some frames, or below 0 until it is ended, with at most one action that moves
/// its values.
/// </summary>
internal sealed class SysEffectRun(Action end)
{
    private float m_duration;
    private VclAction? m_action;

    public bool Enable { get; private set; }

    public void Start(float duration)
    {
        m_duration = duration;
        Enable = true;
        DropAction();
    }

    /// <summary>Keeps the action, since it may be the one that ends the effect.</summary>
    public void End()
    {
        m_duration = 0f;
        Enable = false;
    }

    public void DropAction() => VclAction.SafeClear(ref m_action);

    public void RunAction(VclAction action) => VclAction.SafeAssign(ref m_action, action);

    public VclAction GetEndAction() => VclAction.ActionBlock(end);

    /// <summary>Returns whether an action moved the values.</summary>
    public bool Update(float elapsed)
    {
        if (!Enable) return false;
        if (m_duration >= 0f)
        {
            m_duration -= elapsed;
            if (m_duration <= 0f) end();
        }
        if (m_action == null) return false;
        if (m_action.Update(elapsed)) DropAction();
        return true;
    }
}
