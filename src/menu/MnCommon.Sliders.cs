/*
 * Draws sliders whole or in four layers, with the label and value added on top. Each drawing
 * method hands DrawDimmed a delegate for its share of the slider; DrawDimmed recolours the slider,
 * runs the delegate and puts the old look back. All of them share one object for that saved look,
 * so these calls must not nest or run on two threads at once.
 */
using Quorvane.Framework;
using Quorvane.Ui;

namespace Quorvane.Menu;

// Sliders in the menus' style: dimmed behind a dialog and while they can't be used. Windows with several sliders draw them
// layer by layer.
public static partial class MnCommon
{
    private const float kSliderLabelHeight = 16;
    private const float kSliderValueHeight = 15;
    private const float kSliderValueDistance = 15;

    /// <summary>
    /// Holds a slider's look only for the length of one DrawDimmed; what it contains between calls
    /// means nothing.
    /// </summary>
    private static readonly SysUISliderAppearance s_sliderLook = new();

    public static void DrawSliderLayer0(SysUISlider slider, bool is_background) =>
        DrawDimmed(slider, is_background, static s => s.DrawBase());

    public static void DrawSliderLayer1(SysUISlider slider, bool is_background) =>
        DrawDimmed(slider, is_background, static s => s.DrawBaseLine());

    public static void DrawSliderLayer2(SysUISlider slider, bool is_background) =>
        DrawDimmed(slider, is_background, static s => s.DrawPinBase());

    /// <summary>
    /// The texts go with the last layer, so the bars and pins of sliders whose lower layers were
    /// drawn before can't cover them.
    /// </summary>
    public static void DrawSliderLayer3(
        SysUISlider slider, ReadOnlySpan<char> label, Vector2 label_pos, ReadOnlySpan<char> value, bool is_background,
        GeFontUnicode font)
    {
        DrawDimmed(slider, is_background, static s => s.DrawPinLine());
        DrawSliderTexts(slider, label, label_pos, value, is_background, font);
    }

    public static void DrawSlider(
        SysUISlider slider, ReadOnlySpan<char> label, Vector2 label_pos, ReadOnlySpan<char> value, bool is_background,
        GeFontUnicode font)
    {
        DrawDimmed(slider, is_background, static s => s.DrawAll());
        DrawSliderTexts(slider, label, label_pos, value, is_background, font);
    }

    /// <summary>The slider keeps its own colours.</summary>
    private static void DrawDimmed(SysUISlider slider, bool isBackground, Action<SysUISlider> draw)
    {
        // Must come before the first change of colour. Without the saved look, each drawing would
        // dim what the last had dimmed already: 0.25, then 0.0625 of the brightness.
        slider.GetAppearance(s_sliderLook);
        slider.BarColorFill = Dim(slider.BarColorFill);
        slider.BarColorEmpty = Dim(slider.BarColorEmpty);
        slider.BarLineColor = Dim(slider.BarLineColor);
        slider.RulerColor = Dim(slider.RulerColor);
        slider.PinColor = Dim(slider.PinColor);
        slider.PinLineColor = Dim(slider.PinLineColor);
        draw(slider);
        slider.SetAppearance(s_sliderLook);

        // Hides the class's own Dim within this method; the factor comes from the slider's state
        // and the dialog, not from the caller.
        Color4f Dim(Color4f color) => CalcEnableEventColor(slider.EnableEvent, color, isBackground);
    }

    /// <summary>The value stands above the right end.</summary>
    private static void DrawSliderTexts(
        SysUISlider slider, ReadOnlySpan<char> label, Vector2 labelPos, ReadOnlySpan<char> value, bool isBackground,
        GeFontUnicode font)
    {
        font.SetHeight(kSliderLabelHeight, 0);
        CmnAppearance.DrawStringLeft(
            font, labelPos, label, Dim(CmnAppearance.kTermColor), Dim(CmnAppearance.kTermColorShadow));
        font.SetHeight(kSliderValueHeight, 0);
        // Pos is the slider's centre: at (160, 100) with a width of 200, the value is anchored at
        // (260, 85).
        CmnAppearance.DrawStringRight(
            font, slider.Pos + new Vector2(slider.Size.X / 2, -kSliderValueDistance), value,
            Dim(SysUIButton.CmnAppearance.FontColor), Dim(SysUIButton.CmnAppearance.FontColorShadow));

        Color4f Dim(Color4f color) => CalcEnableEventColor(slider.EnableEvent, color, isBackground);
    }
}
