/*
 * Moves the title through its states by swapping the method of m_update_task. UpdateTask serves an
 * open window first, else the logo or the main menu. A change between those two runs
 * UpdateTaskTransitionIn until m_action ends, then returns to UpdateTask; leaving runs
 * UpdateTaskTransitionOut, which picks the next scene when its action ends. While either
 * transition runs, no keys or touches are read here.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Host;
using Quorvane.Ui;

namespace Quorvane.Menu;

// Keys and touches, and the slides between the faces and to other screens.
public sealed partial class MnTitle
{
    private const float kFadeFrames = 8;

    // The cursor: a row, and a column for the rows of icons and of small buttons. Remembered while other screens are shown.
    private static int s_select;
    private static int s_select_x_icon;
    private static int s_select_x_btm;

    /// <summary>
    /// The modes and bonus buttons have a row each, then come the icons and the small buttons: with
    /// 7 selectable buttons, the icons are row 7 and the bottom is row 8.
    /// </summary>
    private int IconRow => m_selectable.Count;

    private int BottomRow => m_selectable.Count + 1;

    /// <summary>
    /// The remembered columns are cut to what there is, as the lists may have been longer before. A
    /// row past the icons counts as the bottom.
    /// </summary>
    private SysUIButton Selected =>
        s_select < IconRow ? m_selectable[s_select]
        : s_select == IconRow ? m_icons[Math.Min(s_select_x_icon, m_icons.Count - 1)]
        : m_bottom[Math.Min(s_select_x_btm, m_bottom.Count - 1)];

    public static void ResetSelected() => s_select = s_select_x_icon = s_select_x_btm = 0;

    private void UpdateTask()
    {
        // Nothing moves while the game service is shown, not even an open window.
        if (ApGameService.Instance is { IsShowingGameService: true }) return;
        bool isBand = m_window is MnShareDialog or MnSettingsWindow;
        MnBackground.Instance.IsLogo = !isBand;
        MnBackground.Instance.IsDrawTitleBase = isBand;

        if (m_window != null) UpdateWindow(m_window);
        else if (m_is_logo) UpdateLogo();
        else if (!UpdateKeys()) UpdateButtons();
    }

    private void UpdateLogo()
    {
        if (VcgEvent.IsTouchUp(VcgEventMouse.kLeft) || SysGameControllerUtil.IsKeyDecide())
        {
            if (IsNewcomer) GoToTutorial();
            else ShowMainMenu();
        }
        else if (SysGameControllerUtil.IsKeyPause())
        {
            OpenQuit();
        }
    }

    /// <summary>Returns whether a key was taken.</summary>
    private bool UpdateKeys()
    {
        // Up and down go round: with 9 rows, up from 0 gives (0 + 9 - 1) % 9 = 8. Adding the rows
        // first keeps the sum from falling below zero.
        int rows = BottomRow + 1;
        if (SysGameControllerUtil.IsKeyCancel() || SysGameControllerUtil.IsKeyPause()) ShowLogo();
        else if (SysGameControllerUtil.IsKeyUp()) s_select = (s_select + rows - 1) % rows;
        else if (SysGameControllerUtil.IsKeyDown()) s_select = (s_select + 1) % rows;
        else if (SysGameControllerUtil.IsKeyLeft()) SelectBeside(-1);
        else if (SysGameControllerUtil.IsKeyRight()) SelectBeside(1);
        else if (SysGameControllerUtil.IsKeyDecide()) SysGameControllerUtil.ExecSelected(Selected);
        else return false;
        return true;
    }

    private void SelectBeside(int by)
    {
        // Icons go round, so left from the first of 4 gives (0 - 1 + 4) % 4 = 3; the bottom row
        // stops at its ends. In other rows nothing happens.
        if (s_select == IconRow) s_select_x_icon = (s_select_x_icon + by + m_icons.Count) % m_icons.Count;
        else if (s_select == BottomRow) s_select_x_btm = Math.Clamp(s_select_x_btm + by, 0, m_bottom.Count - 1);
    }

    private void UpdateButtons()
    {
        foreach (SysUIButton button in m_modes) button.Update(1);
        foreach (SysUIButton button in m_icons) button.Update(1);
        m_button_share?.Update(1);
        m_button_ads?.Update(1);
        // The countdown is renewed only from here, so it stands still while a window or the logo
        // is up.
        if (m_button_ads != null) UpdateAds(m_button_ads);
        foreach (SysUIButton button in m_bottom) button.Update(1);
    }

    // Between the faces

    private void ShowMainMenu()
    {
        CmnSound.PlaySe(CmnSeType.kSysOk);
        MnBackground.Instance.LogoActionToTop(kLogoFrames);
        MnBackground.Instance.BeginFront(is_animation: true);
        m_is_logo = false;
        ComeIn(VclAction.Group(MakeSlides(CmnAppearance.ActionButtonFromRight), CmnAppearance.ActionItemToLeft(m_ver_pos)));
    }

    private void ShowLogo()
    {
        CmnSound.PlaySe(CmnSeType.kSysOk);
        MnBackground.Instance.LogoActionToCenter(kLogoFrames);
        MnBackground.Instance.EndFront(is_animation: true);
        m_is_logo = true;
        // The slide of ShowMainMenu took it out to the left, so its place of rest is restored
        // before it comes in again.
        m_ver_pos.V = kVerPos;
        ComeIn(VclAction.Group(CmnAppearance.ActionItemFromLeft(m_ver_pos), VclAction.Wait(10)));
    }

    private void ComeIn(VclAction action)
    {
        VclAction.SafeAssign(ref m_action, action);
        m_update_task.SetMethod(UpdateTaskTransitionIn);
        // One step at once, so that the slide has begun before the next drawing.
        UpdateTaskTransitionIn();
    }

    /// <summary>From other screens; one that left the screen covered only lets it open.</summary>
    private void SetTransitionInBack()
    {
        // On an open screen the buttons slide in; behind a closed one they stand in place while it
        // opens.
        if (!SysTransition.Instance.IsClosed())
        {
            m_action = MakeSlides(CmnAppearance.ActionButtonFromLeft);
            return;
        }
        m_action = VclAction.Wait(SysTransition.Instance.GetDuration());
        SysTransition.Instance.StartEnd(-1);
    }

    private void UpdateTaskTransitionIn()
    {
        if (!m_action!.Update(1)) return;
        VclAction.SafeClear(ref m_action);
        m_update_task.SetMethod(UpdateTask);
        OpenNotice();
    }

    /// <summary>Each mode follows the one above it.</summary>
    private VclAction MakeSlides(Func<SysUIButton?, VclAction> slide)
    {
        const float kIconWait = 2;
        VclBuffer<VclAction> slides = VclAction.GetBuffer();
        // Mode 0 starts at once and mode 3 after a wait of 3, while the icons share a wait of 2.
        for (int i = 0; i < m_modes.Count; i++) slides.Add(VclAction.Sequence(VclAction.Wait(i), slide(m_modes[i])));
        foreach (SysUIButton icon in m_icons) slides.Add(VclAction.Sequence(VclAction.Wait(kIconWait), slide(icon)));
        // The bonus buttons may be null, so a slide passed in here has to accept null.
        slides.Add(slide(m_button_share));
        slides.Add(slide(m_button_ads));
        foreach (SysUIButton button in m_bottom) slides.Add(slide(button));
        return VclAction.Group(slides);
    }

    // To other screens

    private void LeaveWithLogo(_NextScene next)
    {
        SetTransitionOut(next);
        MnBackground.Instance.LogoActionOut(kLogoFrames);
    }

    private void SetTransitionOut(_NextScene next)
    {
        // Only the stage select is reached by a fade with the buttons in place; for other scenes
        // they slide out to the left.
        if (next != _NextScene.kStageSelect)
        {
            Leave(next, MakeSlides(CmnAppearance.ActionButtonToLeft));
            return;
        }
        SysTransition.Instance.StartFadeOut(CmnAppearance.kFadeColor, kFadeFrames);
        Leave(next, VclAction.Wait(kFadeFrames));
    }

    private void GoToTutorial()
    {
        CmnSound.PlaySe(CmnSeType.kPlySpReady);
        HostAnalytics.SendEvent("LevelStart", "level", "1");
        ApMain.Instance.GameMode = ApGameMode.kTutorial;
        // The tutorial is entered without a stage select, so mode and stage are both set here.
        ApMain.Instance.StartStage = ApStage.kTutorial_1;
        SysTransition.Instance.CloseHexMask(CmnAppearance.kTransitionBeltColor);
        Leave(_NextScene.kTutorial, VclAction.Wait(SysTransition.Instance.GetDuration()));
    }

    private void Leave(_NextScene next, VclAction action)
    {
        m_next_scene = next;
        VclAction.SafeAssign(ref m_action, action);
        m_update_task.SetMethod(UpdateTaskTransitionOut);
    }

    private void UpdateTaskTransitionOut()
    {
        if (m_action == null || !m_action.Update(1)) return;
        VclAction.SafeClear(ref m_action);
        // Removed so that the scene is chosen once and not again on a later call.
        m_update_task.SetMethod(null);
        VcgSceneMng.SelectNextScene((int)m_next_scene);
        VcgSceneMng.DecideNextScene();
    }
}
