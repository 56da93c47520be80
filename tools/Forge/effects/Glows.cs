using SkiaSharp;

namespace Quorvane.Forge;

/// <summary>The light behind craft, added in their colour, and the wedges of light that point at something.</summary>
internal static class Glows
{
    private const int kRays = 6;
    private const float kGlowReach = 0.9f; // its outermost tenth cost a fifth and was hardly seen
    private const float kWedgeWidth = 64, kWedgeHeight = 256;

    public static IEnumerable<Picture> Pictures =>
    [
        Picture.Square("kEmyBack1", 256, c => Back(c, 128, 0.34f, 0.9f, 1)),
        Picture.Square("kEmyBack2", 256, c => Back(c, 128, 0.14f, 0.66f, 1)),
        Picture.Square("kEmyBack1L", 512, c => Back(c, 256, 0.34f, 0.9f, 2)),
        Picture.Square("kEmyBack2L", 512, c => Back(c, 256, 0.14f, 0.66f, 2)),
        new("kFocusLine0", (int)kWedgeWidth, (int)kWedgeHeight, c => Wedge(c, 0, kWedgeWidth)),
        new("kFocusLine1", (int)kWedgeWidth, (int)kWedgeHeight, c => { Wedge(c, -18, 20); Wedge(c, 14, 30); }),
    ];

    /// <summary>A round glow without an edge under faint, soft rays; the second kind lies over the first with its rays between.</summary>
    private static void Back(SKCanvas c, float r, float strength, float reach, int raysBetween)
    {
        c.Glow(0, 0, r * kGlowReach, Ink.White.Fade(strength));
        int rays = kRays * (raysBetween + 1);
        var turn = new SKColor[rays * 2 + 1];
        for (int i = 0; i < turn.Length; i++) turn[i] = Ink.White.Fade(i % 2 == 1 ? 0 : i / 2 % (raysBetween + 1) == 0 ? 0.09f : 0.045f);
        c.SaveLayer();
        using (var sweep = SKShader.CreateSweepGradient(new(0, 0), turn, null))
        using (var p = new SKPaint { Shader = sweep }) c.DrawCircle(0, 0, r, p);
        using (var fade = SKShader.CreateRadialGradient(new(0, 0), r * reach, [Ink.White.Fade(0), Ink.White.Fade(0.9f), Ink.White.Fade(0.4f), Ink.White.Fade(0)], [0, 0.25f, 0.55f, 1], SKShaderTileMode.Clamp))
        using (var p = new SKPaint { Shader = fade, BlendMode = SKBlendMode.DstIn }) c.DrawPaint(p);
        c.Restore();
    }

    /// <summary>Strong at its outer end, gone at the tip; the game pinches the lower edge to a point.</summary>
    private static void Wedge(SKCanvas c, float x, float width)
    {
        c.SaveLayer();
        c.Shade(x - width / 2, -kWedgeHeight / 2, width, kWedgeHeight, [Ink.White.Fade(0), Ink.White, Ink.White, Ink.White.Fade(0)], [0, 0.35f, 0.65f, 1], true);
        c.Shade(-kWedgeWidth / 2, -kWedgeHeight / 2, kWedgeWidth, kWedgeHeight, [Ink.White.Fade(0.85f), Ink.White.Fade(0.5f), Ink.White.Fade(0)], null, false, SKBlendMode.DstIn);
        c.Restore();
    }
}
