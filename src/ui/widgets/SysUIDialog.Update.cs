/*
 * Advances a dialog by one frame and turns keys into pushes or a new selection. A running open or
 * close action comes first and holds everything else back until it ends. Then keys are tried, and
 * the buttons are updated only when no key was taken. MoveSelection changes just the number
 * m_select, which Update turns into the selected button afterwards.
 */
namespace Quorvane.Ui;

public partial class SysUIDialog
{
    private const float kLeastAhead = 0.7f; // of the way to a button, for the key of that direction to lead there

    /// <summary>Returns whether the window stood open and took no key, so that the owner's own widgets are next.</summary>
    public virtual bool Update(float elapsed)
    {
        if (m_action != null && !UpdateAction(m_action, elapsed)) return false;
        if (IsClose || IsQuit) return false;
        bool isKeyTaken = UpdateKeys();
        if (!isKeyTaken) UpdateButtons(elapsed);
        // Also picks up a number that CustomUpdateSelectButton changed, and falls back to button 0
        // when it lies beyond the last button.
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
        // A direction with no button that way counts as not taken, so Update returns true and the
        // owner's widgets can use the key.
        if (GetDirection() is { } direction) return MoveSelection(direction);
        if (SysUIDelegate.IsKeyDecide()) SysUIDelegate.ExecSelected(m_selected_button ?? m_buttons[0].Button);
        else if (SysUIDelegate.IsKeyInfo()) SysUIDelegate.ExecSelected(m_button_info);
        else if (SysUIDelegate.IsKeyCancel() || SysUIDelegate.IsKeyPause()) SysUIDelegate.ExecSelected(GetCancelButton());
        else return false;
        return true;
    }

    private static Vector2? GetDirection()
    {
        if (SysUIDelegate.IsKeyDown()) return Vector2.UnitY;
        if (SysUIDelegate.IsKeyUp()) return -Vector2.UnitY;
        if (SysUIDelegate.IsKeyRight()) return Vector2.UnitX;
        return SysUIDelegate.IsKeyLeft() ? -Vector2.UnitX : null;
    }

    /// <summary>To the nearest button that lies more in this direction than aside; false when there is none.</summary>
    private bool MoveSelection(Vector2 direction)
    {
        if (!IsUpdateSelectedButtonAutomatically) return false;
        Vector2 from = m_buttons[Math.Max(m_select, 0)].OffsetPos;
        float nearest = float.MaxValue;
        for (int i = 0; i < m_buttons.Count; i++)
        {
            Vector2 way = m_buttons[i].OffsetPos - from;
            float ahead = Vector2.Dot(way, direction);
            float distance = way.Length();
            // The starting button drops out here, since 0 <= 0. For the right key, a button 60
            // right and 30 down passes (60 > 0.7 * 67.1 = 47), one 30 right and 60 down does not.
            // At equal distance the lower index stays.
            if (ahead <= distance * kLeastAhead || distance >= nearest) continue;
            (nearest, m_select) = (distance, i);
        }
        return nearest < float.MaxValue;
    }

    private SysUIButton? GetCancelButton()
    {
        int index = Math.Max(m_cancel_button_index, 0);
        return index < m_buttons.Count ? m_buttons[index].Button : null;
    }
}
