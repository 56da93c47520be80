/*
 * Each method draws one sign in the ink it is given, with y growing downwards. The caller sets
 * place and size through At: a scale of 40 makes a sign of about 80 pixels. The signs keep no
 * state and can be drawn in any order, but Crossed works on what is already there and needs a
 * layer around it. Signs with turned copies call At again inside their own square.
 */
using SkiaSharp;

namespace Quorvane.Forge;

/// <summary>The small signs on buttons and beside texts, drawn about the origin in a square of 2 by 2.</summary>
internal static class Signs
{
    /// <summary>
    /// Line widths are in the same units as the shapes and grow with them: at a scale of 40, kPen
    /// gives 6.4 pixels and kThin 3.6.
    /// </summary>
    private const float kPen = 0.16f, kThin = 0.09f;

    public static void ArrowUp(SKCanvas c, SKColor ink)
    {
        c.Stroke(Pen.Way(-0.7f, -0.05f, 0, -0.75f, 0.7f, -0.05f), kPen, ink);
        // The same angle as above, 0.55 lower.
        c.Stroke(Pen.Way(-0.7f, 0.5f, 0, -0.2f, 0.7f, 0.5f), kPen, ink);
        c.Line(-0.7f, 0.82f, 0.7f, 0.82f, kThin, ink);
    }

    public static void Sliders(SKCanvas c, SKColor ink)
    {
        foreach (var (y, knob) in new[] { (-0.55f, 0.3f), (0f, -0.35f), (0.55f, 0.1f) })
        {
            c.Line(-0.8f, y, 0.8f, y, kThin, ink);
            // The knob is drawn after its line and hides it. Its place has to stay within 0.59 of
            // the middle, so that it doesn't pass the line's end at 0.8.
            c.Fill(Pen.Gon(6, 0.21f, 0, knob, y), ink);
        }
    }

    public static void Dots(SKCanvas c, SKColor ink)
    {
        for (int i = -1; i <= 1; i++) c.Fill(Pen.Gon(6, 0.2f, 0, i * 0.58f, 0), ink);
    }

    public static void Podium(SKCanvas c, SKColor ink)
    {
        c.Stroke(Pen.Poly(-0.28f, -0.6f, 0.28f, -0.6f, 0.28f, 0.7f, -0.28f, 0.7f), kPen, ink);
        // One way draws both lower steps. It starts at the left side of the middle column, runs
        // under it and ends at its right side, with the left step higher than the right.
        c.Stroke(Pen.Way(-0.28f, -0.05f, -0.82f, -0.05f, -0.82f, 0.7f, 0.82f, 0.7f, 0.82f, 0.2f, 0.28f, 0.2f), kPen, ink);
    }

    public static void Gift(SKCanvas c, SKColor ink)
    {
        c.Stroke(Pen.Poly(-0.72f, -0.22f, 0.72f, -0.22f, 0.72f, 0.1f, -0.72f, 0.1f), kPen * 0.8f, ink);
        c.Stroke(Pen.Way(-0.6f, 0.1f, -0.6f, 0.78f, 0.6f, 0.78f, 0.6f, 0.1f), kPen * 0.8f, ink);
        c.Line(0, -0.22f, 0, 0.78f, kPen * 0.8f, ink);
        // The way passes the knot at (0, -0.24) three times, which closes the two loops of the
        // bow.
        c.Stroke(Pen.Way(0, -0.24f, -0.48f, -0.42f, -0.4f, -0.76f, 0, -0.24f, 0.4f, -0.76f, 0.48f, -0.42f, 0, -0.24f), kThin, ink);
    }

    public static void Share(SKCanvas c, SKColor ink)
    {
        // The box stays open between -0.25 and 0.25 at the top, where the arrow's shaft goes
        // through.
        c.Stroke(Pen.Way(-0.25f, -0.2f, -0.62f, -0.2f, -0.62f, 0.78f, 0.62f, 0.78f, 0.62f, -0.2f, 0.25f, -0.2f), kPen * 0.8f, ink);
        c.Line(0, 0.4f, 0, -0.8f, kPen * 0.8f, ink);
        c.Stroke(Pen.Way(-0.34f, -0.48f, 0, -0.84f, 0.34f, -0.48f), kPen * 0.8f, ink);
    }

    public static void Retry(SKCanvas c, SKColor ink)
    {
        c.Stroke(Pen.Bow(0.62f, 40, 330), kPen, ink);
        // The head stands in the gap that the arc leaves between 330 and 40 degrees. Its base is
        // centred on y = -0.62, the height of the ring's top, so it must move if the radius
        // changes.
        c.Fill(Pen.Poly(0.02f, -0.98f, 0.02f, -0.26f, 0.52f, -0.62f), ink);
    }

    public static void Star(SKCanvas c, SKColor ink) => c.Fill(Pen.Star(5, 0.85f, 0.38f), ink);

    public static void Play(SKCanvas c, SKColor ink) => c.Fill(Pen.Poly(-0.45f, -0.68f, 0.72f, 0, -0.45f, 0.68f), ink);

    public static void Switch(SKCanvas c, SKColor ink)
    {
        // The second arrow is the first one turned by 180 degrees, so one points right above and
        // one left below.
        for (int i = 0; i < 2; i++)
            c.At(0, 0, 1, () =>
            {
                c.Stroke(Pen.Way(-0.62f, 0.1f, -0.62f, -0.34f, 0.4f, -0.34f), kPen, ink);
                c.Fill(Pen.Poly(0.3f, -0.66f, 0.78f, -0.34f, 0.3f, -0.02f), ink);
            }, i * 180);
    }

    public static void Burst(SKCanvas c, SKColor ink)
    {
        c.Fill(Pen.Gon(6, 0.34f), ink);
        // The rays start at 0.5, clear of the core, which ends at 0.34.
        for (int i = 0; i < 6; i++) c.At(0, 0, 1, () => c.Fill(Pen.Poly(-0.1f, -0.5f, 0.1f, -0.5f, 0, -0.88f), ink), i * 60);
    }

    public static void Padlock(SKCanvas c, SKColor ink)
    {
        c.Stroke(Pen.Way(-0.36f, -0.08f, -0.36f, -0.5f, -0.14f, -0.74f, 0.14f, -0.74f, 0.36f, -0.5f, 0.36f, -0.08f), kPen, ink);
        // The keyhole is taken out of the path itself, so this sign needs no layer, unlike
        // Crossed.
        c.Fill(Pen.Poly(-0.58f, -0.08f, 0.58f, -0.08f, 0.58f, 0.74f, -0.58f, 0.74f).Op(Pen.Gon(6, 0.15f, 0, 0, 0.3f), SKPathOp.Difference), ink);
    }

    public static void Heart(SKCanvas c, SKColor ink) => c.Fill(Pen.Poly(0, 0.8f, -0.82f, -0.06f, -0.82f, -0.42f, -0.5f, -0.72f, -0.2f, -0.72f, 0, -0.5f, 0.2f, -0.72f, 0.5f, -0.72f, 0.82f, -0.42f, 0.82f, -0.06f), ink);

    public static void Crossed(SKCanvas c, SKColor ink)
    {
        // First erases a strip 0.384 wide, then draws the bar of 0.16 in it, which leaves a gap of
        // 0.112 on each side. The caller has to draw the sign before and hold both in a layer, as
        // Mark does.
        c.Line(-0.85f, 0.85f, 0.85f, -0.85f, kPen * 2.4f, Ink.Black, Ink.Black, SKBlendMode.DstOut);
        c.Line(-0.85f, 0.85f, 0.85f, -0.85f, kPen, ink);
    }

    public static void Globe(SKCanvas c, SKColor ink)
    {
        c.Ring(0, 0, 0.82f, kThin, ink);
        c.Stroke(Pen.Oval(0.36f, 0.82f), kThin, ink);
        c.Line(-0.82f, 0, 0.82f, 0, kThin, ink);
        // At a height of 0.42 the circle of 0.82 is 0.704 wide to each side, so lines to 0.7 end
        // on the ring.
        foreach (float y in new[] { -0.42f, 0.42f }) c.Line(-0.7f, y, 0.7f, y, kThin, ink);
    }

    public static void Hash(SKCanvas c, SKColor ink)
    {
        foreach (float at in new[] { -0.28f, 0.28f })
        {
            // The same value serves as the x of the upright and the y of the level line. The
            // upright leans 0.32 to the right over its height.
            c.Line(at + 0.16f, -0.74f, at - 0.16f, 0.74f, kPen, ink);
            c.Line(-0.74f, at, 0.74f, at, kPen, ink);
        }
    }

    public static void Brackets(SKCanvas c, SKColor ink)
    {
        foreach (int side in new[] { -1, 1 }) c.Stroke(Pen.Way(side * 0.36f, -0.62f, side * 0.9f, 0, side * 0.36f, 0.62f), kPen, ink);
    }

    /// <summary>
    /// Points down; turned by 180 degrees it serves as the sign for opening.
    /// </summary>
    public static void Angle(SKCanvas c, SKColor ink) => c.Stroke(Pen.Way(-0.6f, -0.3f, 0, 0.3f, 0.6f, -0.3f), kPen, ink);

    public static void Link(SKCanvas c, SKColor ink)
    {
        // The box is open at its upper right, between (-0.1, -0.6) and (0.6, 0.1), and the arrow
        // leaves through that gap.
        c.Stroke(Pen.Way(-0.1f, -0.6f, -0.76f, -0.6f, -0.76f, 0.76f, 0.6f, 0.76f, 0.6f, 0.1f), kPen, ink);
        c.Line(-0.14f, 0.14f, 0.76f, -0.76f, kPen, ink);
        c.Stroke(Pen.Way(0.22f, -0.8f, 0.8f, -0.8f, 0.8f, -0.22f), kPen, ink);
    }

    // Ship types

    public static void Laser(SKCanvas c, SKColor ink)
    {
        c.Fill(Pen.Poly(0, -0.92f, 0.14f, -0.6f, 0.08f, 0.92f, -0.08f, 0.92f, -0.14f, -0.6f), ink);
        foreach (int side in new[] { -1, 1 }) c.Line(side * 0.4f, -0.1f, side * 0.4f, 0.6f, kThin, ink);
    }

    public static void Wide(SKCanvas c, SKColor ink)
    {
        // The beams turn about (0, 0.72), near the hexagon, by -32, 0 and 32 degrees. They start
        // 0.3 from that point, so they stay clear of the hexagon with its radius of 0.17.
        for (int i = -1; i <= 1; i++) c.At(0, 0.72f, 1, () => c.Fill(Pen.Poly(0, -1.5f, 0.14f, -1.2f, 0.07f, -0.3f, -0.07f, -0.3f, -0.14f, -1.2f), ink), i * 32);
        c.Fill(Pen.Gon(6, 0.17f, 0, 0, 0.74f), ink);
    }

    public static void Shield(SKCanvas c, SKColor ink)
    {
        c.Stroke(Pen.Bow(0.72f, -75, 75, 0, 0.12f), kPen * 1.3f, ink);
        c.Fill(Pen.Gon(6, 0.24f, 0, 0, 0.3f), ink);
    }

    public static void LockOn(SKCanvas c, SKColor ink)
    {
        // Each quarter has an arc from 14 to 76 degrees, so gaps of 28 degrees remain, and the
        // four short lines cross the ring in them.
        for (int i = 0; i < 4; i++) c.At(0, 0, 1, () => { c.Stroke(Pen.Bow(0.6f, 14, 76), kPen, ink); c.Line(0, -0.92f, 0, -0.42f, kPen, ink); }, i * 90);
        c.Fill(Pen.Gon(4, 0.16f), ink);
    }

    public static void Homing(SKCanvas c, SKColor ink)
    {
        c.Stroke(Pen.Bow(0.62f, -150, 62, 0, 0.16f), kPen, ink);
        // The arc ends at 62 degrees, near (0.55, -0.13); the head begins just below and points
        // down. A change to the arc's end or radius has to move it too.
        c.Fill(Pen.Poly(0.2f, 0.06f, 0.94f, 0.06f, 0.52f, 0.66f), ink);
    }

    public static void Search(SKCanvas c, SKColor ink)
    {
        foreach (int side in new[] { -1, 1 })
        {
            // The rings have their centres 0.88 apart and a radius of 0.34, so they don't touch.
            c.Ring(side * 0.44f, 0.18f, 0.34f, kPen * 0.8f, ink);
            c.Disc(side * 0.44f, 0.18f, 0.12f, ink);
        }
        c.Stroke(Pen.Bow(0.86f, -48, 48, 0, 0.3f), kThin, ink);
    }

    // Special weapons

    public static void Decoy(SKCanvas c, SKColor ink)
    {
        c.Fill(SmallShip(-0.36f), ink);
        // The second ship is dashed, 0.12 of line and 0.1 of gap, which needs a paint of its own
        // with a path effect.
        using var dots = SKPathEffect.CreateDash([0.12f, 0.1f], 0);
        using var p = new SKPaint { Color = ink, IsStroke = true, StrokeWidth = kThin, IsAntialias = true, PathEffect = dots };
        c.DrawPath(SmallShip(0.42f), p);
    }

    public static void Clock(SKCanvas c, SKColor ink)
    {
        c.Ring(0, 0, 0.76f, kPen * 0.8f, ink);
        // Both hands are one way with its bend at (0, 0.04), so they join without a seam.
        c.Stroke(Pen.Way(0, -0.46f, 0, 0.04f, 0.34f, 0.26f), kPen * 0.8f, ink);
        for (int i = 0; i < 4; i++) c.At(0, 0, 1, () => c.Line(0, -0.76f, 0, -0.6f, kThin, ink), i * 90);
    }

    public static void Barrier(SKCanvas c, SKColor ink)
    {
        c.Stroke(Pen.Gon(6, 0.86f), kPen * 0.8f, ink);
        c.Stroke(Pen.Gon(6, 0.6f), kThin * 0.7f, ink);
        c.Fill(Pen.Gon(6, 0.24f), ink);
    }

    public static void HomingLaser(SKCanvas c, SKColor ink)
    {
        foreach (int side in new[] { -1, 1 })
            foreach (float reach in new[] { 0.42f, 0.9f })
            {
                var way = new SKPath();
                way.MoveTo(side * 0.12f, 0.82f);
                // The reach belongs to the control points, and the curve itself stays nearer: with
                // 0.9 it is 0.69 from the middle halfway along, with 0.42 only 0.33.
                way.CubicTo(side * reach, 0.5f, side * reach, -0.2f, 0, -0.62f);
                c.Stroke(way, kPen * 0.7f, ink);
            }
        // All four curves end at (0, -0.62); the diamond comes last and covers the place where
        // they meet.
        c.Fill(Pen.Gon(4, 0.22f, 0, 0, -0.66f), ink);
    }

    public static void Blade(SKCanvas c, SKColor ink)
    {
        using var outer = Pen.Oval(0.86f, 0.86f, 0, 0.1f);
        // The oval that is taken away lies lower and a little to the right, which leaves a
        // crescent open at the bottom. At x = 0 it is about 0.48 thick, and its left arm is
        // heavier than the right.
        c.Fill(outer.Op(Pen.Oval(0.82f, 0.78f, 0.1f, 0.5f), SKPathOp.Difference), ink);
    }

    /// <summary>
    /// The second three points are the first three with both signs turned, so the bolt looks the
    /// same upside down.
    /// </summary>
    public static void Spark(SKCanvas c, SKColor ink) => c.Fill(Pen.Poly(0.16f, -0.92f, -0.52f, 0.12f, -0.06f, 0.12f, -0.16f, 0.92f, 0.52f, -0.12f, 0.06f, -0.12f), ink);

    /// <summary>
    /// The x is the middle of the ship, which reaches 0.42 to each side; Decoy sets its two ships
    /// apart with it.
    /// </summary>
    private static SKPath SmallShip(float x) => Pen.Poly(x, -0.7f, x + 0.12f, -0.1f, x + 0.42f, 0.5f, x, 0.34f, x - 0.42f, 0.5f, x - 0.12f, -0.1f);
}
