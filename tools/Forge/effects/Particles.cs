/*
 * Lists the pictures of particles, of drifting stage shapes and of a few single marks, each as a
 * callback that draws about the origin. Particle and Drift add a name prefix and a size, so the
 * same short name can serve in both sets. Softness comes from laying a blurred, fainter copy of a
 * shape under a sharp one, which Particle, Outline and Bar each do with their own widths.
 */
using SkiaSharp;

namespace Quorvane.Forge;

/// <summary>
/// Sparks and drifting shapes, in white for the game to tint and add. The game takes 40 of a particle's 128 pixels for its solid
/// shape and leaves the rest to its shine.
/// </summary>
internal static class Particles
{
    /// <summary>
    /// Half the width of the solid shape, so the circle and the square span 40 pixels. The square's
    /// corner radius is this times 1.414, which puts its sides at 20.
    /// </summary>
    private const float kSolid = 20;

    /// <summary>
    /// The list is built anew at each access, paths included; the drawing itself waits in the
    /// callbacks.
    /// </summary>
    public static IEnumerable<Picture> Pictures =>
    [
        Particle("kLine", Pen.Poly(-4, -25, 4, -25, 4, 25, -4, 25)),
        Particle("kSphere", Pen.Oval(kSolid, kSolid)),
        Particle("kTriangle", Pen.Gon(3, 23, 0, 0, 4)),
        Particle("kRectangle", Pen.Gon(4, kSolid * 1.414f, 45)),
        Drift("kHex", c => Outline(c, Pen.Gon(6, 27))),
        Drift("kLine", c => Outline(c, Pen.Way(0, -27, 0, 27))),
        Drift("kTriangle", c => Outline(c, Pen.Gon(3, 27, 0, 0, 4))),
        Drift("kRectangle", c => Outline(c, Pen.Gon(4, 31, 45))),
        Drift("kBlt00", c => c.Glow(0, 0, 31, Ink.White)),
        Drift("kBlt01", c => { c.Ring(0, 0, 18, 5, Ink.White.Fade(0.7f), SKBlendMode.SrcOver, 3.5f); c.Ring(0, 0, 18, 1.4f, Ink.White); }),
        Drift("kBlt02", c => { Bar(c, 0); Bar(c, 90); }),
        Drift("kBlt03", c => { c.Fill(Pen.Gon(4, 20), Ink.White.Fade(0.5f), SKBlendMode.SrcOver, 4); c.Fill(Pen.Gon(4, 12), Ink.White.Fade(0.9f), SKBlendMode.SrcOver, 1); }),
        Drift("kBlt04", c => Bar(c, 0)),
        new("stage_line.png", 64, 256, Streak),
        Picture.Square("kPolySprite", 64, c => Dot(c, 24, 5, 0.6f)),
        Picture.Square("kPolySpriteL", 64, c => Dot(c, 20, 3, 0)),
        new("kSpNumLine", 100, 32, c => c.Stroke(Pen.Way(-47, -13, -25, 9, 48, 9), 2.4f, Ink.White)),
    ];

    private static Picture Particle(string name, SKPath shape) => Picture.Square("Particle_" + name, 128, c =>
    {
        // From back to front: a wide glow, the shape with a broad blur, then the shape almost
        // sharp. Another order would lay the haze over the solid core.
        c.Glow(0, 0, 52, Ink.White.Fade(0.52f));
        c.Fill(shape, Ink.White.Fade(0.5f), SKBlendMode.SrcOver, 7);
        c.Fill(shape, Ink.White, SKBlendMode.SrcOver, 0.8f);
    });

    private static Picture Drift(string name, Action<SKCanvas> draw) => Picture.Square("Stage_" + name, 64, draw);

    private static void Outline(SKCanvas c, SKPath shape)
    {
        // The faint wide stroke must come first, so that the thin bright one stays crisp on top of
        // it.
        c.Stroke(shape, 4, Ink.White.Fade(0.25f), SKBlendMode.SrcOver, 2);
        c.Stroke(shape, 1.6f, Ink.White);
    }

    /// <summary>
    /// Draws an upright bar through the origin and turns the canvas for it, so two calls at 0 and
    /// 90 make a cross.
    /// </summary>
    private static void Bar(SKCanvas c, float turn) => c.At(0, 0, 1, () =>
    {
        c.Fill(Pen.Oval(4, 26), Ink.White.Fade(0.5f), SKBlendMode.SrcOver, 3);
        c.Fill(Pen.Oval(1.6f, 24), Ink.White, SKBlendMode.SrcOver, 0.8f);
    }, turn);

    /// <summary>The game makes a dot as wide as its cell; what is drawn here fills the window over it and leaves the gaps dark.</summary>
    private static void Dot(SKCanvas c, float half, float corner, float soft)
    {
        // With half 24 in a picture of 64 the dot is 48 wide and leaves 8 pixels dark on each
        // side; with half 20 it leaves 12.
        var dot = new SKPath();
        dot.AddRoundRect(new SKRoundRect(new SKRect(-half, -half, half, half), corner));
        c.Fill(dot, Ink.White, SKBlendMode.SrcOver, soft);
    }

    private static void Streak(SKCanvas c)
    {
        // The narrow core runs from the head at the top down to y 120, while the wider, fainter
        // veil below ends at 100, so the tail thins out.
        c.Shade(-2, -100, 4, 220, [Ink.White, Ink.White.Fade(0.45f), Ink.White.Fade(0)]);
        c.Shade(-7, -100, 14, 200, [Ink.White.Fade(0.22f), Ink.White.Fade(0)]);
        // The head sits close to the top end of the streak: its glow reaches up to y -127, and the
        // small disc gives it a solid middle.
        c.Glow(0, -98, 29, Ink.White);
        c.Disc(0, -98, 5, Ink.White, SKBlendMode.SrcOver, 1);
    }
}
