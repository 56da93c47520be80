/*
 * Paints wallpapers, a warning belt, the beams of the bomb and its shield. Game and Menu pair each
 * name and size with the method that draws it. What goes through Tiles.Tile counts from the upper
 * left corner and has to join its own copy without a seam, so Grid, Hexagons and Streaks draw
 * again, one picture size away, what may cross an edge. Beam and ShieldRing count from the middle
 * instead and need no copies.
 */
using SkiaSharp;

namespace Quorvane.Forge;

/// <summary>Pictures with a file of their own: backdrops that repeat, and light that is drawn whole.</summary>
internal static class Backdrops
{
    private const int kWidth = 640, kHeight = 1136;

    private static readonly SKColor s_line = new(110, 220, 240);

    public static IEnumerable<Picture> Game =>
    [
        Tiles.Tile("hud_wallpaper00", kWidth, kHeight, Hexagons),
        Tiles.Tile("hud_wallpaper01", kWidth, kHeight, Streaks),
        Tiles.Tile("hud_warning_belt", 704, 96, Caution),
        new("bomb_laser", 256, 512, c => Beam(c, false)),
        new("bomb_laser_hyper", 256, 512, c => Beam(c, true)),
        Picture.Square("bomb_shield", 256, ShieldRing),
    ];

    public static IEnumerable<Picture> Menu =>
    [
        Tiles.Tile("mn_background", kWidth, kHeight, Grid),
        Tiles.Tile("mn_dummy_game_screen", kWidth, kHeight, c => c.At(0, 0, 2, () => PlayScene.Draw(c))),
    ];

    /// <summary>A calm grid of light over a deep gradient that returns to its first colour.</summary>
    private static void Grid(SKCanvas c)
    {
        SKColor dark = new(10, 26, 40), violet = new(38, 30, 74);
        const float kColumns = 12, kRows = 20;
        c.Shade(0, 0, kWidth, kHeight, [violet, dark, violet]);
        // Each glow is repeated one height above and below, or it would be cut off where the
        // picture meets its copy. The one at 110 with a reach of 400 goes up to -290; its twin at
        // 1246 brings that part in at the bottom, from 846 on.
        for (int k = -1; k <= 1; k++)
        {
            c.Glow(60, k * kHeight + 620, 460, new SKColor(0, 170, 210, 80));
            c.Glow(600, k * kHeight + 110, 400, new SKColor(230, 50, 60, 62));
            c.Glow(560, k * kHeight + 860, 320, new SKColor(90, 60, 220, 60));
        }
        // The first and the last line lie right on the edges, half of each inside. Two copies side
        // by side make them whole.
        for (int i = 0; i <= kColumns; i++) c.Line(i * kWidth / kColumns, 0, i * kWidth / kColumns, kHeight, 1, s_line.Fade(0.14f));
        for (int i = 0; i <= kRows; i++) c.Line(0, i * kHeight / kRows, kWidth, i * kHeight / kRows, 1, s_line.Fade(0.14f));
        for (int i = 0; i < 22; i++)
        {
            float x = MathF.Floor(Tiles.Noise(i, 1) * kColumns) * kWidth / kColumns, y = MathF.Floor(Tiles.Noise(i, 2) * kRows) * kHeight / kRows;
            // One copy below is enough. While the noise stays under 1, y is at most 19 * 56.8 =
            // 1079, so only lights in row 0 cross an edge, the upper one.
            for (int k = 0; k <= 1; k++)
            {
                c.Glow(x, y + k * kHeight, 14, s_line.Fade(0.5f));
                c.Disc(x, y + k * kHeight, 1.8f, Ink.White.Fade(0.8f));
            }
        }
    }

    private static void Hexagons(SKCanvas c)
    {
        const int kColumns = 16, kRows = 38;
        // Without the casts 1136 / 38 would be 29, and the 38 rows would end 34 pixels too early.
        float stepX = kWidth / (float)kColumns, stepY = kHeight / (float)kRows, r = stepX / MathF.Sqrt(3);
        c.Box(0, 0, kWidth, kHeight, Ink.Grey(20));
        for (int row = -1; row <= kRows; row++)
            for (int column = -1; column <= kColumns; column++)
            {
                // Cells beyond an edge take the seed of the cell they continue: column -1 that of
                // 15, column 16 that of 0. So both halves of a cut hexagon get the same tone. The
                // shift follows seedY, which needs an even kRows; with 37 rows, 36 and 37 would
                // both be unshifted.
                int seedX = (column + kColumns) % kColumns, seedY = (row + kRows) % kRows;
                float x = (column + (seedY % 2 == 0 ? 0 : 0.5f)) * stepX, y = row * stepY, tone = Tiles.Noise(seedX, seedY);
                // Squaring keeps most cells dark: a tone of 0.5 gives 26 + 11 = 37, only a tone
                // near 1 comes close to 72.
                c.Fill(Pen.Gon(6, r * 0.9f, 0, x, y), Ink.Grey(26 + (int)(46 * tone * tone)));
                c.Stroke(Pen.Gon(6, r * 0.9f, 0, x, y), 1, Ink.Grey(96, 150));
                if (tone > 0.93f) c.Stroke(Pen.Gon(6, r * 0.5f, 0, x, y), 1.4f, Ink.Grey(200, 200));
            }
    }

    private static void Streaks(SKCanvas c)
    {
        c.Box(0, 0, kWidth, kHeight, Ink.Black);
        for (int i = 0; i < 46; i++)
        {
            float x = Tiles.Noise(i, 11) * kWidth, y = Tiles.Noise(i, 12) * kHeight, length = 200 + 500 * Tiles.Noise(i, 13), width = 2 + 22 * Tiles.Noise(i, 14) * Tiles.Noise(i, 15);
            // A streak hangs down from y, so it leaves through the bottom and needs a copy above;
            // sideways it may leave on either side. One that starts at 1000 and is 500 long ends
            // at 1500, and its copy covers -136 to 364.
            for (int v = -1; v <= 0; v++)
                for (int u = -1; u <= 1; u++)
                    c.At(x + u * kWidth, y + v * kHeight, 1, () => c.Fill(Pen.Oval(width, length / 2, 0, length / 2), Ink.White.Fade(0.1f + 0.2f * Tiles.Noise(i, 16)), SKBlendMode.Plus, 1 + width / 3));
        }
    }

    /// <summary>
    /// A belt that warns, and below it one of stripes alone. The rows where they meet stay black, since they bleed into
    /// each other.
    /// </summary>
    private static void Caution(SKCanvas c)
    {
        const int kWords = 2, kBars = 10, kStripes = 32;
        const float kPart = 704f / kWords, kStripe = 704f / kStripes;
        c.Box(0, 0, 704, 96, Ink.Black);
        for (int part = 0; part < kWords; part++)
        {
            float left = part * kPart;
            for (int i = 0; i < kBars; i++)
            {
                float x = left + 150 + i * 20;
                c.Fill(Pen.Poly(x + 16, 14, x + 26, 14, x + 10, 52, x, 52), Ink.White.Fade(0.85f));
            }
            c.Write("CAUTION", left + 8, 33, 38, Ink.White, scaleX: 0.82f);
        }
        // The upper belt takes rows 5 to 62, the stripes 71 to 89. Shapes that are moved must
        // leave the rows between them black, and those from 89 round to 5.
        foreach (float y in new[] { 5f, 60f }) c.Box(0, y, 704, 2, Ink.White.Fade(0.8f));
        for (int i = -1; i < kStripes; i++)
        {
            // 32 stripes of 22 pixels fill 704 exactly, so their rhythm goes on over the sides.
            float x = i * kStripe;
            c.Fill(Pen.Poly(x + 8, 71, x + 19, 71, x + 11, 89, x, 89), Ink.White.Fade(0.85f));
        }
    }

    /// <summary>A beam of the bomb, added; between pixel 50 and 206. Its edges are bright, and what it burns can be seen within.</summary>
    private static void Beam(SKCanvas c, bool hasEdges)
    {
        const float kHalf = 78, kCore = 31, kThread = 5;
        SKColor glow = new(70, 190, 255);
        // The stops run across the beam. Those at 0.31 and 0.69 lie about 30 from the middle, so
        // the glow is strongest beneath the outer threads at 31; both ends fade to nothing.
        c.Shade(-kHalf, -256, kHalf * 2, 512, [glow.Fade(0), glow.Fade(0.12f), glow.Fade(0.5f), glow.Fade(0.22f), glow.Fade(0.22f), glow.Fade(0.5f), glow.Fade(0.12f), glow.Fade(0)], [0, 0.2f, 0.31f, 0.42f, 0.58f, 0.69f, 0.8f, 1], true);
        foreach (int side in new[] { -1, 0, 1 })
            c.Shade(side * kCore - kThread, -256, kThread * 2, 512, [Ink.White.Fade(0), Ink.White.Fade(side == 0 ? 0.35f : 0.8f), Ink.White.Fade(0)], null, true);
        if (!hasEdges) return;
        foreach (int side in new[] { -1, 1 })
            c.Shade(side * 56 - 10, -256, 20, 512, [Ink.White.Fade(0), new SKColor(255, 120, 200), Ink.White, new SKColor(255, 120, 200), Ink.White.Fade(0)], [0, 0.3f, 0.5f, 0.7f, 1], true);
    }

    private static void ShieldRing(SKCanvas c)
    {
        const float kRadius = 118;
        c.Save();
        c.ClipPath(Pen.Oval(kRadius, kRadius), SKClipOperation.Intersect, true);
        for (int row = -8; row <= 8; row++)
            for (int column = -8; column <= 8; column++)
            {
                // The opacity grows with the cube of the distance: 0.06 in the middle, 0.11
                // halfway, 0.46 at the rim. So the centre stays clear.
                float x = (column + (row % 2 == 0 ? 0 : 0.5f)) * 26, y = row * 22.5f, far = MathF.Min(1, MathF.Sqrt(x * x + y * y) / kRadius);
                c.Stroke(Pen.Gon(6, 13.6f, 0, x, y), 1.3f, Ink.White.Fade(0.06f + 0.4f * far * far * far));
            }
        // The clip has to end here, for the rim glows out to 126, beyond the clipped 118. Its
        // brightest stop, 0.94 * 126, falls on the ring.
        c.Restore();
        using var rim = SKShader.CreateRadialGradient(new(0, 0), 126, [Ink.White.Fade(0), Ink.White.Fade(0), Ink.White.Fade(0.4f), Ink.White.Fade(0.5f), Ink.White.Fade(0)], [0, 0.55f, 0.9f, 0.94f, 1], SKShaderTileMode.Clamp);
        c.Fill(Pen.Oval(126, 126), rim);
        c.Ring(0, 0, kRadius, 2.6f, Ink.White);
    }
}
