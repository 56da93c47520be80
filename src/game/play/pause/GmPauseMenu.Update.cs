/*
 * Advances one state of the pause menu per update: settings window, dialog, count-down or the menu
 * itself. The first that applies takes the whole update, so the menu's buttons don't react while
 * another window is open.
 */
using Quorvane.Ui;

namespace Quorvane.Game;

public sealed partial class GmPauseMenu
{
    private void UpdateTask()
    {
        if (m_settings != null) UpdateSettings(m_settings);
        else if (m_dialog != null) UpdateDialog(m_dialog);
        else if (m_resume_wait > 0f) CountDown();
        else if (IsClose) m_resume_wait = kResumeWait;
        else if (Update(1f)) UpdateSelection();
    }

    private void UpdateSettings(SysUIDialog settings)
    {
        settings.Update(1f);
        if (!settings.IsClose) return;
        SafeTearDown(ref m_settings);
        Reopen();
    }

    /// <summary>A confirmed one stays while the play ends.</summary>
    private void UpdateDialog(SysUIDialog dialog)
    {
        dialog.Update(1f);
        // While m_dialog stays set, UpdateTask never gets past it, so neither the menu nor the
        // count-down can run.
        if (dialog is { IsClose: true, IsQuit: false }) SafeTearDown(ref m_dialog);
    }

    private void CountDown()
    {
        if (--m_resume_wait <= 0f) GmMain.Instance.NotifyPauseEnd();
    }

    private void UpdateSelection()
    {
        // One key acts per update, and the buttons are updated only when none did. Cancel and
        // pause both push button 0, which resumes.
        if (SysGameControllerUtil.IsKeyUp()) MoveSelection(-1);
        else if (SysGameControllerUtil.IsKeyDown()) MoveSelection(1);
        else if (SysGameControllerUtil.IsKeyDecide()) SysGameControllerUtil.ExecSelected(m_selectable[m_select_y]);
        else if (SysGameControllerUtil.IsKeyCancel() || SysGameControllerUtil.IsKeyPause())
            SysGameControllerUtil.ExecSelected(GetButton(0));
        else UpdateButtons();
    }

    private void MoveSelection(int step)
    {
        int num = m_selectable.Length;
        // Adding num keeps the sum from going negative: up from 0 gives (0 - 1 + 4) % 4 = 3, the
        // last button.
        m_select_y = (m_select_y + step + num) % num;
    }

    private void UpdateButtons()
    {
        m_button_settings.Update(1f);
        m_button_quit.Update(1f);
        m_button_restart.Update(1f);
    }
}
