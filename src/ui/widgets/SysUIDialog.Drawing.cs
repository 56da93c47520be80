/*
 * Draws a dialog from the mask behind it to the highlight of the selected button. Draw lays down
 * the panel, then clips to the window and adds the shown page's text and title, the buttons and
 * the info button. Places are worked out anew at each draw from the window's centre and current
 * size, so the contents follow the window while it opens and closes. Y grows downwards. Texts
 * gather in the fonts until DrawAndClear is called, here or by the owner.
 */
using Quorvane.Framework;

namespace Quorvane.Ui;

public partial class SysUIDialog
{
    private const float kTitleY = 31; // from the upper edge
    private const float kTextTop = 70;
    private const float kShiftWithoutTitle = 15;
    private const float kInfoButtonInset = 35;

    public bool IsDrawMask;
    public bool IsDrawWindow = true;

    /// <summary>The backdrop of the menus shines through the window.</summary>
    public bool IsDrawBackground;

    /// <summary>Off: the owner draws the fonts, after other texts of its own.</summary>
    public bool IsDrawAndClearFont;

    /// <summary>
    /// Read from SysUIDelegate when the dialog is made, so a colour assigned there later does not
    /// reach it; the text's colours are read at each draw instead.
    /// </summary>
    public Color4f BaseColor = SysUIDelegate.DialogBaseColor;
    public Color4f FrameColor0 = SysUIDelegate.DialogFrameColor0;
    public Color4f FrameColor1 = SysUIDelegate.DialogFrameColor1;

    public bool UseGeFontForTitle;
    public float TitleFontHeight = 17;
    public Vector2 TitleFontSize = new(8, 8);
    public Color4f TitleFontColor = SysUIDelegate.DialogTitleFontColor;
    public Color4f TitleFontColorShadow = SysUIDelegate.DialogTitleFontColorShadow;

    /// <summary>Also the distance of the lines.</summary>
    public float TextFontHeight = 17;
    public float TextOffsetY;

    /// <summary>Begins below the title instead of standing in the middle.</summary>
    public bool AlignTop;
    public bool AlignLeft;

    /// <summary>From the window's centre.</summary>
    public float AlignLeftOffsetX;

    // A label beside the info button.
    public string? InfoText;
    public float InfoFontSize;
    public Color4f InfoFontColor;
    public Color4f InfoFontColorShadow;
    public Vector2 InfoOffsetPos;
    public Vector2 InfoButtonOffsetPos;

    public virtual void Draw()
    {
        // Quit sets both flags, so a quit dialog is still drawn, while one that has finished
        // closing is not.
        if (IsClose && !IsQuit) return;
        if (IsDrawMask) SysUIDelegate.DrawMask();
        if (IsDrawWindow)
            SysUIDelegate.DrawPolyBase(m_window_center, m_window_size.V, BaseColor, FrameColor0, FrameColor1, false);

        // The panel is drawn before the clipping begins. Draw switches the clipping off at its
        // end, so that it does not cut what is drawn next.
        ApplyWindowScissor();
        if (IsDrawBackground) SysUIDelegate.DialogDrawStage();
        if (m_disp_page.Text.Length > 0) DrawText(m_disp_page.Text);
        if (m_disp_page.Title.Length > 0) DrawTitle(m_disp_page.Title);
        DrawButtons();
        if (m_button_info != null) DrawInfoButton(m_button_info);
        if (IsDrawAndClearFont)
        {
            m_unicode_font?.DrawAndClear();
            m_font?.DrawAndClear(VcgBlendMode.kNormal);
        }
        if (m_buttons.Count > 0 && !IsIgnoreGameController && VcgGameController.GetCount() > 0)
            SysUIDelegate.DrawSelected(m_selected_button);
        VcgDraw.SetScissor(false);
    }

    /// <summary>What is drawn next stays inside the window.</summary>
    public void ApplyWindowScissor() =>
        SysUIDelegate.SetScissorAppViewRect(Rect4f.MakeFromCenter(m_window_center, m_window_size.V));

    private void DrawText(VclString text)
    {
        if (m_unicode_font is not { } font) return;
        Vector2 pos = m_window_center;
        // With AlignTop, a window 200 high starts its text at 70 - 100, which is 30 above the
        // centre. Otherwise half the text's height is taken off: 3 lines of 17 start 25.5 above
        // the centre, or 40.5 without a title.
        pos.Y += AlignTop ? kTextTop - m_window_size.Y / 2 : -TextFontHeight * text.GetLineCount() / 2;
        pos.Y += TextOffsetY;
        if (m_disp_page.Title.Length == 0) pos.Y -= kShiftWithoutTitle;

        font.SetHeight(TextFontHeight, 0);
        SetColors(font, SysUIDelegate.DialogTextColor, SysUIDelegate.DialogTextColorShadow);
        // The font comes from the owner, so its tag setting is put back after this text; height
        // and colours stay as set here.
        bool isColorTag = font.EnableColorTag;
        font.EnableColorTag = true;
        if (AlignLeft) font.CatMultiLines(pos + new Vector2(AlignLeftOffsetX, 0), text, TextFontHeight);
        else font.CatCenterMultiLines(pos, text, TextFontHeight);
        font.EnableColorTag = isColorTag;
    }

    private void DrawTitle(VclString title)
    {
        Vector2 pos = m_window_center;
        pos.Y += kTitleY - m_window_size.Y / 2;
        if (UseGeFontForTitle && m_font != null)
        {
            m_font.Size = TitleFontSize;
            CmnAppearance.DrawString(m_font, pos, title, TitleFontColor, TitleFontColorShadow);
        }
        else if (m_unicode_font != null)
        {
            m_unicode_font.SetHeight(TitleFontHeight, 0);
            SetColors(m_unicode_font, TitleFontColor, TitleFontColorShadow);
            m_unicode_font.CatCenter(pos, title);
        }
    }

    private void DrawButtons()
    {
        Vector2 bottom = m_window_center + new Vector2(0, m_window_size.Y / 2);
        for (int i = 0; i < m_buttons.Count; i++)
        {
            // Overwrites Pos at each draw, so a button is moved through SetButtonOffsetPos.
            m_buttons[i].Button.Pos = bottom + m_buttons[i].OffsetPos;
            m_buttons[i].Button.Draw();
        }
    }

    private void DrawInfoButton(SysUIButton button)
    {
        // The width is the first page's even while the second is shown, which keeps the button in
        // its column when the page turns. The height is button 0's, so DrawButtons must run first
        // and that button must exist.
        button.Pos = InfoButtonOffsetPos +
            new Vector2(m_window_center.x + m_page.Size.X / 2 - kInfoButtonInset, m_buttons[0].Button.Pos.y);
        button.Draw();
        if (InfoText == null || m_unicode_font == null) return;
        m_unicode_font.SetHeight(InfoFontSize, 0);
        CmnAppearance.DrawString(m_unicode_font, button.Pos + InfoOffsetPos, InfoText, InfoFontColor, InfoFontColorShadow);
        m_unicode_font.DrawAndClear();
    }

    private static void SetColors(GeFontUnicode font, Color4f color, Color4f shadow)
    {
        font.Color = color;
        font.IsDrawShadow = true;
        font.ColorShadow = shadow;
    }
}
