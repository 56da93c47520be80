using SkiaSharp;

namespace Quorvane.Forge;

/// <summary>
/// A font whose letters all stand in the middle of equal cells. The advance of a letter is its own width,
/// for texts that are set proportionally.
/// </summary>
internal sealed class GridFont(string name, int cellWidth, int cellHeight, float size, float scaleX)
{
    private const int kColumns = 16, kGap = 4, kSideRoom = 2;

    private readonly List<(char Letter, char Shape, Action<SKCanvas, SKPath> Draw)> m_letters = [];

    /// <summary>Adds letters; each is drawn as the shape at the same place of the second text.</summary>
    public GridFont Add(string letters, string shapes, Action<SKCanvas, SKPath> draw)
    {
        m_letters.AddRange(letters.Zip(shapes, (letter, shape) => (letter, shape, draw)));
        return this;
    }

    public void Save(string folder)
    {
        int rows = (m_letters.Count + kColumns - 1) / kColumns;
        int width = kColumns * (cellWidth + kGap), height = rows * (cellHeight + kGap);
        var glyphs = new List<Glyph>();
        PictureFile.Save(Path.Combine(folder, name + ".png"), width, height, c =>
        {
            for (int i = 0; i < m_letters.Count; i++)
            {
                int x = i % kColumns * (cellWidth + kGap) + kGap / 2, y = i / kColumns * (cellHeight + kGap) + kGap / 2;
                var (path, advance) = Shape(m_letters[i].Shape);
                c.At(x + cellWidth / 2f, y + cellHeight / 2f, 1, () => m_letters[i].Draw(c, path));
                glyphs.Add(new Glyph(m_letters[i].Letter, x, y, cellWidth, cellHeight, 0, 0, (int)MathF.Round(advance)));
            }
        });
        BitmapFontFile.Save(Path.Combine(folder, name + ".fnt"), "Jura Bold", cellHeight, (int)(cellHeight / 2f + size * Lettering.kHalfCapital), width, height, glyphs);
    }

    /// <summary>The letter's outline with its advance box in the middle; wide letters are narrowed until they fit their cell.</summary>
    private (SKPath Path, float Advance) Shape(char letter)
    {
        using var font = Lettering.Font(Lettering.Latin, size, scaleX);
        string text = letter.ToString();
        float advance = font.MeasureText(text), narrow = Math.Min(1, (cellWidth - kSideRoom) / advance);
        using var path = font.GetTextPath(text, new SKPoint(-advance / 2, size * Lettering.kHalfCapital));
        return (Shorten(path).Changed(SKMatrix.CreateScale(narrow, 1)), advance * narrow);
    }

    /// <summary>Presses what hangs below the baseline into the cell.</summary>
    private SKPath Shorten(SKPath letter)
    {
        float baseline = size * Lettering.kHalfCapital, room = cellHeight / 2f - 1 - baseline, tail = letter.TightBounds.Bottom - baseline;
        if (tail <= room) return letter;
        using var above = Pen.Poly(-cellWidth, -cellHeight, cellWidth, -cellHeight, cellWidth, baseline, -cellWidth, baseline);
        using var below = letter.Op(above, SKPathOp.Difference);
        return letter.Op(above, SKPathOp.Intersect).Op(below.Changed(SKMatrix.CreateScale(1, room / tail, 0, baseline)), SKPathOp.Union);
    }
}
