using SkiaSharp;

namespace Quorvane.Forge;

/// <summary>
/// The parts of the enemy's heavy beam, in white for the game to tint. Strip, root and head share one profile from the middle
/// to the side, so the ends meet the strip without a seam; the strips repeat from top to bottom.
/// </summary>
internal static class Beams
{
    /// <summary>Glass with a bright edge: what lies in a beam must be seen.</summary>
    private static readonly SKColor[] s_beam = [Ink.White.Fade(0.34f), Ink.White.Fade(0.4f), Ink.White, Ink.White.Fade(0.22f), Ink.White.Fade(0.06f), Ink.White.Fade(0)];
    private static readonly float[] s_beamAt = [0, 0.2f, 0.26f, 0.36f, 0.6f, 1];

    private static readonly SKColor[] s_soft = [Ink.White, Ink.White, Ink.White.Fade(0.42f), Ink.White.Fade(0.12f), Ink.White.Fade(0)];
    private static readonly float[] s_softAt = [0, 0.2f, 0.34f, 0.6f, 1];

    public static IEnumerable<Picture> Pictures =>
    [
        new("kBeamCore", 100, 200, c => Strip(c, 100, 200, 1, s_beam, s_beamAt)),
        new("kBeamCoreChain", 100, 200, Chain),
        new("kBeamBase", 130, 200, Base),
        Picture.Square("kBeamRoot", 100, c => Ball(c, 50)),
        Picture.Square("kBeamHead", 100, c => Ball(c, 50)),
        Picture.Square("kBeamOver", 100, Flare),
        Picture.Square("kEmyBltBack", 64, c => c.Ring(0, 0, 11, 2.6f, Ink.White)),
        Picture.Square("kEmyLaserBack", 64, c => Strip(c, 64, 64, 0.8f, s_soft, s_softAt)),
    ];

    private static void Strip(SKCanvas c, float width, float height, float strength, SKColor[] profile, float[] at)
    {
        c.Save();
        c.ClipRect(new SKRect(-width / 2, -height / 2, width / 2, height / 2));
        foreach (int side in new[] { -1, 1 })
        {
            using var shade = SKShader.CreateLinearGradient(new(0, 0), new(side * width / 2, 0), [.. profile.Select(p => p.Fade(strength))], at, SKShaderTileMode.Clamp);
            using var p = new SKPaint { Shader = shade };
            c.DrawRect(side < 0 ? -width / 2 : 0, -height / 2, width / 2, height, p);
        }
        c.Restore();
    }

    private static void Ball(SKCanvas c, float r)
    {
        using var shade = SKShader.CreateRadialGradient(new(0, 0), r, s_beam, s_beamAt, SKShaderTileMode.Clamp);
        using var p = new SKPaint { Shader = shade };
        c.DrawCircle(0, 0, r, p);
    }

    /// <summary>Four beads a repeat on a thin thread.</summary>
    private static void Chain(SKCanvas c)
    {
        c.Shade(-9, -100, 18, 200, [Ink.White.Fade(0), Ink.White.Fade(0.8f), Ink.White.Fade(0)], null, true);
        for (int i = -3; i <= 3; i++) c.At(0, i * 50 - 25, 1, () => { c.Scale(0.9f, 0.62f); Ball(c, 50); });
    }

    private static void Base(SKCanvas c)
    {
        c.Shade(-65, -100, 130, 200, [Ink.White.Fade(0), Ink.White.Fade(0.16f), Ink.White.Fade(0.55f), Ink.White.Fade(0.16f), Ink.White.Fade(0)], [0, 0.24f, 0.5f, 0.76f, 1], true);
        for (int i = -1; i <= 1; i++)
            foreach (var (x, y, length) in new[] { (-27f, 20f, 120f), (27, 110, 120), (-15, 150, 90), (15, 60, 90) })
                c.Shade(x - 1, i * 200 + y - 100, 2, length, [Ink.White.Fade(0), Ink.White.Fade(0.5f), Ink.White.Fade(0)]);
    }

    private static void Flare(SKCanvas c)
    {
        c.Glow(0, 0, 34, Ink.White.Fade(0.9f));
        for (int i = 0; i < 4; i++) c.At(0, 0, 1, () => c.Fill(Pen.Poly(0, -48, 2.4f, 0, 0, 48, -2.4f, 0), Ink.White.Fade(i % 2 == 0 ? 0.9f : 0.45f), SKBlendMode.SrcOver, 0.8f), i * 45);
    }
}
