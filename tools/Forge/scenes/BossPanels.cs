/*
 * Draws each boss in its own colours and turns the finished panel grey. Panel opens a layer with a
 * colour filter, paints the background and then the figure into it; the filter takes effect when
 * Restore puts the layer down. A figure therefore need not care about colour, but must leave the
 * canvas's saved states balanced. All positions count from the middle of the panel.
 */
using SkiaSharp;

namespace Quorvane.Forge;

/// <summary>The bosses of the chapters as large grey figures on a dark panel, for the game to tint.</summary>
internal static class BossPanels
{
    private const int kWidth = 512, kHeight = 848;
    private const float kGrid = 53;

    /// <summary>
    /// Red, green and blue get the same weighted sum, hence grey; alpha is kept. The weights add up
    /// to 1.42, so a middle grey of 0.5 rises to 0.71, and bright colours end as white.
    /// </summary>
    private static readonly float[] s_grey = [0.5f, 0.5f, 0.42f, 0, 0, 0.5f, 0.5f, 0.42f, 0, 0, 0.5f, 0.5f, 0.42f, 0, 0, 0, 0, 0, 1, 0];

    public static IEnumerable<Picture> Pictures =>
    [
        Panel("boss01", c => c.At(0, 0, 2.05f, () => Boss1.Draw(c))),
        Panel("boss02", c => c.At(0, 30, 0.62f, () => Boss2.Draw(c), 180)),
        Panel("boss03", Twins),
        Panel("boss04", c => c.At(0, -40, 0.64f, () => Boss4.Draw(c), 180)),
        Panel("boss05", Last),
        Panel("unknown", c => { c.Ring(0, 0, 150, 2, Ink.White.Fade(0.5f)); c.Stroke(Pen.Gon(6, 190), 3, Ink.White.Fade(0.5f)); c.Write("?", 0, 0, 260, Ink.White, SKTextAlign.Center); }),
    ];

    private static Picture Panel(string name, Action<SKCanvas> figure) => new($"mn_stage_select_{name}.png", kWidth, kHeight, c =>
    {
        using var filter = SKColorFilter.CreateColorMatrix(s_grey);
        using var p = new SKPaint { ColorFilter = filter };
        c.SaveLayer(p);
        c.Shade(-kWidth / 2f, -kHeight / 2f, kWidth, kHeight, [Ink.Grey(44), Ink.Grey(16)]);
        c.Glow(0, 0, 420, Ink.White.Fade(0.16f));
        // Lines start half a cell from the middle and are mirrored, so the figure stands in the
        // centre of a cell: 26.5, 79.5 and so on to 238.5.
        for (float x = kGrid / 2; x < kWidth / 2f; x += kGrid) foreach (int side in new[] { -1, 1 }) c.Line(side * x, -kHeight / 2f, side * x, kHeight / 2f, 1, Ink.White.Fade(0.07f));
        for (float y = kGrid / 2; y < kHeight / 2f; y += kGrid) foreach (int side in new[] { -1, 1 }) c.Line(-kWidth / 2f, side * y, kWidth / 2f, side * y, 1, Ink.White.Fade(0.07f));
        figure(c);
        c.Restore();
    });

    /// <summary>Two cores that share a ring of balls.</summary>
    private static void Twins(SKCanvas c)
    {
        foreach (int side in new[] { -1, 1 }) c.At(0, side * 170, 1.5f, () => Boss1.Draw(c, 4), side * 22.5f);
        c.Line(0, -170, 0, 170, 9, Ink.Air.Fade(0.35f), Ink.Air.Fade(0.35f), SKBlendMode.Plus);
        c.Line(0, -170, 0, 170, 2, Ink.White.Fade(0.8f));
    }

    /// <summary>The last heart in rings of balls that stand on a great star.</summary>
    private static void Last(SKCanvas c)
    {
        c.Stroke(Pen.Star(12, 235, 168), 2, Ink.White.Fade(0.6f));
        for (int i = 0; i < 12; i++)
        {
            // Angle 0 points up. Even balls stand at 200, odd ones at 132: ball 1 at 30 degrees
            // lies at (66, -114).
            float a = i * MathF.Tau / 12, r = i % 2 == 0 ? 200 : 132, x = r * MathF.Sin(a), y = -r * MathF.Cos(a);
            c.Line(0, 0, x, y, 1.6f, Ink.White.Fade(0.7f));
            Boss1.Ball.Draw(c, x, y, 0, i % 2 == 0 ? 1.5f : 1);
        }
        Boss5.Core.Draw(c, 0, 0, 0, 2);
    }
}
