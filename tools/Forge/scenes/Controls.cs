/*
 * Draws the small pictures that show which key, button or mouse movement to use. Pictures combines
 * a device prefix with a control name and passes both to Draw, which adds the rest of the file
 * name and doubles the scale. Key, Arrows, Pad, Mouse and Target draw a device around the middle,
 * and Arrow adds a direction where one is needed. The lit part shares one colour throughout.
 */
using SkiaSharp;

namespace Quorvane.Forge;

/// <summary>Keys, pad and mouse, each with the one control lit that the player should use. Named after device and control.</summary>
internal static class Controls
{
    /// <summary>
    /// At this scale a drawing has 80 by 60 units, so it must stay within 40 of the middle sideways
    /// and 30 up and down.
    /// </summary>
    private const float kPixels = 2;
    private const int kWidth = 160, kHeight = 120;

    private static readonly SKColor s_lit = Ink.Bomb, s_line = Ink.Letter;
    private static readonly SKColor s_body = new(13, 10, 20, 215);

    private static readonly (string Button, string Key)[] s_keys =
        [("kA", "Z"), ("kB", "A"), ("kX", "SHIFT"), ("kY", "S"), ("kL1", "C"), ("kR1", "X"), ("kL2", "Q"), ("kR2", "E")];

    /// <summary>
    /// Places are in units from the middle of the pad. A y above -17, the upper edge of the body,
    /// also makes a button a round one on its face; the others become shoulder bars. The names must
    /// match those that Pad is asked to light, or nothing lights up.
    /// </summary>
    private static readonly (string Button, float X, float Y)[] s_padButtons =
        [("kA", 21, 8), ("kB", 29, 0), ("kX", 13, 0), ("kY", 21, -8), ("kL1", -21, -20), ("kR1", 21, -20), ("kL2", -21, -26), ("kR2", 21, -26)];

    public static IEnumerable<Picture> Pictures =>
    [
        .. s_keys.Select(key => Draw($"Key_{key.Button}", c => Key(c, 0, 0, key.Key, true))),
        Draw("Key_kMove", Arrows),
        .. s_padButtons.Select(button => Draw($"Pad_{button.Button}", c => Pad(c, button.Button))),
        Draw("Pad_kMove", c => Pad(c, "kMove")),
        Draw("Mouse_kMove", c => { Mouse(c, -1); Arrow(c, 26, 0, 0); Arrow(c, -26, 0, 180); }),
        Draw("Mouse_kShot", c => Mouse(c, -1)),
        Draw("Mouse_kBomb", c => Mouse(c, 1)),
        Draw("Mouse_kBomb_Button", c => Target(c, x => x.Write("BOMB", 0, 0, 9, Ink.Letter, SKTextAlign.Center))),
        Draw("Mouse_kSwitch", c => Target(c, x => x.At(0, 0, 9, () => Signs.Switch(x, Ink.Letter)))),
        Draw("Mouse_kSwitch_Tap", c => { Mouse(c, -1); c.Write("x2", 27, 0, 15, s_lit, SKTextAlign.Center); }),
        Draw("Mouse_kSpecial", c => { Mouse(c, 1); Arrow(c, 27, 0, -90); }),
        Draw("Mouse_kSpecial_Button", c => Target(c, x => x.Write("SP", 0, 0, 13, Ink.Letter, SKTextAlign.Center))),
        Draw("Mouse_kSpecial_Bomb", c => { Target(c, x => x.Write("BOMB", 0, 0, 9, Ink.Letter, SKTextAlign.Center)); Arrow(c, 31, 0, -90); }),
    ];

    private static Picture Draw(string name, Action<SKCanvas> draw) =>
        new($"tutorial_{name}.png", kWidth, kHeight, c => c.At(0, 0, kPixels, () => draw(c)));

    private static void Key(SKCanvas c, float x, float y, string letters, bool isLit)
    {
        // This is half the width. Words such as SHIFT get a wider key and smaller letters.
        float w = letters.Length > 1 ? 27 : 14;
        c.Fill(Pen.Poly(x - w, y - 16, x + w, y - 16, x + w, y + 12, x + w - 4, y + 16, x - w, y + 16), isLit ? s_lit.Fade(0.55f) : s_body);
        c.Stroke(Pen.Poly(x - w, y - 16, x + w, y - 16, x + w, y + 12, x + w - 4, y + 16, x - w, y + 16), 1.2f, s_line);
        c.Stroke(Pen.Poly(x - w + 3, y - 13, x + w - 3, y - 13, x + w - 3, y + 9, x - w + 3, y + 9), 0.5f, s_line.Fade(0.6f));
        // The letters sit at y - 2, the middle of the inner frame, which runs from -13 to 9.
        c.Write(letters, x, y - 2, letters.Length > 1 ? 13 : 19, s_line, SKTextAlign.Center);
    }

    private static void Arrows(SKCanvas c)
    {
        // The arrowhead is drawn pointing right and then turned. As y grows downward, -90 points
        // up and 90 down.
        foreach (var (x, y, turn) in new[] { (0f, -11f, -90f), (-22, 11, 180), (0, 11, 90), (22, 11, 0) })
        {
            c.Fill(Pen.Poly(x - 10, y - 10, x + 10, y - 10, x + 10, y + 7, x + 7, y + 10, x - 10, y + 10), s_lit.Fade(0.55f));
            c.Stroke(Pen.Poly(x - 10, y - 10, x + 10, y - 10, x + 10, y + 7, x + 7, y + 10, x - 10, y + 10), 1.1f, s_line);
            c.At(x, y, 1, () => c.Fill(Pen.Poly(5, 0, -3, -5, -3, 5), s_line), turn);
        }
    }

    private static void Pad(SKCanvas c, string lit)
    {
        SKPath body = Pen.Poly(-30, -17, -12, -17, -9, -12, 9, -12, 12, -17, 30, -17, 37, -6, 38, 18, 31, 24, 25, 22, 15, 13, -15, 13, -25, 22, -31, 24, -38, 18, -37, -6);
        foreach (var (button, x, y) in s_padButtons)
        {
            // Shoulder bars come first, so that the outline of the body lies over them. A bar at
            // -20 ends at -17.6, just above the body.
            if (y > -17) continue;
            SKPath bar = Pen.Poly(x - 9, y + 2.4f, x - 7, y - 2.2f, x + 7, y - 2.2f, x + 9, y + 2.4f);
            c.Fill(bar, button == lit ? s_lit : s_body);
            c.Stroke(bar, 0.8f, s_line);
        }
        c.Fill(body, s_body);
        c.Stroke(body, 1.1f, s_line);
        foreach (var (button, x, y) in s_padButtons)
        {
            if (y <= -17) continue;
            if (button == lit) c.Disc(x, y, 4.4f, s_lit);
            c.Ring(x, y, button == lit ? 4.4f : 3.2f, 0.8f, s_line);
        }
        // No entry of the button table is called kMove, so for it both loops leave their buttons
        // dark and only the stick is lit.
        bool isStick = lit == "kMove";
        if (isStick) c.Disc(-21, 0, 7.5f, s_lit);
        c.Ring(-21, 0, 7.5f, 0.9f, s_line);
        c.Ring(-21, 0, 4, 0.7f, s_line);
    }

    private static void Mouse(SKCanvas c, float side)
    {
        SKPath body = Pen.Poly(-8, -22, 8, -22, 15, -14, 15, 14, 8, 22, -8, 22, -15, 14, -15, -14);
        c.Fill(body, s_body);
        // The side is -1 for the left button and 1 for the right one, and mirrors the shape. It
        // starts one unit off the middle to leave room for the dividing line, and the outlines
        // come later to cover its edges.
        c.Fill(Pen.Poly(side, -21, side * 7.6f, -21, side * 14, -13.6f, side * 14, -4, side, -4), s_lit);
        c.Stroke(body, 1.2f, s_line);
        c.Line(-15, -3, 15, -3, 0.8f, s_line);
        c.Line(0, -22, 0, -3, 0.8f, s_line);
    }

    /// <summary>A button on the screen, with the pointer on it.</summary>
    private static void Target(SKCanvas c, Action<SKCanvas> sign)
    {
        c.Disc(0, 0, 19, s_lit.Fade(0.45f));
        c.Ring(0, 0, 19, 1.2f, s_line);
        sign(c);
        // The pointer comes after the sign and so lies over it. Its tip at (10, 8) is about 13
        // from the middle, well within the button's 19.
        SKPath pointer = Pen.Poly(10, 8, 10, 26, 14.5f, 21.5f, 18, 28, 21, 26.5f, 17.5f, 20, 23, 20);
        c.Fill(pointer, Ink.White);
        c.Stroke(pointer, 0.8f, Ink.Black);
    }

    private static void Arrow(SKCanvas c, float x, float y, float turn) => c.At(x, y, 1, () =>
    {
        // Centred on its place, it reaches 9 back and 8 ahead. At 26 beside the mouse its tail
        // begins at 17, clear of the body that ends at 15.
        c.Line(-9, 0, 7, 0, 2, s_lit.Fade(0.2f), s_lit);
        c.Stroke(Pen.Way(1, -6, 8, 0, 1, 6), 2, s_lit);
    }, turn);
}
