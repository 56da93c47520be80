/*
 * Pictures lists the files of the head-up display, from the life sign and the pause button to the
 * gauges, labels and meters. Most drawings use pixels about the middle of their picture; Panel
 * instead counts from the upper left corner of a play-field 320 wide and 568 high, and its entry
 * moves the origin there and doubles the scale. Words is shared with the other menu classes for
 * centred text. The two methods named Cells are unrelated: one fills the panel, the other covers a
 * charge bar.
 */
using SkiaSharp;

namespace Quorvane.Forge;

/// <summary>The pictures of the head-up display.</summary>
internal static class Hud
{
    /// <summary>
    /// Both are heights in play-field units; in the picture of 640 by 1136 they become 961 and 248
    /// pixels.
    /// </summary>
    private const float kPanelTop = 480.5f, kDuskBottom = 124;

    private static readonly SKColor s_panelTop = new(10, 8, 14, 150), s_panelBottom = new(10, 8, 14, 225), s_duskTop = new(6, 5, 12, 150);

    public static IEnumerable<Picture> Pictures =>
    [
        new("hud_ply.png", 36, 40, Life),
        Picture.Square("hud_pause.png", 128, Pause),
        Picture.Square("hud_bomb_gauge_fill.png", 46, c => c.Fill(Pen.Gon(6, 21), Ink.White)),
        Picture.Square("hud_bomb_gauge_frame.png", 46, c => c.Stroke(Pen.Gon(6, 21), 2.5f, Ink.White)),
        new("hud_frame_bottom.png", 640, 1136, c => c.At(-320, -568, 2, () => Panel(c))),
        Words("hud_game_over.png", 600, 60, "GAME OVER", 66, 20),
        new("hud_warning.png", 300, 90, Warning),
        new("hud_sp_bar.png", 16, 224, Cells),
        Picture.Square("hud_sp_bar_head.png", 16, c => { c.Glow(0, 0, 8, Ink.White); c.Disc(0, 0, 2.4f, Ink.White); }),
        // The names stand beside the bars, so the letters keep to the edge that points away from them.
        .. new[] { ("decoy", "DECOY"), ("time", "TIME"), ("barrier", "BARRIER"), ("hlaser", "H.LASER"), ("blade", "BLADE"), ("hyper", "SPARK") }
            .Select(label => new Picture($"hud_sp_label_{label.Item1}.png", 200, 40, c => c.Write(label.Item2, 0, -6, 30, Ink.White, SKTextAlign.Center))),
        Picture.Square("hud_sp_lv_meter_base.png", 128, c => { c.Ring(0, 0, 55, 5, Ink.White.Fade(0.5f), SKBlendMode.SrcOver, 3); c.Ring(0, 0, 55, 1.5f, Ink.White.Fade(0.8f)); }),
        new("hud_sp_lv_meter_bar.png", 64, 16, c => c.Shade(-32, -8, 64, 16, [Ink.White, Ink.White, Ink.White.Fade(0.6f)])),
        Picture.Square("hud_sp_lv_meter_pin.png", 8, c => c.Disc(0, 0, 3, Ink.White)),
    ];

    /// <summary>A word in the middle of its picture, its letters set wide.</summary>
    public static Picture Words(string name, int width, int height, string text, float line, float gap = 0) => new(name, width, height, c =>
    {
        // The word is centred by its visible ink, not by its advance, so room beside or above the
        // letters doesn't push it off the middle.
        using var word = Lettering.Word(text, line, gap);
        c.Fill(word.Moved(-word.TightBounds.MidX, -word.TightBounds.MidY), Ink.White);
    });

    /// <summary>The panel of scores under the play and the dusk behind the figures above it, in units of the play-field.</summary>
    public static void Panel(SKCanvas c)
    {
        c.Shade(0, 0, 320, kDuskBottom, [s_duskTop, s_duskTop.Fade(0.6f), s_duskTop.Fade(0)], [0, 0.6f, 1]);
        // The upper edge dips by 4.5 between 118 and 202, even about the middle at 160. The lower
        // edge lies at 569, one unit outside the picture, so that it can't show.
        var frame = Pen.Poly(0, kPanelTop, 118, kPanelTop, 122.5f, kPanelTop + 4.5f, 197.5f, kPanelTop + 4.5f, 202, kPanelTop, 320, kPanelTop, 320, 569, 0, 569);
        using (var shade = SKShader.CreateLinearGradient(new(0, kPanelTop), new(0, 568), [s_panelTop, s_panelBottom], SKShaderTileMode.Clamp)) c.Fill(frame, shade);
        // Only the upper edge gets a line. It repeats the points of the frame above, so a change
        // to the dip must be made in both.
        c.Stroke(Pen.Way(0, kPanelTop, 118, kPanelTop, 122.5f, kPanelTop + 4.5f, 197.5f, kPanelTop + 4.5f, 202, kPanelTop, 320, kPanelTop), 0.7f, Ink.Amber.Fade(0.8f));
        c.Line(160, 493, 160, 541, 0.5f, Ink.Amber.Fade(0.4f));
        foreach (int side in new[] { -1, 1 })
        {
            c.Line(160 + side * 6, 545, 160 + side * 140, 545, 0.5f, Ink.Amber.Fade(0.4f), Ink.Amber.Fade(0.08f));
            // Three slanted marks on each side, 4 units apart, growing fainter outwards: 0.5,
            // 0.36, 0.22. The side mirrors place and slant.
            for (int i = 0; i < 3; i++) c.Fill(Pen.Poly(160 + side * (44 + i * 4), 482.5f, 160 + side * (46.5f + i * 4), 482.5f, 160 + side * (45 + i * 4), 485, 160 + side * (42.5f + i * 4), 485), Ink.Amber.Fade(0.5f - i * 0.14f));
            Cells(c, 160 + side * 80, side);
        }
    }

    /// <summary>Faint cells, so that the panel doesn't look empty before there are missions to show.</summary>
    private static void Cells(SKCanvas c, float x, int side)
    {
        // The steps make a honeycomb of hexagons with radius 7.5: about 7.5 times the root of 3
        // across, and 1.5 times 7.5 down. They are drawn at 0.86 of that radius, which leaves gaps
        // between them.
        const float kRadius = 7.5f, kStepX = 13, kStepY = 11.25f;
        for (int row = 0; row < 4; row++)
            for (int column = -5; column <= 5; column++)
            {
                // Multiplying by the side gives column 3 on the right the same arguments as column
                // -3 on the left, so the even rows mirror each other. Adding 20 keeps the first
                // argument above zero.
                float light = Tiles.Noise(column * side + 20, row + 3);
                float at = x + (column + (row % 2 == 0 ? 0 : 0.5f)) * kStepX;
                // The limit of 68 keeps column 5 in even rows (65 from the middle) and drops it in
                // odd ones, where the half step brings it to 71.5.
                if (light > 0.45f && MathF.Abs(at - x) < 68) c.Stroke(Pen.Gon(6, kRadius * 0.86f, 0, at, 500 + row * kStepY), 0.5f, Ink.White.Fade(0.11f * light));
            }
    }

    private static void Life(SKCanvas c) => c.At(0, 0.5f, 2.75f, () =>
    {
        var ship = Pen.Poly(0, -7, 2, -1, 6, 4.5f, 2, 4, 0, 6.5f, -2, 4, -6, 4.5f, -2, -1);
        // The dark line goes under the white, so only its outer half remains, as a rim.
        c.Stroke(ship, 1, Ink.Black.Fade(0.6f));
        c.Fill(ship, Ink.White);
    });

    private static void Pause(SKCanvas c)
    {
        c.Ring(0, 0, 48, 3.6f, Ink.White.Fade(0.85f));
        c.Box(-16, -20, 10.4f, 40, Ink.White);
        c.Box(5.6f, -20, 10.4f, 40, Ink.White);
    }

    private static void Warning(SKCanvas c)
    {
        using var letters = Lettering.Word("WARNING", 52, 5);
        using var word = letters.Moved(-letters.TightBounds.MidX, -letters.TightBounds.MidY);
        // The shine must come before the fill, or it would soften the letters.
        c.Stroke(word, 5, Ink.White.Fade(0.35f), SKBlendMode.SrcOver, 4);
        c.Fill(word, Ink.White);
        foreach (int side in new[] { -1, 1 })
        {
            c.Line(-146, side * 36, 146, side * 36, 1.5f, Ink.White.Fade(0.7f));
            // Nine slanted marks, 16 pixels apart and centred on 40, just outside each line at 36.
            for (int i = -4; i <= 4; i++) c.Fill(Pen.Poly(i * 16 - 6, side * 40 - 2, i * 16 + 2, side * 40 - 2, i * 16 + 6, side * 40 + 2, i * 16 - 2, side * 40 + 2), Ink.White.Fade(0.6f));
        }
    }

    /// <summary>The dark joints and thin rim that lie over a special weapon's charge; both ends slant.</summary>
    private static void Cells(SKCanvas c)
    {
        // 22 joints, 10 pixels apart. Each drops 8 pixels from left to right, the same slant as
        // the ends of the rim below.
        for (int y = -110; y <= 100; y += 10) c.Line(-4, y, 4, y + 8, 1, Ink.Black.Fade(0.55f));
        c.Stroke(Pen.Poly(-5, -111, 5, -103, 5, 111, -5, 103), 2, Ink.Black.Fade(0.75f));
    }
}
