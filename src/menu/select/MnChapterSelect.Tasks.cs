/*
 * Runs the chapter screen frame by frame, with one update task whose method is swapped as the
 * screen comes in, takes input and goes out, and one draw task beside it. UpdateTransitionIn plays
 * m_action and hands over to UpdateTask. A pushed button leads to Leave, which switches to
 * UpdateTransitionOut, and that one asks for the next scene. Input moves m_select_y and drawing
 * reads it to highlight the row.
 */
using Quorvane.Framework;
using Quorvane.Ui;

namespace Quorvane.Menu;

public sealed partial class MnChapterSelect
{
    private static readonly Vector2 kRateFontSize = new(5.5151515f, 7f);
    private static readonly Color4f kRateLineColor = new(CmnAppearance.kFontColor, 0.9f);

    // Coming and going

    /// <summary>From the stages the screen only brightens; from the title everything slides in.</summary>
    private void SetTransitionIn()
    {
        // Here m_action is a bare wait, which holds input back while the screen brightens; title
        // and buttons already stand in their places.
        if (VcgSceneMng.GetPreSceneId() == kStageSelectScene)
        {
            m_action = VclAction.Wait(CmnAppearance.kMnSceneTransitionDuration);
            SysTransition.Instance.StartEnd(-1f);
            return;
        }
        if (SysTransition.Instance.IsClosed()) SysTransition.Instance.StartEnd(-1f);
        m_action = MakeSlides(CmnAppearance.ActionItemFromRight(m_title_pos), CmnAppearance.ActionButtonFromRight);
    }

    /// <summary>Each button follows the one above it a frame later.</summary>
    private VclAction MakeSlides(VclAction title, Func<SysUIButton?, VclAction> slide)
    {
        // The title starts at once and button i waits i frames, so with three chapters the way
        // back, at index 3, starts three frames after the title.
        VclBuffer<VclAction> slides = VclAction.GetBuffer();
        slides.Add(title);
        for (int i = 0; i < m_selectable.Count; i++)
            slides.Add(VclAction.Sequence(VclAction.Wait(i), slide(m_selectable[i])));
        return VclAction.Group(slides);
    }

    private void UpdateTransitionIn()
    {
        // Input stays shut until the action ends, because UpdateTask takes over only then.
        if (!m_action!.Update(1f)) return;
        VclAction.SafeClear(ref m_action);
        m_update_task.SetMethod(UpdateTask);
    }

    private void UpdateTransitionOut()
    {
        // A missing action counts as a finished one, so the scene changes at once instead of
        // waiting.
        if (m_action != null && !m_action.Update(1f)) return;
        VclAction.SafeClear(ref m_action);
        VcgSceneMng.SelectNextScene((int)m_next_scene);
        VcgSceneMng.DecideNextScene();
    }

    private void UpdateTask()
    {
        // The way back is in the list too, so num is at least 1 and the modulo is valid. Adding
        // num before it keeps the row from going negative: with 4 rows, up from row 0 gives (0 + 4
        // - 1) % 4 = 3. At most one key acts per frame, and the buttons are updated only when none
        // does.
        int num = m_selectable.Count;
        if (SysGameControllerUtil.IsKeyUp()) m_select_y = (m_select_y + num - 1) % num;
        else if (SysGameControllerUtil.IsKeyDown()) m_select_y = (m_select_y + 1) % num;
        else if (SysGameControllerUtil.IsKeyDecide()) SysGameControllerUtil.ExecSelected(m_selectable[m_select_y]);
        else if (SysGameControllerUtil.IsKeyCancel() || SysGameControllerUtil.IsKeyPause())
            SysGameControllerUtil.ExecSelected(m_button_back);
        else foreach (SysUIButton button in m_selectable) button.Update(1f);
    }

    // Drawing

    private void DrawTask()
    {
        m_camera.UpdateAndApply();
        m_font.Size = CmnAppearance.kFontTitleSize;
        CmnAppearance.DrawString(
            m_font, m_title_pos.V, "CHAPTER SELECT", CmnAppearance.kFontTitleColor, CmnAppearance.kFontTitleColorShadow);
        for (int i = 0; i < m_chapters.Count; i++)
        {
            // Chapter index and row agree because the chapters come first in m_selectable; on the
            // way back no chapter is highlighted.
            CmnAppearance.UpdateMenuButtonAppearance(m_chapters[i].Button, selected: i == m_select_y);
            m_chapters[i].Button.Draw();
        }
        m_font.Size = kRateFontSize;
        foreach (_Chapter chapter in m_chapters)
        {
            if (chapter.ClearRate != null) DrawClearRate(chapter.Button, chapter.ClearRate);
            if (chapter.IsNew) CmnAppearance.DrawNewMarkBesideButton(m_font, chapter.Button);
        }
        CmnAppearance.DrawButtonWithGlow(m_button_back);
        m_font.DrawAndClear(VcgBlendMode.kNormal);
        m_unicode_font.DrawAndClear();
        if (VcgGameController.GetCount() > 0) SysGameControllerUtil.DrawSelected(m_selectable[m_select_y]);
    }

    /// <summary>Below the button's right end, on a line that leads to the button.</summary>
    private void DrawClearRate(SysUIButton button, string rate)
    {
        // All offsets start 3 units inside the right edge. The line bends at (-30, 32), runs right
        // under the number to x = 6, and rises left to (-43, 19).
        Vector2 pos = button.Pos + new Vector2(button.Size.X / 2f - 3f, 0f);
        m_font.Size = kRateFontSize;
        CmnAppearance.DrawStringRight(
            m_font, pos + new Vector2(0f, 27f), rate, CmnAppearance.kFontColor, CmnAppearance.kFontColorShadow);
        VcgPrimitive.SetState();
        Vector2 bend = pos + new Vector2(-30f, 32f);
        VcgDrawUtil.DrawLineVertex2d(bend, pos + new Vector2(6f, 32f), 0f, kRateLineColor);
        VcgDrawUtil.DrawLineVertex2d(bend, pos + new Vector2(-43f, 19f), 0f, kRateLineColor);
    }
}
