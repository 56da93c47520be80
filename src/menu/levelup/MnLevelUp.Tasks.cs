/*
 * Takes the levelling screen through its frames: sliding in, input, the ways out, and drawing. The
 * update task holds one method at a time, first UpdateTransitionIn, then UpdateTask, and from
 * Leave on UpdateTransitionOut. All ways out end in Leave, which stores the next scene and the
 * action to wait for. An open window takes over completely: UpdateTask and DrawTask then pass
 * everything to it and leave the buttons of the screen alone.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Game;
using Quorvane.Ui;

namespace Quorvane.Menu;

// Coming and going, keys and touches, and the picture of every frame.
public sealed partial class MnLevelUp
{
    private const float kFadeFrames = 8;
    private const float kFadeInFrames = 10;

    private readonly VclActionVec2f m_title_pos = new(CmnAppearance.kTitlePos);

    private void SetTransitionIn()
    {
        // Setup has already opened a window when the player returns from a test flight. It should
        // stand there at once, so nothing slides and one frame is enough.
        if (m_level_up_window != null)
        {
            m_action = VclAction.Wait(1);
            SysTransition.Instance.StartEnd(-1);
            return;
        }
        m_action = MakeSlides(CmnAppearance.ActionItemFromRight(m_title_pos), CmnAppearance.ActionButtonFromRight);
        // Needed when the last scene ended in a fade, as the screen would stay covered otherwise.
        if (SysTransition.Instance.IsFadeOut())
            SysTransition.Instance.StartFadeIn(SysTransition.Instance.GetColor(), kFadeInFrames);
    }

    /// <summary>Each button follows the one above it a frame later.</summary>
    private VclAction MakeSlides(VclAction title, Func<SysUIButton?, VclAction> slide)
    {
        VclBuffer<VclAction> slides = VclAction.GetBuffer();
        slides.Add(title);
        // The title and the first button start together, since the first waits 0 frames; a seventh
        // starts after 6. The arrows aren't in the list and follow the ship's button in DrawArrow.
        for (int i = 0; i < m_selectable.Count; i++) slides.Add(VclAction.Sequence(VclAction.Wait(i), slide(m_selectable[i])));
        return VclAction.Group(slides);
    }

    private void UpdateTransitionIn()
    {
        if (!m_action!.Update(1)) return;
        VclAction.SafeClear(ref m_action);
        m_update_task.SetMethod(UpdateTask);
    }

    /// <summary>
    /// If a key was used, touches are left out for that frame, so one frame can't push two buttons.
    /// </summary>
    private void UpdateTask()
    {
        if (m_level_up_window != null) UpdateWindow(m_level_up_window);
        else if (!UpdateKeys()) UpdateButtons();
    }

    private bool UpdateKeys()
    {
        int num = m_selectable.Count;
        bool isShipShown = CmnLvUp.Instance.IsUnlockedMultiPlayerType();
        // Wraps round at both ends: with 6 places, up from 0 gives (0 + 5) % 6 = 5, and down from
        // 5 gives 0.
        if (SysGameControllerUtil.IsKeyUp()) m_select_y = (m_select_y + num - 1) % num;
        else if (SysGameControllerUtil.IsKeyDown()) m_select_y = (m_select_y + 1) % num;
        else if (isShipShown && SysGameControllerUtil.IsKeyLeft()) SysGameControllerUtil.ExecSelected(m_button_pc_type_left);
        else if (isShipShown && SysGameControllerUtil.IsKeyRight()) SysGameControllerUtil.ExecSelected(m_button_pc_type_right);
        else if (SysGameControllerUtil.IsKeyDecide()) SysGameControllerUtil.ExecSelected(m_selectable[m_select_y]);
        else if (SysGameControllerUtil.IsKeyCancel() || SysGameControllerUtil.IsKeyPause())
            SysGameControllerUtil.ExecSelected(m_button_back);
        else return false;
        return true;
    }

    private void UpdateButtons()
    {
        // The ship's own button is left out, as it takes no pushes and serves as a place for the
        // cursor.
        foreach (SysUIButton button in m_button_lvup) button.Update(1);
        m_button_back.Update(1);
        // The arrows aren't drawn in this case, and updating them would let invisible buttons
        // react to touches.
        if (!CmnLvUp.Instance.IsUnlockedMultiPlayerType()) return;
        m_button_pc_type_left.Update(1);
        m_button_pc_type_right.Update(1);
    }

    // Ways out

    private void PushBack()
    {
        CmnSound.PlaySe(CmnSeType.kSysOk);
        // Back leads to where the player came from: to the stage selection after a result,
        // otherwise to the title. The first tutorial is the exception and goes to the title even
        // after a result.
        SetTransitionOut(m_is_from_result && !m_is_from_tutorial1_first ? _NextScene.kStageSelect : _NextScene.kTitle);
    }

    private void SetTransitionOut(_NextScene next)
    {
        MnBackground.Instance.TitleBaseOut();
        if (m_is_from_result) FadeOut(next);
        else Leave(next, MakeSlides(CmnAppearance.ActionItemToRight(m_title_pos), CmnAppearance.ActionButtonToRight));
    }

    /// <summary>
    /// Mode and stage are handed over through shared state, so both are set before the next scene
    /// is decided.
    /// </summary>
    private void GoToTutorial(ApStage stage)
    {
        ApMain.Instance.GameMode = ApGameMode.kTutorial;
        MnStageSelect.InitialTutorialStage = stage;
        FadeOut(_NextScene.kStageSelect);
    }

    /// <summary>
    /// The window isn't closed here, so it stays in the picture behind the closing mask until
    /// TearDown.
    /// </summary>
    private void GoToTestFlight(ApPlayerType ship)
    {
        MnTestFlight.PlayerType = ship;
        SysTransition.Instance.CloseHexMask(CmnAppearance.kTransitionBeltColor);
        Leave(_NextScene.kTestFlight, VclAction.Wait(SysTransition.Instance.GetDuration()));
    }

    private void FadeOut(_NextScene next)
    {
        SysTransition.Instance.StartFadeOut(CmnAppearance.kFadeColor, kFadeFrames);
        // The same number of frames as the fade, so the scene changes when the fade is over and
        // not in the middle of it.
        Leave(next, VclAction.Wait(kFadeFrames));
    }

    /// <summary>
    /// From the next update on the task no longer looks at input, so a way out that has begun can't
    /// be replaced by another push.
    /// </summary>
    private void Leave(_NextScene next, VclAction action)
    {
        m_next_scene = next;
        VclAction.SafeAssign(ref m_action, action);
        m_update_task.SetMethod(UpdateTransitionOut);
    }

    private void UpdateTransitionOut()
    {
        if (m_action == null || !m_action.Update(1)) return;
        VclAction.SafeClear(ref m_action);
        // With no method left the task does nothing more, and the next scene is decided once.
        m_update_task.SetMethod(null);
        VcgSceneMng.SelectNextScene((int)m_next_scene);
        VcgSceneMng.DecideNextScene();
    }

    // Drawing

    private void DrawTask()
    {
        m_camera.UpdateAndApply();
        if (m_level_up_window != null)
        {
            m_level_up_window.Draw();
            return;
        }
        m_font.Size = CmnAppearance.kFontTitleSize;
        CmnAppearance.DrawString(
            m_font, m_title_pos.V, "LEVEL UP", CmnAppearance.kFontTitleColor, CmnAppearance.kFontTitleColorShadow);
        for (int i = 0; i < kCategoryNum; i++)
        {
            // Works because the categories are the first entries of m_selectable. With the cursor
            // on the ship or on the back button, no category is shown as selected.
            CmnAppearance.UpdateMenuButtonAppearance(m_button_lvup[i], selected: i == m_select_y);
            m_button_lvup[i].Draw();
        }
        CmnAppearance.DrawButtonWithGlow(m_button_back);
        if (CmnLvUp.Instance.IsUnlockedMultiPlayerType()) DrawShip();
        // Both fonts are flushed before the marks and the cursor's frame, which therefore lie over
        // the labels.
        m_font.DrawAndClear(VcgBlendMode.kNormal);
        m_unicode_font.DrawAndClear();
        for (int i = 0; i < kCategoryNum; i++)
            if (m_is_new[i]) CmnAppearance.DrawNewMarkBesideButton(font: null, m_button_lvup[i]);
        if (VcgGameController.GetCount() > 0) SysGameControllerUtil.DrawSelected(m_selectable[m_select_y]);
    }

    private void DrawShip()
    {
        const float kIconHigher = 2;
        const float kNameBelow = 21;
        // The position is read from the button and not from kShipPos, so that icon, name and
        // arrows move with it when it slides.
        Vector2 pos = m_button_ply_type.Pos;
        m_icon_img[(int)m_ply_type]?.Draw(pos - new Vector2(0, kIconHigher), 0.5f, 0, kKeyColor);
        m_unicode_font.SetHeight(14, 0);
        CmnAppearance.DrawString(
            m_unicode_font, pos + new Vector2(0, kNameBelow), ApDefinition.GetLocalizedPlayerTypeName(m_ply_type), kKeyColor,
            kKeyColorShadow);
        DrawArrow(m_button_pc_type_left, pos.X - kArrowX);
        DrawArrow(m_button_pc_type_right, pos.X + kArrowX);
    }

    /// <summary>Blinks until the player has used one.</summary>
    private void DrawArrow(SysUIButton arrow, float x)
    {
        const uint kBlink = 0x20;
        const float kGlow = 0.35f;
        // Bit 5 of the counter is clear for 32 counts and set for the next 32: bright from 0 to
        // 31, plain from 32 to 63. Once the flag is set, the arrow stays plain.
        bool isBright = !ApMain.Instance.IsOthersSaveFlag(ApOthersSaveFlag.kSelectedPlyTypeOnLevelUp) && (m_counter & kBlink) == 0;
        arrow.BaseColorTop = isBright ? CmnAppearance.kTerm2Color : kKeyColorShadow;
        arrow.Pos = arrow.Pos with { x = x };
        CmnAppearance.DrawButtonWithGlow(arrow, kGlow);
    }
}
