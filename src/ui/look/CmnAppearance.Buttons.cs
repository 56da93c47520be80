/*
 * Builds the standard buttons and changes their look as they are selected. Each ButtonFor method
 * starts from MakeButton, directly or through a sibling, and then sets sizes and colours from the
 * palette; cancel is built on OK and the dialog button on cancel, so a change to OK reaches all
 * three. The two Update methods write the look for the present state and can be called again at
 * any time. DrawButtonWithGlow draws the button itself and then two pulsing copies of its frame.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Menu;

namespace Quorvane.Ui;

// The standard buttons. Who asks for one owns it, places it, and updates and draws it.
public sealed partial class CmnAppearance
{
    private const float kChoiceScale = 0.45f;
    private const float kChoiceScaleSelectedY = 0.48f;
    private const float kUsualGlow = 0.25f;
    /// <summary>
    /// One pulse takes 90 frames, which is 1.5 seconds at 60 frames a second.
    /// </summary>
    private const int kGlowFrames = 90;

    public static SysUIButton ButtonForBack(bool colored)
    {
        // The picture says it all, so there is neither a label nor a font.
        SysUIButton button = MakeButton("", null, "ui_button_back", "base", 0.42f);
        button.Pos = kMnBackButtonPos;
        button.Size = new Vector2(66, 44);
        button.FontSize = new Vector2(0, 18);
        button.BaseColorTop = colored ? kDecisionButtonBaseColor : kMnBackButtonColor;
        button.BaseColorPushing = kButtonBaseColorPushing;
        button.LineColor = colored ? kDecisionButtonLineColor : kMnBackButtonLineColor;
        return button;
    }

    public static SysUIButton ButtonForOK(GeFontUnicode? font)
    {
        SysUIButton button = MakeButton(CmnLocalization.GetStringMenu("Cmn_OK"), font, "ui_button_reset", "base", 0.5f);
        button.Size = new Vector2(68, 24);
        // The area that reacts is 10 wider and 6 higher on each side than the 68 by 24 button,
        // which is small for a finger.
        button.HitSize = new Vector2(88, 36);
        button.FontSize = new Vector2(0, 16);
        button.FontColor = kDecisionButtonFontColor;
        button.FontColorShadow = kDecisionButtonFontColorShadow;
        button.BaseColorTop = button.BaseColorBtm = kDecisionButtonBaseColor;
        button.BaseColorPushing = kButtonBaseColorPushing;
        button.LineColor = kDecisionButtonLineColor;
        return button;
    }

    public static SysUIButton ButtonForCancel(GeFontUnicode? font)
    {
        // Sizes, hit area, pictures and the pushing colour stay those of OK, so that the two match
        // side by side; only label and colours are replaced below.
        SysUIButton button = ButtonForOK(font);
        button.SetLabel(CmnLocalization.GetStringMenu("Cmn_Cancel"));
        button.FontColor = SysUIButton.CmnAppearance.FontColor;
        button.FontColorShadow = SysUIButton.CmnAppearance.FontColorShadow;
        button.BaseColorTop = button.BaseColorBtm = Color4f.WhiteA0;
        button.LineColor = kFontColor;
        return button;
    }

    /// <summary>The only button of a message: nothing to decide, so it looks like the way out.</summary>
    public static SysUIButton ButtonForDialog(GeFontUnicode? font)
    {
        // Cancel has already replaced the OK label, so it has to be set once more; the colours
        // stay those of cancel.
        SysUIButton button = ButtonForCancel(font);
        button.SetLabel(CmnLocalization.GetStringMenu("Cmn_OK"));
        return button;
    }

    public static SysUIButton ButtonForReset(GeFontUnicode? font)
    {
        SysUIButton button = MakeButton(CmnLocalization.GetStringMenu("Cmn_Reset"), font, "ui_button_reset", "base", 0.5f);
        button.Size = new Vector2(90, 32);
        button.FontSize = new Vector2(0, 16);
        button.FontColor = kTermColor;
        button.FontColorShadow = kTermColorShadow;
        button.BaseColorTop = new Color4f(0f, 0.85f);
        button.LineColor = kDecisionButtonBaseColor;
        return button;
    }

    public static SysUIButton ButtonForOn(GeFontUnicode? font) => MakeChoiceButton("ON", font);

    public static SysUIButton ButtonForOff(GeFontUnicode? font) => MakeChoiceButton("OFF", font);

    public static SysUIButton ButtonForInfo()
    {
        SysUIButton button = MakeButton("", null, "ui_button_info", "base_on", 0.17f);
        button.Size = new Vector2(28, 28);
        button.LineColor = kFontColor;
        return button;
    }

    /// <summary>Of the large buttons that lead somewhere, the one under the cursor is filled.</summary>
    public static void UpdateMenuButtonAppearance(SysUIButton button, bool selected)
    {
        // This is the shared default look held by SysUIButton, not this class, which merely has
        // the same name.
        SysUIButtonAppearance common = SysUIButton.CmnAppearance;
        button.BaseColorTop = selected ? kDecisionButtonBaseColor : common.BaseColorTop;
        button.FontColor = selected ? kDecisionButtonFontColor : common.FontColor;
        button.FontColorShadow = selected ? kDecisionButtonFontColorShadow : common.FontColorShadow;
        button.LineColor = selected ? kDecisionButtonLineColor : kTermColor;
    }

    /// <summary>Shows which one of several choices holds. Where it can be touched stays the same.</summary>
    public static void UpdateOnOffButtonAppearance(SysUIButton button, bool selected, bool is_background = false)
    {
        // Both branches set the same properties, so nothing of the selected look stays behind when
        // the choice moves on. HitSize is left alone: it stays at the 58 by 36 of MakeChoiceButton
        // while the drawn size changes between 48 by 20 and 60 by 26.
        Color4f line;
        if (selected)
        {
            button.Size = kSizeSelected;
            button.FontSize = kFontSizeSelected;
            button.TextureBaseScale = new Vector2(kChoiceScale, kChoiceScaleSelectedY);
            button.FontColor = kDecisionButtonFontColor;
            button.FontColorShadow = kDecisionButtonFontColorShadow;
            button.BaseColorTop = kDecisionButtonBaseColor;
            line = kDecisionButtonLineColor;
        }
        else
        {
            button.Size = kSize;
            button.FontSize = kFontSize;
            button.TextureBaseScale = new Vector2(kChoiceScale);
            button.FontColor = MnCommon.CalcBackgroundColor(is_background, new Color4f(0.5f));
            button.FontColorShadow = Color4f.BlackA0;
            button.BaseColorTop = SysUIButton.CmnAppearance.BaseColorTop;
            line = new Color4f(0.25f);
        }
        // Must follow the branches, which write the plain colour afresh on each call; otherwise
        // the background colour would be calculated again from its own result.
        button.BaseColorTop = MnCommon.CalcBackgroundColor(is_background, button.BaseColorTop);
        button.BaseColorBtm = button.BaseColorTop;
        button.LineColor = MnCommon.CalcBackgroundColor(is_background, line);
        // The frame has to follow the scale of the base, or it would no longer fit around it.
        button.TextureFrameScale = button.TextureBaseScale;
    }

    /// <summary>Two copies of the frame pulse around the button: one shrinks onto it while the other grows away.</summary>
    public static void DrawButtonWithGlow(SysUIButton? button, float scale = kUsualGlow)
    {
        if (button == null) return;
        button.Draw();
        // GetImage gives null for a picture that the atlas lacks; the button is then drawn without
        // a glow.
        if (button.TextureFrame is not { } frame || frame.Texture.Index == 0) return;
        VcgDraw.Program = VcgShaderProgram.kTexture0;
        VcgDraw.Blend = VcgBlendMode.kAdd;
        VcgDraw.Texture = frame.Texture.Index;
        VcgDraw.ForceAppend = false;
        // Falls from 1 at frame 0 to 1/90 at frame 89 and then jumps back. The jump can't be seen:
        // the shrinking copy vanishes at its brightest, just where the growing copy starts equally
        // bright.
        float away = 1 - ApMain.Instance.GetUptimeFrame() % kGlowFrames / (float)kGlowFrames;
        DrawGlow(button, frame, away, scale);
        DrawGlow(button, frame, 1 - away, scale);
    }

    /// <summary>
    /// Draws one copy; away is 0 on the button and 1 at the farthest. Relies on the program, blend
    /// mode and texture that DrawButtonWithGlow has set.
    /// </summary>
    private static void DrawGlow(SysUIButton button, VcgSubImage frame, float away, float scale)
    {
        const float kBrightest = 0.25f;
        float wide = frame.SourceSize.X / frame.SourceSize.Y;
        // The height grows by the aspect ratio as well, so that the margin is equal on all sides
        // before the frame scale. A 100 by 50 picture at away 1 and scale 0.25 becomes 125 by 75.
        Vector2 size = new Vector2(away * scale + 1, away * scale * wide + 1) * button.TextureFrameScale;
        Color4f color = button.LineColor;
        // Fades out with the distance: a quarter of the line's alpha on the button, an eighth
        // halfway, nothing at the far end.
        frame.DrawAs(button.Pos, size, 0, new Color4f(color, kBrightest * (1 - away) * color.a));
    }

    private static SysUIButton MakeChoiceButton(string label, GeFontUnicode? font)
    {
        // Starts with the sizes and scale of a choice that isn't selected;
        // UpdateOnOffButtonAppearance sets the rest of the look once the state is known.
        SysUIButton button = MakeButton(label, font, "ui_button_switch", "base", kChoiceScale);
        button.Size = kSize;
        button.HitSize = new Vector2(58, 36);
        button.FontSize = kFontSize;
        button.BaseColorTop = button.BaseColorBtm = Color4f.WhiteA0;
        button.BaseColorPushing = kButtonBaseColorPushing;
        button.LineColor = Color4f.White;
        button.LeftLine = button.RightLine = button.TopLine = button.BottomLine = false;
        return button;
    }

    private static SysUIButton MakeButton(string label, GeFontUnicode? font, string picture, string body, float scale)
    {
        var button = new SysUIButton(label, font);
        // The names are put together: "ui_button_info" with "base_on" gives
        // ui_button_info_base_on.png, and its frame is ui_button_info_frame.png. Base and pushed
        // state share one picture, so the pushing colour has to show the press.
        button.TextureBase = button.TextureBasePushing = GetImage($"{picture}_{body}.png");
        button.TextureFrame = GetImage($"{picture}_frame.png");
        button.TextureBaseScale = button.TextureFrameScale = new Vector2(scale);
        return button;
    }
}
