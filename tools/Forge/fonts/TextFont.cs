/*
 * Save gathers the letters to support, packs their boxes row by row on a page 2048 pixels wide,
 * then draws that page twice and writes one font description for it. The letters come from fixed
 * ranges, a list of symbols, and whatever the localization files and the C# sources contain. Each
 * draws the outlines again from the glyph list, so the plain page and the shadow page share their
 * places and size. Shape gives the outline for both measuring and drawing.
 */
using SkiaSharp;

namespace Quorvane.Forge;

/// <summary>The font for texts of both languages: a page of letters, and a second page of the same letters widened and blurred for their shadow.</summary>
internal static class TextFont
{
    private const string kName = "unicode";
    /// <summary>
    /// kRoom is the margin around the ink on each side. The shadow needs it: the shift of 1.4 and
    /// half the growth of 2.2 take 2.5 of the 4 pixels, and the blur needs some of the rest.
    /// </summary>
    private const int kLineHeight = 48, kPageWidth = 2048, kRoom = 4;
    private const float kShadowShift = 1.4f, kShadowGrowth = 2.2f, kShadowBlur = 0.9f;
    private const string kSymbols = "、。・ー「」『』〜～…※→←↑↓★☆■□●○◆◇▲△▼▽▶▷◀◁×÷±♪’‘“”−―　";

    private static readonly string s_latin = Letters(' ', '~'), s_kana = Letters('ぁ', 'ゖ') + Letters('ァ', 'ヺ'), s_wide = Letters('！', '～');

    public static void Save(string folder, string assets)
    {
        using var font = Lettering.FontOfLine(Lettering.Unicode, kLineHeight);
        float baseline = kLineHeight / 2f + font.Size * Lettering.kHalfCapital;
        // Letters which the typeface lacks are dropped, except the two stars, which Shape draws
        // itself.
        string letters = new([.. (s_latin + s_kana + s_wide + kSymbols + LettersInUse(assets)).Where(l => l >= ' ').Distinct().Order().Where(l => IsStar(l) || font.ContainsGlyph(l))]);

        var glyphs = new List<Glyph>();
        int x = 0, y = 0, rowHeight = 0;
        foreach (char letter in letters)
        {
            int advance = (int)MathF.Round(IsStar(letter) ? font.Size : font.MeasureText(letter.ToString()));
            using var shape = Shape(font, letter, default);
            var ink = shape.TightBounds;
            // The outline is measured from the baseline, so adding the baseline makes the box
            // count from the top of the line. Rounding outwards keeps the whole margin.
            var box = SKRectI.Ceiling(new SKRect(ink.Left - kRoom, ink.Top + baseline - kRoom, ink.Right + kRoom, ink.Bottom + baseline + kRoom), true);
            // A letter without ink, such as the space, gets no place on the page but keeps its
            // advance; Each skips it by its width of 0.
            if (ink.IsEmpty) box = default;
            // Starts a new row below the highest box of the last one. The right side is read
            // before anything is assigned, so the old row height still counts.
            if (x + box.Width > kPageWidth) (x, y, rowHeight) = (0, y + rowHeight, 0);
            glyphs.Add(new Glyph(letter, x, y, box.Width, box.Height, box.Left, box.Top, advance));
            x += box.Width;
            rowHeight = Math.Max(rowHeight, box.Height);
        }

        int pageHeight = y + rowHeight;
        PictureFile.Save(Path.Combine(folder, kName + ".png"), kPageWidth, pageHeight, c => Each(font, baseline, glyphs, letter => c.Fill(letter, Ink.White)));
        PictureFile.Save(Path.Combine(folder, kName + "_shadow.png"), kPageWidth, pageHeight, c => Each(font, baseline, glyphs, letter =>
        {
            var shifted = letter.Moved(kShadowShift, kShadowShift);
            c.Fill(shifted, Ink.White);
            c.Stroke(shifted, kShadowGrowth, Ink.White.Fade(0.7f), SKBlendMode.SrcOver, kShadowBlur);
        }));
        BitmapFontFile.Save(Path.Combine(folder, kName + ".fnt"), "M PLUS 1 Medium", kLineHeight, (int)baseline, kPageWidth, pageHeight, glyphs);
    }

    /// <summary>What the texts of all languages and the code itself can show.</summary>
    private static string LettersInUse(string assets)
    {
        // The sources are looked for in "src" beside the assets folder. A path with a separator at
        // its end would yield the assets folder itself as the parent.
        string source = Path.Combine(Path.GetDirectoryName(assets)!, "src");
        var files = Directory.EnumerateFiles(Path.Combine(assets, "Localization"), "*", SearchOption.AllDirectories)
            .Concat(Directory.EnumerateFiles(source, "*.cs", SearchOption.AllDirectories));
        return new([.. files.SelectMany(File.ReadAllText).Where(letter => letter > '~' && !char.IsControl(letter)).Distinct()]);
    }

    private static void Each(SKFont font, float baseline, List<Glyph> glyphs, Action<SKPath> draw)
    {
        foreach (var g in glyphs.Where(g => g.Width > 0))
        {
            // Undoes the offsets of the box. With ink from 2.3, the box begins at -2; placed at X
            // = 100, the origin is 102 and the ink starts at 104.3.
            using var path = Shape(font, (char)g.Letter, new SKPoint(g.X - g.OffsetX, g.Y - g.OffsetY + baseline));
            draw(path);
        }
    }

    /// <summary>Which the typeface lacks.</summary>
    private static bool IsStar(char letter) => letter is '★' or '☆';

    private static SKPath Shape(SKFont font, char letter, SKPoint origin)
    {
        const float radius = 0.46f, line = 0.3f;
        if (!IsStar(letter)) return font.GetTextPath(letter.ToString(), origin);
        var star = Pen.Star(5, radius * font.Size, radius * 0.42f * font.Size);
        if (letter == '☆')
        {
            using var hole = Pen.Star(5, radius * (1 - line) * font.Size, radius * 0.42f * (1 - line) * font.Size);
            star.AddPath(hole);
            // With the even-odd rule the inner star, 0.7 times as large, becomes a hole instead of
            // more filled area.
            star.FillType = SKPathFillType.EvenOdd;
        }
        // The star stands half a font size to the right of the origin, which is the middle of the
        // advance that Save gives it.
        star.Transform(SKMatrix.CreateTranslation(origin.X + font.Size / 2, origin.Y - font.Size * Lettering.kHalfCapital));
        return star;
    }

    private static string Letters(char first, char last) => new([.. Enumerable.Range(first, last - first + 1).Select(i => (char)i)]);
}
