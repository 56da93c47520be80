/*
 * Drives the screen as a chain of phases, with m_update_task holding the method of the current
 * one. The entry leads to UpdateTaskWait, where GoOn opens notice after notice; a notice with AP
 * passes through UpdateTaskWaitMissionCompleted first. When none is left, SetTransitionWait takes
 * over, and UpdateTaskWait2 ends in UpdateTask, where the buttons work. Phases with animation wait
 * for UpdateAction, which advances the single running m_action. SetTransitionOut starts the way to
 * the next scene.
 */
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Ui;

namespace Quorvane.Menu;

// The phases of the screen: everything comes in, notices and their AP, the buttons, and the way out.
public sealed partial class MnChapterResult
{
    private const float kFastForward = 10;

    private bool m_is_fast_forward;
    private bool m_is_disp_touch_screen;
    private uint m_touch_screen_timer;
    private float m_share_wait;

    private static bool IsGoOn() =>
        VcgEvent.IsTouchDown(VcgEventMouse.kLeft) || SysGameControllerUtil.IsKeyCancel() || SysGameControllerUtil.IsKeyDecide();

    private void UpdateTaskTransitionIn()
    {
        // Once pressed, the speed stays up until the entry ends: every frame then counts as ten.
        m_is_fast_forward |= IsGoOn();
        if (!UpdateAction(m_is_fast_forward ? kFastForward : 1)) return;
        m_is_disp_touch_screen = true;
        m_update_task.SetMethod(UpdateTaskWait);
    }

    /// <summary>Waits for the player to read on.</summary>
    private void UpdateTaskWait()
    {
        // An open dialog takes the frame for itself, so a press meant for it doesn't also move the
        // screen on.
        if (m_dialog != null)
        {
            if (UpdateDialog()) GoOnAfterNotice();
            return;
        }
        if (!IsGoOn()) return;
        CmnSound.PlaySe(CmnSeType.kSysOk);
        m_is_disp_touch_screen = false;
        GoOn();
    }

    private void GoOnAfterNotice()
    {
        // Read before the notice is dropped. With AP the next notice waits until the counting has
        // ended; without, it opens at once.
        int ap = m_notice?.Ap ?? 0;
        m_notice = null;
        if (ap > 0) CountAdditionalAp(ap, first: null, UpdateTaskWaitMissionCompleted);
        else GoOn();
    }

    private void UpdateTaskWaitMissionCompleted()
    {
        if (UpdateAction(1)) GoOn();
    }

    private void GoOn()
    {
        if (OpenNotice()) return;
        SetTransitionWait();
        m_is_draw_mask_bonus = m_panel.RightButton != null;
    }

    /// <summary>Something moves; nothing can be pushed.</summary>
    private void UpdateTaskWait2()
    {
        // The result isn't needed, because no notice waits for this dialog.
        if (m_dialog != null) UpdateDialog();
        // The share comes first: the buttons return once the picture of the screen is taken.
        if (!MnResultCmn.UpdateShareWait(1, m_share_rt, ref m_share_wait)) return;
        if (m_is_draw_mask_bonus) m_bonus_effect_time++;
        if (!UpdateAction(1)) return;
        m_is_draw_mask = m_is_draw_mask_bonus = false;
        m_bonus_effect_time = 0;
        m_update_task.SetMethod(UpdateTask);
    }

    private void UpdateTask()
    {
        // Only one of the three is updated per frame, so the buttons can't be pushed beneath a
        // dialog.
        if (m_ads_dialog != null) UpdateAdsDialog(m_ads_dialog);
        else if (m_dialog != null) UpdateDialog();
        else m_panel.Update();
    }

    private void UpdateTaskTransitionOut()
    {
        if (!UpdateAction(1)) return;
        // The phase is cleared first, so the next scene is chosen only once.
        m_update_task.SetMethod(null);
        VcgSceneMng.SelectNextScene((int)m_next_scene);
        VcgSceneMng.DecideNextScene();
    }

    private void SetTransitionOut(_NextScene next)
    {
        const float kFadeFrames = 15;
        m_next_scene = next;
        // The wait has to last as long as the chosen effect, or the scene would change before the
        // screen is covered: 15 frames for the plain fade, 120 for the credits, and the mask's own
        // duration for a game.
        float wait = kFadeFrames;
        if (next is _NextScene.kGame or _NextScene.kTutorial)
        {
            SysTransition.Instance.CloseHexMask(CmnAppearance.kTransitionBeltColor);
            wait = SysTransition.Instance.GetDuration();
        }
        else if (next == _NextScene.kCredit)
        {
            wait = FadeToCredits();
        }
        else
        {
            SysTransition.Instance.StartFadeOut(Color4f.Black, kFadeFrames);
        }
        VclAction.SafeAssign(ref m_action, VclAction.Wait(wait));
        m_update_task.SetMethod(UpdateTaskTransitionOut);
    }

    private float FadeToCredits()
    {
        const int kFrames = 120;
        bool isTrueChapter = m_game_mode == App.ApGameMode.kTrueChapter;
        SysTransition.Instance.StartFadeOut(isTrueChapter ? Color4f.Black : Color4f.White, kFrames);
        VcgSoundMng.FadeBgm(kFrames, 0);
        return kFrames;
    }

    /// <summary>Returns whether the running action has ended, and lets go of it then.</summary>
    private bool UpdateAction(float elapsed)
    {
        // No action counts as ended, so a phase with nothing to animate moves on at once.
        if (m_action == null) return true;
        bool isEnd = m_action.Update(elapsed);
        if (isEnd) VclAction.SafeClear(ref m_action);
        else PlayPointUpSE();
        return isEnd;
    }

    private void PlayPointUpSE()
    {
        // The sound belongs to rates strictly between 0 and 1, and plays on even counts only, so
        // every second frame at most.
        bool isCounting = m_ap_add_rate.F is > 0 and < 1 || m_mission_point_add_rate.F is > 0 and < 1;
        if (isCounting && m_counter % 2 == 0) CmnSound.PlaySe(CmnSeType.kSysCountUp);
    }

    /// <summary>Returns whether the dialog has closed, and forgets it then.</summary>
    private bool UpdateDialog()
    {
        m_dialog!.Update(1);
        if (!m_dialog.IsClose) return false;
        SysUIDialog.SafeTearDown(ref m_dialog);
        return true;
    }
}
