/*
 * Runs and draws the panel frame by frame. Update does one of three things: it moves the folding
 * on, takes a key, or lets the buttons look for touches. The cursor is the pair of
 * m_is_lower_selected, which chooses the row, and m_select_x, the place in it; the Select methods
 * change both so that they fit together. Draw goes from the base over the buttons to the labels
 * and the cursor.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Ui;

namespace Quorvane.Menu;

// Touches, keys, and the picture of every frame.
public sealed partial class MnButtonPanel
{
    /// <summary>While it folds nothing can be pushed.</summary>
    public void Update()
    {
        if (m_fold_action != null)
        {
            // Update returns true when the folding is done; with the field cleared, keys and
            // touches count again from the next frame on.
            if (m_fold_action.Update(1)) VclAction.SafeClear(ref m_fold_action);
        }
        else if (!UpdateKeys())
        {
            UpdateButtons();
        }
    }

    private void UpdateButtons()
    {
        // Icons that are folded away get no update, so they can't be touched; the other buttons go
        // on.
        if (m_is_unfolded)
        {
            foreach (SysUIButton button in m_icons) button.Update(1);
        }
        m_button_back.Update(1);
        m_button_right?.Update(1);
        m_button_left?.Update(1);
        m_button_fold.Update(1);
    }

    /// <summary>Returns whether a key was taken.</summary>
    private bool UpdateKeys()
    {
        // One key is taken per frame, the first in this order: up together with decide just moves
        // the cursor.
        if (SysGameControllerUtil.IsKeyUp()) SelectUp();
        else if (SysGameControllerUtil.IsKeyDown()) SelectDown();
        else if (SysGameControllerUtil.IsKeyLeft()) SelectBeside(-1);
        else if (SysGameControllerUtil.IsKeyRight()) SelectBeside(1);
        else if (SysGameControllerUtil.IsKeyDecide()) SysGameControllerUtil.ExecSelected(SelectedRow[m_select_x]);
        else if (SysGameControllerUtil.IsKeyInfo()) SysGameControllerUtil.ExecSelected(m_button_fold);
        else if (SysGameControllerUtil.IsKeyCancel() || SysGameControllerUtil.IsKeyPause())
            SysGameControllerUtil.ExecSelected(m_button_back);
        else return false;
        return true;
    }

    private void SelectUp()
    {
        // Nothing lies above the icons, and folded ones can't be selected.
        if (!m_is_unfolded || !m_is_lower_selected) return;
        SysUIButton selected = m_lower[m_select_x];
        // The edge buttons lead to the outer icon on their side, the back button to the middle: 3
        // / 2 = 1 of three icons, 4 / 2 = 2 of four.
        m_select_x = selected == m_button_left ? 0 : selected == m_button_right ? m_icons.Count - 1 : m_icons.Count / 2;
        m_is_lower_selected = false;
    }

    private void SelectDown()
    {
        SysUIButton below = m_button_back;
        if (!m_is_lower_selected)
        {
            // An outer icon leads to the edge button below it, if there is one. A single icon is
            // both first and last; the left button wins then.
            if (m_button_left != null && m_select_x == 0) below = m_button_left;
            else if (m_button_right != null && m_select_x == m_icons.Count - 1) below = m_button_right;
        }
        // Looked up, because the back button is at 0 without a left button and at 1 with one. From
        // within the lower row, down leads to the back button.
        m_select_x = m_lower.IndexOf(below);
        m_is_lower_selected = true;
    }

    /// <summary>Only longer rows lead from one end to the other.</summary>
    private void SelectBeside(int by)
    {
        int num = SelectedRow.Count;
        // Adding num keeps the remainder from going negative: left from 0 of three gives (0 - 1 +
        // 3) % 3 = 2. In a row of two, right from 1 stays at 1.
        m_select_x = num > 2 ? (m_select_x + by + num) % num : Math.Clamp(m_select_x + by, 0, num - 1);
    }

    // Drawing

    public void Draw()
    {
        DrawBase();
        foreach (SysUIButton button in m_icons) button.Draw();
        m_button_fold.Draw();
        CmnAppearance.DrawButtonWithGlow(m_button_back);
        CmnAppearance.DrawButtonWithGlow(m_button_left);
        CmnAppearance.DrawButtonWithGlow(m_button_right);
        for (int i = 0; i < m_icons.Count; i++) DrawLabel(m_labels[i], m_icons[i]);
        // The cursor is for controllers. m_select_x must lie within the selected row here, or the
        // indexer throws.
        if (VcgGameController.GetCount() > 0) SysGameControllerUtil.DrawSelected(SelectedRow[m_select_x]);
    }

    /// <summary>It grows from the left edge of the screen.</summary>
    private void DrawBase()
    {
        const float kHeight = 74;
        const float kLeft = -10;
        const float kWidth = 340;
        const uint kLineColor = 0xffb8ff68;
        // The base may reach beyond the app's view, so it is drawn on the whole screen; the last
        // line sets the view back for what follows.
        VcgDraw.SetViewport(Vec2f.Zero, VcgMain.GetScreenSize());
        VcgPrimitive.SetState();
        float width = m_base_rate.F * kWidth;
        Vector2[] corners = VclVec2fWork.Array4;
        // The centre moves with half the width, so the left edge stays at -10: at a rate of 0.5
        // the width is 170 and the centre at 75.
        VcgVertexUtil.CalcRectVertices(new Vector2(kLeft + width / 2, m_base_pos.Y), new Vector2(width, kHeight), corners);
        VcgDrawUtil.DrawRectVertex2d(corners, ColorU32.MakeColorU32i(0, 10, 6, 240));
        // With the base at rest at 394, the lines run at 357 and 431.
        float top = m_base_pos.Y - kHeight / 2;
        VcgDrawUtil.DrawLineVertex2d(kLeft, top, kLeft + width, top, 0, kLineColor);
        VcgDrawUtil.DrawLineVertex2d(kLeft, top + kHeight, kLeft + width, top + kHeight, 0, kLineColor);
        VcgDraw.SetViewport(ApScreen.Instance.GetAppViewViewport());
    }

    private static void DrawLabel(VcgSubImage? label, SysUIButton button)
    {
        const float kBelow = 32; // clear of the cursor
        Color4f color = button.EnableEvent ? CmnAppearance.kFontColor : new Color4f(0.25f);
        // The label hangs on its icon and so moves with it: icons at 389 have their labels at 421.
        label?.Draw(button.Pos with { y = button.Pos.y + kBelow }, button.TextureFrameScale, 0, color);
    }
}
