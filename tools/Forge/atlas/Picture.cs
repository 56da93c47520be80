using SkiaSharp;

namespace Quorvane.Forge;

/// <summary>One picture of an atlas: its name, its size in pixels, and how it is drawn with the origin in its middle.</summary>
internal sealed record Picture(string Name, int Width, int Height, Action<SKCanvas> Draw)
{
    public static Picture Square(string name, int size, Action<SKCanvas> draw) => new(name, size, size, draw);

    public void DrawAt(SKCanvas c, float left, float top)
    {
        c.Save();
        c.ClipRect(new SKRect(left, top, left + Width, top + Height));
        c.Translate(left + Width / 2f, top + Height / 2f);
        Draw(c);
        c.Restore();
    }

    /// <summary>The part around the middle outside which nothing can be seen, with room for a filter.</summary>
    public SKSizeI MeasureInk()
    {
        const int faintest = 4, filter = 2;
        using SKBitmap bitmap = PictureFile.Draw(Width, Height, c => DrawAt(c, 0, 0));
        int width = 0, height = 0;
        for (int y = 0; y < Height; y++)
            for (int x = 0; x < Width; x++)
            {
                if (bitmap.GetPixel(x, y).Alpha <= faintest) continue;
                width = Math.Max(width, Math.Abs(2 * x + 1 - Width) + 1);
                height = Math.Max(height, Math.Abs(2 * y + 1 - Height) + 1);
            }
        return new SKSizeI(Math.Min(width + 2 * filter, Width), Math.Min(height + 2 * filter, Height));
    }

    public void Save(string folder) => PictureFile.Save(Path.Combine(folder, Name + ".png"), Width, Height, c => DrawAt(c, 0, 0));
}
