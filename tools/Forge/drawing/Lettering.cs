using SkiaSharp;

namespace Quorvane.Forge;

/// <summary>The two typefaces of the game, and lines of text drawn with them.</summary>
internal static class Lettering
{
    public static readonly SKTypeface Latin = Load("Jura-Bold.otf");
    public static readonly SKTypeface Unicode = Load("Mplus1-Medium.otf");

    /// <summary>From the middle of the capitals down to the baseline, in font sizes.</summary>
    public const float kHalfCapital = 0.355f;

    private const float kLatinInCell = 1.02f, kUnicodeInCell = 0.8f;

    public static SKFont Font(SKTypeface face, float size, float scaleX = 1) =>
        new(face, size, scaleX) { Subpixel = true, Edging = SKFontEdging.Antialias, Hinting = SKFontHinting.None };

    /// <summary>The font that fills a line of the given height as the game's own fonts do.</summary>
    public static SKFont FontOfLine(SKTypeface face, float line, float scaleX = 1) => Font(face, line * (face == Unicode ? kUnicodeInCell : kLatinInCell), scaleX);

    /// <summary>A line of text; y is the middle of the capitals.</summary>
    public static float Write(this SKCanvas c, string text, float x, float y, float line, SKColor color, SKTextAlign align = SKTextAlign.Left,
        SKTypeface? face = null, float scaleX = 1, float shadow = 0)
    {
        using var font = FontOfLine(face ?? Latin, line, scaleX);
        float baseline = y + font.Size * kHalfCapital;
        using var p = new SKPaint { IsAntialias = true, Color = SKColors.Black.Fade(color.Alpha / 255f) };
        if (shadow > 0) c.DrawText(text, x + shadow, baseline + shadow, align, font, p);
        p.Color = color;
        c.DrawText(text, x, baseline, align, font, p);
        return font.MeasureText(text);
    }

    /// <summary>The outline of a word, its left edge and the middle of its capitals at the origin, with wider gaps between the letters.</summary>
    public static SKPath Word(string text, float line, float gap = 0, SKTypeface? face = null)
    {
        using var font = FontOfLine(face ?? Latin, line);
        var word = new SKPath();
        float x = 0;
        foreach (char letter in text)
        {
            using var shape = font.GetTextPath(letter.ToString(), new SKPoint(x, font.Size * kHalfCapital));
            word.AddPath(shape);
            x += font.MeasureText(letter.ToString()) + gap;
        }
        return word;
    }

    private static SKTypeface Load(string file) => SKTypeface.FromFile(Path.Combine(AppContext.BaseDirectory, "fonts", file))
        ?? throw new FileNotFoundException("A typeface is missing beside the tool.", file);
}
