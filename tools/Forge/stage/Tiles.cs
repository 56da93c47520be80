using SkiaSharp;

namespace Quorvane.Forge;

/// <summary>Surfaces of the stages, in greys for the game to tint; most repeat without a seam in both directions.</summary>
internal static class Tiles
{
    private const int kMosaic = 512, kCell = 32;

    public static IEnumerable<Picture> Stage =>
    [
        Tile("cloud_loop", 512, 512, Cloud),
        Tile("dummy_loop", 64, 64, c => c.Box(0, 0, 64, 64, Ink.White)),
        Tile("warning_loop", 320, 568, Warning),
        Tile("rect_mosaic_loop", kMosaic, kMosaic, c => Mosaic(c, false)),
        Tile("noise_loop", 256, 256, Grain),
        Tile("rect_mosaic_mono_loop", kMosaic, kMosaic, c => Mosaic(c, true)),
        Tile("hex_ring", 512, 128, RingPlates),
    ];

    public static IEnumerable<Picture> Cubes => [Tile("kCube0", 256, 256, c => Metal(c, false)), Tile("kCube1", 256, 256, c => Metal(c, true))];

    /// <summary>A picture whose origin is its top left corner.</summary>
    public static Picture Tile(string name, int width, int height, Action<SKCanvas> draw) =>
        new(name, width, height, c => c.At(-width / 2f, -height / 2f, 1, () => draw(c)));

    /// <summary>An even number between 0 and 1 for a place, always the same.</summary>
    public static float Noise(int a, int b)
    {
        uint h = unchecked((uint)(a * 374761393 + b * 668265263));
        h = unchecked((h ^ h >> 13) * 1274126177);
        return ((h ^ h >> 16) & 0xffff) / 65535f;
    }

    private static void Cloud(SKCanvas c)
    {
        using var noise = SKShader.CreatePerlinNoiseFractalNoise(1 / 128f, 1 / 170f, 5, 7, new SKPointI(512, 512));
        // The noise lies round a half: spread it, and let its strength be the alpha of white.
        float[] spread = [0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 2.6f, 0, 0, 0, -0.85f];
        using var filter = SKColorFilter.CreateColorMatrix(spread);
        using var p = new SKPaint { Shader = noise, ColorFilter = filter };
        c.DrawRect(0, 0, 512, 512, p);
    }

    private static void Warning(SKCanvas c)
    {
        const int kBars = 4;
        float step = 568f / kBars;
        for (int i = -4; i <= kBars; i++)
        {
            float y = i * step;
            c.Fill(Pen.Poly(0, y + step * 2, 320, y, 320, y + step * 0.42f, 0, y + step * 2.42f), Ink.White.Fade(0.8f));
            c.Line(0, y + step * 2.5f, 320, y + step * 0.5f, 1.5f, Ink.White.Fade(0.5f));
        }
    }

    private static void Grain(SKCanvas c)
    {
        for (int y = 0; y < 256; y++)
            for (int x = 0; x < 256; x++)
                c.Box(x, y, 1, 1, Ink.Grey(110 + (int)(145 * Noise(x, y))));
    }

    /// <summary>Plates of one, two and four cells with a lit upper left edge and thin dark joints.</summary>
    private static void Mosaic(SKCanvas c, bool isMono)
    {
        int cells = kMosaic / kCell;
        for (int y = 0; y < cells; y += 2)
            for (int x = 0; x < cells; x += 2)
            {
                float kind = Noise(x + 31, y);
                if (kind < 0.3f) Plate(c, x, y, 2, 2, isMono);
                else if (kind < 0.5f) { Plate(c, x, y, 2, 1, isMono); Plate(c, x, y + 1, 2, 1, isMono); }
                else if (kind < 0.65f) { Plate(c, x, y, 1, 2, isMono); Plate(c, x + 1, y, 1, 2, isMono); }
                else for (int i = 0; i < 4; i++) Plate(c, x + i % 2, y + i / 2, 1, 1, isMono);
            }
    }

    private static void Plate(SKCanvas c, int column, int row, int width, int height, bool isMono)
    {
        float tone = Noise(column, row + 7), x = column * kCell, y = row * kCell, w = width * kCell, h = height * kCell;
        int grey = isMono ? tone > 0.62f ? 235 : 12 : 60 + (int)(130 * tone);
        c.Box(x, y, w, h, Ink.Grey(isMono ? 0 : 26));
        c.Shade(x + 1, y + 1, w - 2, h - 2, [Ink.Grey(Math.Min(255, grey + 14)), Ink.Grey(Math.Max(0, grey - 12))]);
        if (isMono) return;
        c.Box(x + 1, y + 1, w - 2, 1.2f, Ink.White.Fade(0.5f));
        c.Box(x + 1, y + 1, 1.2f, h - 2, Ink.White.Fade(0.35f));
        if (tone > 0.86f) c.Box(x + 7, y + 8, 9, 2.5f, Ink.White.Fade(0.9f));
    }

    /// <summary>The plates of half a ring's side, from the foot of its inner wall over the top to that of the outer one.</summary>
    private static void RingPlates(SKCanvas c)
    {
        const int kPlates = 8;
        const float kWidth = 512f / kPlates, kTop = 128 * 0.4f, kTopEnd = 128 * 0.6f;
        c.Shade(0, 0, 512, 128, [Ink.Grey(70), Ink.Grey(105), Ink.Grey(120), Ink.Grey(105), Ink.Grey(70)]);
        for (int i = 0; i < kPlates; i++)
        {
            float x = i * kWidth;
            if (Noise(i, 12) > 0.5f) c.Box(x, kTop, kWidth, kTopEnd - kTop, Ink.White.Fade(0.07f));
            c.Box(x, 0, 1.5f, 128, Ink.Black.Fade(0.45f));
            c.Box(x + 1.5f, 0, 1, 128, Ink.White.Fade(0.12f));
        }
        foreach (float y in new[] { kTop, kTopEnd }) c.Box(0, y - 1.5f, 512, 3, Ink.White.Fade(0.75f));
    }

    /// <summary>
    /// One face of a cube: a calm plate whose edges are no more than joints, since neighbours of one height read as one large
    /// roof. The other kind is darker, so that roofs can be told apart.
    /// </summary>
    private static void Metal(SKCanvas c, bool isDark)
    {
        const int kJoint = 3;
        int light = isDark ? 78 : 150, shadow = isDark ? 61 : 120;
        c.Shade(0, 0, 256, 256, [Ink.Grey(light), Ink.Grey(shadow)]);
        c.Shade(0, 0, 256, kJoint, [Ink.White.Fade(0.34f), Ink.White.Fade(0.08f)], null, true);
        c.Shade(0, 0, kJoint, 256, [Ink.White.Fade(0.34f), Ink.White.Fade(0.08f)]);
        c.Box(0, 256 - kJoint, 256, kJoint, Ink.Black.Fade(0.22f));
        c.Box(256 - kJoint, 0, kJoint, 256, Ink.Black.Fade(0.22f));
    }
}
