/*
 * Runs the screen frame by frame through two tasks: DrawTask paints it, and the update task
 * changes its method as the screen comes, stays and goes. UpdateTransitionIn plays m_action to its
 * end and hands over to UpdateTask, which serves the open dialog or else the keys and buttons.
 * Leave notes the next scene, gives m_action a new motion and switches to UpdateTransitionOut,
 * which decides the scene when that motion is over. m_action is thus shared by the way in and the
 * way out, and is null while UpdateTask runs.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Ui;

namespace Quorvane.Menu;

// Coming and going, keys and touches, and the picture of every frame.
public sealed partial class MnOthers
{
    private const float kPlayTimeHeight = 20;

    private static readonly Vector2 kPlayTimePos = new(20, 540);

    private readonly VclString m_str_work = new(16);

    /// <summary>From the credits the screen only brightens; from elsewhere everything slides in.</summary>
    private void SetTransitionIn()
    {
        if (VcgSceneMng.GetPreSceneId() == kCreditScene)
        {
            // The wait is kept at 1 or more, even where the transition reports a duration of 0.
            m_action = VclAction.Wait(MathF.Max(SysTransition.Instance.GetDuration(), 1));
            SysTransition.Instance.StartEnd(-1);
            return;
        }
        if (SysTransition.Instance.IsClosed()) SysTransition.Instance.StartEnd(-1);
        m_action = MakeSlides(CmnAppearance.ActionButtonFromRight);
    }

    private VclAction MakeSlides(Func<SysUIButton?, VclAction> slide)
    {
        VclBuffer<VclAction> slides = VclAction.GetBuffer();
        for (int i = 0; i < m_selectable.Count; i++)
        {
            // The buttons set off one after another: the one at index 2 waits 2. The back button
            // is last in the list but starts together with the first.
            int wait = m_selectable[i] == m_button_back ? 0 : i;
            slides.Add(VclAction.Sequence(VclAction.Wait(wait), slide(m_selectable[i])));
        }
        return VclAction.Group(slides);
    }

    private void Leave(_NextScene next)
    {
        m_next_scene = next;
        m_update_task.SetMethod(UpdateTransitionOut);
        // On the way to the credits no button moves. The screen fades, and m_action is a bare wait
        // as long as the fade, so that the scene changes when it is over.
        if (next != _NextScene.kCredit)
        {
            VclAction.SafeAssign(ref m_action, MakeSlides(CmnAppearance.ActionButtonToRight));
            return;
        }
        SysTransition.Instance.StartFadeOut(CmnAppearance.kFadeColor, kFadeFrames);
        VclAction.SafeAssign(ref m_action, VclAction.Wait(kFadeFrames));
    }

    private void UpdateTransitionIn()
    {
        if (!m_action!.Update(1)) return;
        VclAction.SafeClear(ref m_action);
        m_update_task.SetMethod(UpdateTask);
    }

    private void UpdateTransitionOut()
    {
        // The null test holds back further calls after the action was cleared, so that the next
        // scene is decided once.
        if (m_action == null || !m_action.Update(1)) return;
        VclAction.SafeClear(ref m_action);
        VcgSceneMng.SelectNextScene((int)m_next_scene);
        VcgSceneMng.DecideNextScene();
    }

    private void UpdateTask()
    {
        // Adding num before the subtraction keeps the modulo from going negative: with 6 buttons,
        // up from 0 gives (0 + 5) % 6 = 5, and down from 5 gives 0.
        int num = m_selectable.Count;
        // One branch a frame: an open dialog shuts out the screen's keys and buttons, and a key
        // shuts out the buttons' own update.
        if (m_dialog != null) UpdateDialog(m_dialog);
        else if (SysGameControllerUtil.IsKeyUp()) m_select_y = (m_select_y + num - 1) % num;
        else if (SysGameControllerUtil.IsKeyDown()) m_select_y = (m_select_y + 1) % num;
        else if (SysGameControllerUtil.IsKeyDecide()) SysGameControllerUtil.ExecSelected(m_selectable[m_select_y]);
        else if (SysGameControllerUtil.IsKeyCancel() || SysGameControllerUtil.IsKeyPause())
            SysGameControllerUtil.ExecSelected(m_button_back);
        else foreach (SysUIButton button in m_selectable) button.Update(1);
    }

    private void UpdateDialog(SysUIDialog dialog)
    {
        dialog.Update(1);
        if (!dialog.IsClose) return;
        bool isRestore = dialog is MnBackupDialog { IsRestore: true };
        SysUIDialog.SafeTearDown(ref m_dialog);
        if (isRestore) Leave(_NextScene.kInfo);
    }

    private void DrawTask()
    {
        m_camera.UpdateAndApply();
        for (int i = 0; i < m_selectable.Count; i++)
        {
            SysUIButton button = m_selectable[i];
            if (button != m_button_back) CmnAppearance.UpdateMenuButtonAppearance(button, selected: i == m_select_y);
            button.Draw();
        }
        // The labels must be out before the dialog is drawn, since it writes with the same
        // m_unicode_font.
        m_font.DrawAndClear(VcgBlendMode.kNormal);
        m_unicode_font.DrawAndClear();
        // TearDown sets this flag, so the mark stays for the whole visit and is gone on the next.
        if (!ApMain.Instance.IsOthersSaveFlag(ApOthersSaveFlag.kHideNewCredit))
            CmnAppearance.DrawNewMarkBesideButton(font: null, m_button_credit);

        if (m_dialog != null) DrawDialog(m_dialog);
        else if (VcgGameController.GetCount() > 0) SysGameControllerUtil.DrawSelected(m_selectable[m_select_y]);
    }

    /// <summary>Beside the backup's play time the player sees the present one.</summary>
    private void DrawDialog(SysUIDialog dialog)
    {
        dialog.Draw();
        if (dialog is not MnBackupDialog) return;
        m_unicode_font.SetHeight(kPlayTimeHeight, 0);
        GeNumericUtil.GetFrameToHourStrWithSymbol(ApMain.Instance.PlayTime, m_str_work);
        CmnAppearance.Instance.DrawStringLeft(m_unicode_font, kPlayTimePos, m_str_work);
        // The flush in DrawTask is already past, so this text needs its own.
        m_unicode_font.DrawAndClear();
    }
}
