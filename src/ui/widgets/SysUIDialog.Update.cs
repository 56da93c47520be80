namespace Quorvane.Ui;

public partial class SysUIDialog
{
    /// <summary>Returns whether the window stood open and took no key, so that the owner's own widgets are next.</summary>
    public virtual bool Update(float elapsed)
    {
        if (m_action != null && !UpdateAction(m_action, elapsed)) return false;
        if (IsClose || IsQuit) return false;
        bool isKeyTaken = UpdateKeys();
        if (!isKeyTaken) UpdateButtons(elapsed);
        if (IsUpdateSelectedButtonAutomatically) SetSelectedButtonIndex(m_select);
        return !isKeyTaken;
    }

    private bool UpdateAction(VclAction action, float elapsed)
    {
        if (!action.Update(elapsed)) return false;
        VclAction.SafeClear(ref m_action);
        IsClose |= m_is_closing;
        return true;
    }

    private void UpdateButtons(float elapsed)
    {
        for (int i = 0; i < m_buttons.Count; i++) m_buttons[i].Button.Update(elapsed);
        m_button_info?.Update(elapsed);
    }

    private bool UpdateKeys()
    {
        if (CustomUpdateSelectButton != null) return CustomUpdateSelectButton(this, ref m_select);
        if (IsIgnoreGameController) return false;
        if (VerticallyControl ? SysUIDelegate.IsKeyDown() : SysUIDelegate.IsKeyRight()) return MoveSelection(1);
        if (VerticallyControl ? SysUIDelegate.IsKeyUp() : SysUIDelegate.IsKeyLeft()) return MoveSelection(-1);

        if (SysUIDelegate.IsKeyDecide()) SysUIDelegate.ExecSelected(m_selected_button ?? m_buttons[0].Button);
        else if (SysUIDelegate.IsKeyInfo()) SysUIDelegate.ExecSelected(m_button_info);
        else if (SysUIDelegate.IsKeyCancel() || SysUIDelegate.IsKeyPause()) SysUIDelegate.ExecSelected(GetCancelButton());
        else return false;
        return true;
    }

    private bool MoveSelection(int by)
    {
        if (!IsUpdateSelectedButtonAutomatically) return false;
        m_select = VclMath.Clamp(m_select + by, 0, m_buttons.Count - 1);
        return true;
    }

    private SysUIButton? GetCancelButton()
    {
        int index = Math.Max(m_cancel_button_index, 0);
        return index < m_buttons.Count ? m_buttons[index].Button : null;
    }
}
