using SkiaSharp;

namespace Quorvane.Forge;

/// <summary>The cores of items: hollow squares in a thin turned square, never mistaken for a bullet, which is filled.</summary>
internal static class Items
{
    public static IEnumerable<Picture> Pictures => [Picture.Square("item_core.png", 96, c => Core(c, false)), Picture.Square("item_core_bonus.png", 96, c => Core(c, true))];

    private static void Core(SKCanvas c, bool isBonus)
    {
        c.Glow(0, 0, 47, Ink.White.Fade(0.3f));
        c.Stroke(Pen.Gon(4, 36, 76), 2.4f, Ink.White.Fade(0.55f));
        c.Stroke(Pen.Gon(4, 23, 45), 8.5f, Ink.White);
        if (isBonus) c.Stroke(Pen.Gon(4, 36, 45), 3, Ink.White);
    }
}
