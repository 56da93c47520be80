/*
 * Runs one frame of the window. Update first refreshes the look of the buttons, then gives the
 * frame to a single taker: the running open or close action, else the dialog, else the keys, and
 * the touches only if no key was handled. The keys move a cursor made of a row and two column
 * indices, and GetSelected turns that cursor into a button or slider. Choices made by key go
 * through the same buttons that touches use, so both ways end in the same push handlers.
 */
using Quorvane.App;
using Quorvane.Ui;

namespace Quorvane.Menu;

// Touches and keys. Keys walk over the rows; within a row they choose.
public sealed partial class MnPlySelectWindow
{
    /// <summary>
    /// A position in kShipsFromLeft, not a ship type. GetSelected translates it.
    /// </summary>
    private int m_select_x = Array.IndexOf(kShipsFromLeft, ApPlayerType.kLaser);
    private int m_select_sp_x;
    private _Row m_select_y = _Row.kStart;

    /// <summary>
    /// UpdateKeys does arithmetic on these values, so they have to run from top to bottom without
    /// gaps, with kNum last as the count.
    /// </summary>
    private enum _Row
    {
        kShips,
        kSpecials,
        kAutoBomb,
        kDifficulty,
        kStart,
        kBack,
        kNum,
    }

    public void Update(float elapsed)
    {
        m_counter++;
        UpdateButtonStates();
        if (m_action != null)
        {
            // False means that the action still runs. The frame in which it ends takes no input
            // either.
            if (!m_action.Update(elapsed)) return;
            VclAction.SafeClear(ref m_action);
            // Also reached after the opening action, where m_is_closing is still false and the
            // window stays.
            IsClose = m_is_closing;
        }
        else if (m_info_dialog != null)
        {
            m_info_dialog.Update(elapsed);
            if (m_info_dialog.IsClose) SysUIDialog.SafeTearDown(ref m_info_dialog);
        }
        else if (!UpdateKeys())
        {
            UpdateTouches(elapsed);
        }
    }

    /// <summary>
    /// The constructor calls it too, so the buttons look right before the first Update.
    /// </summary>
    private void UpdateButtonStates()
    {
        // One chosen ship is enough to start; the second place may stay empty.
        bool isReady = !m_selected_ply_type.IsEmpty;
        m_button_start.EnableEvent = isReady;
        m_button_start.BaseColorTop =
            isReady ? CmnAppearance.kMnStartButtonBaseColor : SysUIButton.CmnAppearance.BaseColorTop;
        m_button_start.LineColor = isReady ? CmnAppearance.kMnStartButtonLineColor : new Color4f(0.5f);
        bool isBackground = m_info_dialog != null;
        CmnAppearance.UpdateOnOffButtonAppearance(m_button_auto_bomb_on, m_selected_auto_bomb, isBackground);
        CmnAppearance.UpdateOnOffButtonAppearance(m_button_auto_bomb_off, !m_selected_auto_bomb, isBackground);
    }

    /// <summary>
    /// Handles at most one key per frame. True means that a key was down, even if it changed
    /// nothing, and it holds the touches back for this frame.
    /// </summary>
    private bool UpdateKeys()
    {
        // Up from kShips gives Wrap(-1, 6) = 5, which is kBack.
        if (SysGameControllerUtil.IsKeyUp()) m_select_y = (_Row)Wrap((int)m_select_y - 1, (int)_Row.kNum);
        else if (SysGameControllerUtil.IsKeyDown()) m_select_y = (_Row)Wrap((int)m_select_y + 1, (int)_Row.kNum);
        else if (SysGameControllerUtil.IsKeyLeft()) MoveInRow(-1);
        else if (SysGameControllerUtil.IsKeyRight()) MoveInRow(1);
        else if (SysGameControllerUtil.IsKeyDecide()) SysGameControllerUtil.ExecSelected(GetSelected());
        else if (SysGameControllerUtil.IsKeyCancel() || SysGameControllerUtil.IsKeyPause())
            SysGameControllerUtil.ExecSelected(m_button_back);
        else return false;
        return true;
    }

    /// <summary>
    /// In the ship and special rows only the cursor moves and the decide key chooses. The auto bomb
    /// and the difficulty change at once, and the auto bomb only if the step points to the other
    /// side.
    /// </summary>
    private void MoveInRow(int step)
    {
        if (m_select_y == _Row.kShips) m_select_x = Wrap(m_select_x + step, m_button_ply_type.Length);
        else if (m_select_y == _Row.kSpecials) m_select_sp_x = Wrap(m_select_sp_x + step, m_button_sp_type.Length);
        else if (m_select_y == _Row.kAutoBomb && m_selected_auto_bomb != step > 0)
            SysGameControllerUtil.ExecSelected(step > 0 ? m_button_auto_bomb_on : m_button_auto_bomb_off);
        else if (m_select_y == _Row.kDifficulty && m_slider_rank != null) m_slider_rank.StepValue(step);
        else if (m_select_y == _Row.kDifficulty) MoveDifficulty(step);
    }

    /// <summary>
    /// The added num keeps the remainder from going negative, as long as index is not below -num.
    /// </summary>
    private static int Wrap(int index, int num) => (index + num) % num;

    /// <summary>Only a longer row is a ring.</summary>
    private void MoveDifficulty(int step)
    {
        int num = m_button_difficulty.Length;
        // The chosen difficulty is itself the cursor of this row, so no index is stored for it.
        int next = FindDifficultyButton() + step;
        if (num > 2) next = Wrap(next, num);
        // With two buttons, a step right from index 1 gives 2 and is dropped. With four, index 3
        // wraps to 0.
        if (next >= 0 && next < num) SysGameControllerUtil.ExecSelected(m_button_difficulty[next]);
    }

    private int FindDifficultyButton() =>
        Array.FindIndex(m_button_difficulty, button => button.UserData == (uint)m_selected_difficulty);

    /// <summary>
    /// The ship and special arrays are indexed by type, so a cursor position has to pass through
    /// the display order first.
    /// </summary>
    private object? GetSelected() => m_select_y switch
    {
        _Row.kShips => m_button_ply_type[(int)kShipsFromLeft[m_select_x]],
        _Row.kSpecials => m_button_sp_type[(int)MnCommon.kSpSelectableTypeDispOrder[m_select_sp_x]],
        _Row.kAutoBomb => m_selected_auto_bomb ? m_button_auto_bomb_on : m_button_auto_bomb_off,
        _Row.kDifficulty when m_slider_rank != null => m_slider_rank,
        _Row.kDifficulty => m_button_difficulty[FindDifficultyButton()],
        _Row.kStart => m_button_start,
        _ => m_button_back,
    };

    /// <summary>
    /// Where the slider stands in for the difficulties, their array is empty and the loop does
    /// nothing.
    /// </summary>
    private void UpdateTouches(float elapsed)
    {
        foreach (SysUIButton button in m_button_ply_type) button.Update(elapsed);
        foreach (SysUIButton button in m_button_sp_type) button.Update(elapsed);
        m_button_auto_bomb_on.Update(elapsed);
        m_button_auto_bomb_off.Update(elapsed);
        foreach (SysUIButton button in m_button_difficulty) button.Update(elapsed);
        m_slider_rank?.Update(elapsed);
        m_button_start.Update(elapsed);
        m_button_back.Update(elapsed);
    }
}
