/*
 * Puts labels into a font's queue in three alignments, each for two kinds of font. For a GeFont,
 * every form hands one of three stored delegates to Queue, which queues shadow and text as
 * separate passes. For a GeFontUnicode, SetColors hands both colours to the font, and one call
 * queues the text. The instance forms only fill in FontColor and FontColorShadow and pass on to
 * the static ones.
 */
using Quorvane.Framework;

namespace Quorvane.Ui;

// Aligned texts with a shadow. They are only queued: whoever owns the font sets its size before and draws it after.
public sealed partial class CmnAppearance
{
    /// <summary>
    /// Added to both x and y: a text at (10, 20) has its shadow at (10.5, 20.5).
    /// </summary>
    private const float kShadowOffset = 0.5f;

    /// <summary>
    /// The shape shared by the font's three aligning methods, so that Queue needs no case for each
    /// alignment.
    /// </summary>
    private delegate void FontCat(GeFont font, Vector2 pos, ReadOnlySpan<char> text);

    /// <summary>
    /// The static lambdas capture nothing, so drawing a label creates no new delegate.
    /// </summary>
    private static readonly FontCat s_center = static (font, pos, text) => font.CatCenter(pos, text);
    private static readonly FontCat s_right = static (font, pos, text) => font.CatRight(pos, text);
    private static readonly FontCat s_left = static (font, pos, text) => font.Cat(pos, text);

    // Centred on the position.

    public static void DrawString(GeFont font, Vector2 pos, ReadOnlySpan<char> label, Color4f color, Color4f color_shadow) =>
        Queue(s_center, font, pos, label, color, color_shadow);

    /// <summary>
    /// Reads the two colours at the time of the call; a later change of FontColor does not reach
    /// text passed on before.
    /// </summary>
    public void DrawString(GeFontUnicode font, Vector2 pos, ReadOnlySpan<char> label) =>
        DrawString(font, pos, label, FontColor, FontColorShadow);

    public static void DrawString(
        GeFontUnicode font, Vector2 pos, ReadOnlySpan<char> label, Color4f color, Color4f color_shadow)
    {
        SetColors(font, color, color_shadow);
        font.CatCenter(pos, label);
    }

    // Ending at the position.

    public static void DrawStringRight(GeFont font, Vector2 pos, ReadOnlySpan<char> label, Color4f color, Color4f color_shadow) =>
        Queue(s_right, font, pos, label, color, color_shadow);

    public void DrawStringRight(GeFontUnicode font, Vector2 pos, ReadOnlySpan<char> label) =>
        DrawStringRight(font, pos, label, FontColor, FontColorShadow);

    public static void DrawStringRight(
        GeFontUnicode font, Vector2 pos, ReadOnlySpan<char> label, Color4f color, Color4f color_shadow)
    {
        SetColors(font, color, color_shadow);
        font.CatRight(pos, label);
    }

    // Beginning at the position.

    public static void DrawStringLeft(GeFont font, Vector2 pos, ReadOnlySpan<char> label, Color4f color, Color4f color_shadow) =>
        Queue(s_left, font, pos, label, color, color_shadow);

    public void DrawStringLeft(GeFontUnicode font, Vector2 pos, ReadOnlySpan<char> label) =>
        DrawStringLeft(font, pos, label, FontColor, FontColorShadow);

    public static void DrawStringLeft(
        GeFontUnicode font, Vector2 pos, ReadOnlySpan<char> label, Color4f color, Color4f color_shadow)
    {
        SetColors(font, color, color_shadow);
        font.Cat(pos, label);
    }

    public void DrawStringLeft(GeFontUnicode font, Vector2 pos, GeFontUnicode.RawString raw_string) =>
        DrawStringLeft(font, pos, raw_string, FontColor, FontColorShadow);

    public static void DrawStringLeft(
        GeFontUnicode font, Vector2 pos, GeFontUnicode.RawString raw_string, Color4f color, Color4f color_shadow)
    {
        SetColors(font, color, color_shadow);
        font.Cat(pos, raw_string);
    }

    /// <summary>
    /// Must run before the text is queued. The settings stay on the font afterwards, and the shadow
    /// is switched on even for a shadow colour with alpha 0.
    /// </summary>
    private static void SetColors(GeFontUnicode font, Color4f color, Color4f shadow)
    {
        font.Color = color;
        font.IsDrawShadow = true;
        font.ColorShadow = shadow;
    }

    /// <summary>A font of the fixed grid has no shadow of its own, so the text is queued twice.</summary>
    private static void Queue(FontCat cat, GeFont font, Vector2 pos, ReadOnlySpan<char> label, Color4f color, Color4f shadow)
    {
        // The shadow goes first so that the text lies over it. A pass with alpha 0 is left out; if
        // both are 0, nothing is queued and the font keeps its colour.
        if (shadow.a > 0)
        {
            font.Color = shadow;
            cat(font, pos + new Vector2(kShadowOffset), label);
        }
        if (color.a > 0)
        {
            font.Color = color;
            cat(font, pos, label);
        }
    }
}
