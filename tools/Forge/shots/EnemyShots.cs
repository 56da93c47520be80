using SkiaSharp;

namespace Quorvane.Forge;

/// <summary>
/// Enemy shots: light core, saturated band, dark rim, then a soft halo. They carry their own colours and are never added,
/// so that they read over everything. Each shape stays readable when a laser stretches it.
/// </summary>
internal static class EnemyShots
{
    private const float kPixels = 2;

    private readonly record struct Dye(string Name, SKColor Band, SKColor Core, SKColor Rim, SKColor Halo, bool IsBlack = false);

    /// <summary>
    /// A shape in units: outline, width of the coloured band, reach of the halo. Hundreds lie side by side, so that a wide halo
    /// would blur them, and cost more than the shots themselves.
    /// </summary>
    private readonly record struct Form(string Name, int Size, SKPath Path, float Band, float Halo, Action<SKCanvas, SKPath, Dye>? Extra = null);

    private static readonly Dye[] s_dyes =
    [
        new("kMagenta", new(255, 30, 170), SKColors.White, new(58, 0, 42), new(255, 0, 170)),
        new("kCyan", new(0, 200, 255), SKColors.White, new(0, 30, 66), new(0, 170, 255)),
        new("kBlackRed", new(20, 2, 8), new(255, 214, 220), new(255, 24, 62), new(255, 0, 46), true),
        new("kBlackGreen", new(2, 18, 12), new(214, 255, 232), new(20, 255, 140), new(0, 255, 128), true),
        new("kPurple", new(140, 40, 255), SKColors.White, new(30, 4, 70), new(140, 30, 255)),
    ];

    private static readonly Form[] s_forms =
    [
        new("kTriangle", 32, Pen.Poly(0, -8.5f, 5.6f, 6, 0, 3.4f, -5.6f, 6), 1.5f, 9.5f),
        new("kEllipse", 32, Pen.Oval(3.6f, 6.4f), 1.5f, 8),
        new("kV", 32, Pen.Poly(0, -6.5f, 7.5f, 5, 4.2f, 6, 0, -0.4f, -4.2f, 6, -7.5f, 5), 1.1f, 9.5f),
        new("kCircle", 32, Pen.Oval(5.2f, 5.2f), 2, 9.5f),
        new("kMini", 16, Pen.Oval(2.9f, 2.9f), 1.2f, 7.5f),
        new("kEllipseFat", 32, Pen.Oval(4.7f, 6), 1.8f, 9.5f),
        new("kKome", 32, Pen.Star(6, 7, 3.4f), 1.3f, 9.5f),
        new("kCircle2", 32, Pen.Oval(5.6f, 5.6f), 1.5f, 9.5f, (c, _, dye) => c.Disc(0, 0, 1.5f, dye.Band)),
        new("kRectangle", 16, Pen.Gon(4, 4.5f, 45), 1.2f, 7.5f),
        new("kNoTexture", 16, Pen.Oval(2.2f, 2.2f), 0.8f, 6),
        new("kEllipseThin", 32, Pen.Oval(2.4f, 6.7f), 1.1f, 8),
        new("kBigCircle", 86, Pen.Oval(27, 27), 6, 42, Well),
        new("kSign", 16, Pen.Poly(0, -5, 3.4f, 0, 0, 5, -3.4f, 0), 1, 7),
        new("kBigCircleF", 86, Pen.Oval(27, 27), 7, 42, Ember),
        new("kRectangle2", 16, Pen.Gon(4, 5.1f, 45), 1.3f, 7.5f, (c, _, dye) => c.Fill(Pen.Gon(4, 1.4f, 45), dye.Band)),
    ];

    public static IEnumerable<Picture> Pictures =>
        from form in s_forms
        from dye in s_dyes
        select Picture.Square($"{form.Name}_{dye.Name}", (int)(form.Size * kPixels), c => c.At(0, 0, kPixels, () => Draw(c, form, dye)));

    /// <summary>One shot in units, for pictures that show a play.</summary>
    public static void Draw(SKCanvas c, string shape, string color, float x, float y, float turn = 0) =>
        c.At(x, y, 1, () => Draw(c, s_forms.First(f => f.Name == shape), s_dyes.First(d => d.Name == color)), turn);

    private static void Draw(SKCanvas c, Form form, Dye dye)
    {
        c.Glow(0, 0, form.Halo, dye.Halo.Fade(0.55f));
        c.Stroke(form.Path, dye.IsBlack ? 2.2f : 2.4f, dye.Rim.Fade(dye.IsBlack ? 1 : 0.9f));
        c.Fill(form.Path, dye.Core);
        c.Save();
        c.ClipPath(form.Path, SKClipOperation.Intersect, true);
        c.Stroke(form.Path, form.Band * 2, dye.Band, SKBlendMode.SrcOver, form.Band * 0.16f);
        c.Restore();
        form.Extra?.Invoke(c, form.Path, dye);
    }

    /// <summary>A dark well inside the great disc.</summary>
    private static void Well(SKCanvas c, SKPath path, Dye dye)
    {
        c.Disc(0, 0, 18, dye.IsBlack ? dye.Band : dye.Rim);
        c.Ring(0, 0, 18, 1, dye.Halo);
    }

    /// <summary>Light that fills the great disc.</summary>
    private static void Ember(SKCanvas c, SKPath path, Dye dye)
    {
        using var light = SKShader.CreateRadialGradient(new(0, 0), 27, [dye.Core, dye.Core, Ink.Mix(dye.Halo, dye.Core, 0.45f), dye.Band], [0, 0.3f, 0.62f, 0.9f], SKShaderTileMode.Clamp);
        c.Fill(path, light);
    }
}
