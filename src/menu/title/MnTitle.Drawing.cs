/*
 * Draws the title in layers: version and touch prompt, main menu, then the window on top. A window
 * that fills the screen is drawn alone. The fonts gather strings and put them out at DrawAndClear,
 * so the place of that call decides what a text lies over. What is drawn follows from the state
 * that updating left, such as m_is_logo, m_window and s_select.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Ui;

namespace Quorvane.Menu;

// What the title adds to the backdrop, which draws the logo.
public sealed partial class MnTitle
{
    /// <summary>
    /// One bit of the counter: the prompt is off from 0 to 63, on from 64 to 127, and so on.
    /// </summary>
    private const uint kTouchBlink = 0x40;

    private static readonly Vector2 kVerPos = new(310, 515);
    private static readonly Vector2 kVerSize = new(6.3030305f, 8);
    private static readonly Vector2 kCaptionSize = new(5.5151515f, 7);

    /// <summary>
    /// Moved by the slides of ShowMainMenu and ShowLogo, while kVerPos remains the place of rest.
    /// </summary>
    private readonly VclActionVec2f m_ver_pos = new(kVerPos);
    private readonly VclString m_ver_str = new(16);

    private void DrawTask()
    {
        m_camera.UpdateAndApply();
        if (IsFullWindow)
        {
            m_window!.Draw();
            return;
        }
        DrawLogoTexts();
        if (!m_is_logo) DrawMainMenu();
        m_window?.Draw();
    }

    private void DrawLogoTexts()
    {
        if (m_ver_pos.X > CmnAppearance.kMenuOutLeft)
        {
            m_font.Size = kVerSize;
            CmnAppearance.DrawStringRight(m_font, m_ver_pos.V, m_ver_str, CmnAppearance.kFontColor, CmnAppearance.kFontColorShadow);
        }
        if (m_is_logo && m_window is not MnLanguageDialog && (m_counter & kTouchBlink) != 0)
        {
            CmnAppearance.DrawTouchScreen(m_font, m_unicode_font, new Vector2(160, 464));
        }
        m_font.DrawAndClear(VcgBlendMode.kNormal);
        m_unicode_font.DrawAndClear();
    }

    private void DrawMainMenu()
    {
        // First, so that the share button, drawn later, lies over its picture.
        DrawThumbnail();
        for (int i = 0; i < m_modes.Count; i++)
        {
            CmnAppearance.UpdateMenuButtonAppearance(m_modes[i], selected: i == s_select);
            m_modes[i].Draw();
        }
        foreach (SysUIButton button in m_icons) button.Draw();
        foreach (SysUIButton button in m_bottom) button.Draw();
        m_font.DrawAndClear(VcgBlendMode.kNormal);

        if (m_button_share != null) DrawShare(m_button_share);
        if (m_button_ads != null) DrawAds(m_button_ads);
        foreach (SysUIButton button in m_new) CmnAppearance.DrawNewMarkBesideButton(font: null, button);
        if (ApMain.Instance.IsShowCreditButton() && !ApMain.Instance.IsOthersSaveFlag(ApOthersSaveFlag.kHideNewCredit))
            CmnAppearance.DrawNewMark(font: null, m_button_info.Pos + new Vector2(15, -22), is_background: false);
        m_unicode_font.DrawAndClear();
        m_font_narrow.DrawAndClear(VcgBlendMode.kNormal);
        // Only with a controller and no window, since an open window takes the place of the menu's
        // keys.
        if (m_window == null && VcgGameController.GetCount() > 0) SysGameControllerUtil.DrawSelected(Selected);
    }

    /// <summary>The middle of the last picture.</summary>
    private void DrawThumbnail()
    {
        const float kSize = 60;
        if (m_ss_texture == null || m_button_share == null) return;
        // The share to leave out above and below so that a square remains. A picture of 300 by 600
        // gives 0.25, so the drawn part runs from 0.25 to 0.75. The picture must be at least as
        // high as it is wide.
        float cut = (1 - m_ss_texture.Size.X / m_ss_texture.Size.Y) / 2;
        VcgShaderHelper.SetMonoNegaposi(1);
        VcgDraw.Blend = VcgBlendMode.kNormal;
        VcgDraw.Texture = m_ss_texture.Index;
        VcgDraw.ForceAppend = false;
        VcgVertexUtil.CalcRectVertices(m_button_share.Pos, new Vector2(kSize), VclVec2fWork.Array4);
        VcgDrawUtil.DrawRectVertex2dRectTex1(VclVec2fWork.Array4, 0, Color4f.White, new Vector2(0, cut), new Vector2(1, 1 - cut));
    }

    /// <summary>Who never took the bonus is told about it in red.</summary>
    private void DrawShare(SysUIButton button)
    {
        // Red needs both AP to get and a flag not yet set; with the flag set the caption has the
        // usual colour.
        bool isEmphasized = m_share_ap > 0 && !ApMain.Instance.IsOthersSaveFlag(ApOthersSaveFlag.kGotShareBonusOnTitle);
        if (m_share_ap > 0)
        {
            Color4f color = isEmphasized ? CmnAppearance.kTerm2Color : CmnAppearance.kFontColor;
            Vector2 pos = button.Pos;
            m_font_narrow.Size = kCaptionSize;
            CmnAppearance.DrawStringRight(
                m_font_narrow, pos + new Vector2(28, 37), m_share_ap_str, color,
                isEmphasized ? CmnAppearance.kTerm2ColorShadow : CmnAppearance.kFontColorShadow);
            VcgPrimitive.SetState();
            // Two lines meet here: one runs right under the caption, the other slants up towards
            // the button.
            Vector2 bend = pos + new Vector2(-2, 42);
            VcgDrawUtil.DrawLineVertex2d(bend, pos + new Vector2(34, 42), 0, color);
            VcgDrawUtil.DrawLineVertex2d(bend, pos + new Vector2(-13, 31), 0, color);
        }
        // Set on each call, so the button turns black again once the AP is taken.
        button.BaseColorTop = isEmphasized ? CmnAppearance.kTerm2Color : Color4f.Black;
        button.Draw();
    }

    private void DrawAds(SysUIButton button)
    {
        button.Draw();
        // Set here too, as DrawShare sets the size only when it has a caption.
        m_font_narrow.Size = kCaptionSize;
        CmnAppearance.DrawString(
            m_font_narrow, button.Pos + new Vector2(0, 27), m_ads_str, CmnAppearance.kFontColor, CmnAppearance.kFontColorShadow);
    }
}
