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

    public void Save(string folder) => PictureFile.Save(Path.Combine(folder, Name + ".png"), Width, Height, c => DrawAt(c, 0, 0));
}
