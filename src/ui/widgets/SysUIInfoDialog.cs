/*
 * Shows a notice that opens itself in its constructor and keeps the state of its check box in
 * IsDontShowAgain. The base class is told to ignore the controller, so Update handles the keys
 * here: decide, cancel and pause push button 0, and the info key pushes the box. Draw adds the
 * label, the pulse and the box over what the base class drew.
 */
using Quorvane.Framework;

namespace Quorvane.Ui;

/// <summary>A notice with a check box against seeing it again, which pulses until it is ticked.</summary>
public class SysUIInfoDialog : SysUIDialog
{
    private const float kLineHeight = 18;
    private const float kNarrower = 30; // than other dialogs, in height
    /// <summary>
    /// Tested against the count of updates: the pulse shows for 32 of them and is gone for the next
    /// 32.
    /// </summary>
    private const uint kPulseBit = 1 << 5;
    private const float kPulseScale = 1.75f;
    private const float kLabelHeight = 16;

    private static readonly Vector2 s_okOffset = new(0, -40);
    private static readonly Vector2 s_checkInset = new(16, -16); // the pulse stays inside the window
    private static readonly Vector2 s_labelOffset = new(15, 0);
    private static readonly Color4f s_markColor = new(1, 0.14f, 0.322f);

    private readonly SysUIToggleButton m_button_check;
    private readonly GeFontUnicode m_unicode_font;
    private uint m_count;

    public SysUIInfoDialog(GeFontUnicode font, string text, bool is_dont_show_again)
        : base(font, SysUIDelegate.InfoDialogCenter)
    {
        m_unicode_font = font;
        IsDontShowAgain = is_dont_show_again;
        IsIgnoreGameController = true;
        Vector2 size = SysUIDelegate.InfoDialogSize;
        // Three lines add 2 * 18 - 30 = 6 to the height; a single line takes 30 off.
        size.Y += kLineHeight * (text.GetLineCount() - 1) - kNarrower;
        // Comes before Open, which hands the window's size to the opening action.
        SetPageSpec(size, "", text);
        SetButtonOffsetPos(0, s_okOffset);
        m_button_check = MakeCheckBox();
        m_button_check.IsOn = is_dont_show_again;
        Open(is_se: true);
    }

    public bool IsDontShowAgain { get; set; }

    protected SysUIToggleButton CheckBox => m_button_check;

    public override bool Update(float elapsed)
    {
        // Counts ahead of the early returns, so the pulse keeps its rhythm while the window opens.
        m_count++;
        if (!base.Update(elapsed)) return false;
        if (SysUIDelegate.IsKeyDecide() || SysUIDelegate.IsKeyCancel() || SysUIDelegate.IsKeyPause())
        {
            SysUIDelegate.ExecSelected(GetButton(0));
            return false;
        }
        if (SysUIDelegate.IsKeyInfo())
        {
            SysUIDelegate.ExecSelected(m_button_check);
            return false;
        }
        m_button_check.Update(elapsed);
        return true;
    }

    public override void Draw()
    {
        base.Draw();
        if (IsClose && !IsQuit) return;
        // Needed again, because base.Draw ends by switching the clipping off.
        ApplyWindowScissor();
        // In a window of 300 by 200 this is 134 left of the centre and 84 below it. The height is
        // the current one, so the box moves with the lower edge during the animation.
        m_button_check.Pos = GetCenter() + new Vector2(-GetSize().X, GetWindowSize().Y) / 2 + s_checkInset;
        m_unicode_font.SetHeight(kLabelHeight, 0);
        SysUIDelegate.DrawStringLeft(
            m_unicode_font, m_button_check.Pos + s_labelOffset, SysUIDelegate.GetLocalizedString("InfoDialog_DontShowAgain"));
        // Unless IsDrawAndClearFont is set, this also draws the text that the base class left in
        // the same font.
        m_unicode_font.DrawAndClear();
        if ((m_count & kPulseBit) == 0) DrawPulse();
        m_button_check.Draw();
        VcgDraw.SetScissor(false);
    }

    private SysUIToggleButton MakeCheckBox()
    {
        var box = new SysUIToggleButton("")
        {
            FontSize = new Vector2(0, 20),
            HitSize = new Vector2(60, 60),
            TextureBase = SysUIDelegate.CheckBoxSubImage,
            TextureBasePushing = SysUIDelegate.CheckBoxSubImage,
            TextureFrame = null,
            BaseColorTop = Color4f.White,
            BaseColorBtm = Color4f.WhiteA0,
            LineColor = Color4f.White,
            TextureBaseScale = new Vector2(0.5f),
            TextureFrameScale = new Vector2(0.5f),
        };
        box.SetOnAppearance(box);
        box.OnAppearance.TextureFrame = SysUIDelegate.CheckMarkSubImage;
        box.OnAppearance.LineColor = s_markColor;
        box.SetEventPush(_ =>
        {
            SysUIDelegate.PlayOnSE();
            IsDontShowAgain = box.IsOn;
        });
        return box;
    }

    private void DrawPulse()
    {
        if (m_button_check.IsOn) return;
        Color4f color = m_button_check.BaseColorTop;
        // The pulse is the box itself, drawn larger in the mark's colour before Draw puts the
        // normal one over it, so scale and colour must be put back afterwards.
        m_button_check.TextureBaseScale *= kPulseScale;
        m_button_check.BaseColorTop = s_markColor;
        m_button_check.Draw();
        m_button_check.TextureBaseScale /= kPulseScale;
        m_button_check.BaseColorTop = color;
    }
}
