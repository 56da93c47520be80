using SkiaSharp;

namespace Quorvane.Forge;

/// <summary>The light behind craft, added in their colour, and the wedges of light that point at something.</summary>
internal static class Glows
{
    private const int kRays = 6;
    private const float kWedgeWidth = 64, kWedgeHeight = 256;

    public static IEnumerable<Picture> Pictures =>
    [
        Picture.Square("kEmyBack1", 256, c => Back(c, 128, 0.34f, 0.98f, 7)),
        Picture.Square("kEmyBack2", 256, c => Back(c, 128, 0.14f, 0.72f, 7)),
        Picture.Square("kEmyBack1L", 512, c => Back(c, 256, 0.34f, 0.98f, 3.5f)),
        Picture.Square("kEmyBack2L", 512, c => Back(c, 256, 0.14f, 0.72f, 3.5f)),
        new("kFocusLine0", (int)kWedgeWidth, (int)kWedgeHeight, c => Wedge(c, 0, kWedgeWidth)),
        new("kFocusLine1", (int)kWedgeWidth, (int)kWedgeHeight, c => { Wedge(c, -18, 20); Wedge(c, 14, 30); }),
    ];

    /// <summary>A round glow without an edge under faint rays; the second kind lies over the first with its rays between.</summary>
    private static void Back(SKCanvas c, float r, float strength, float reach, float rayAngle)
    {
        c.Glow(0, 0, r, Ink.White.Fade(strength));
        for (int i = 0; i < kRays * 2; i++)
        {
            float length = r * reach * (i % 2 == 0 ? 1 : 0.8f), half = length * MathF.Tan(rayAngle * MathF.PI / 360);
            using var shade = SKShader.CreateLinearGradient(new(0, 0), new(0, -length), [Ink.White.Fade(0.16f), Ink.White.Fade(0.07f), Ink.White.Fade(0)], SKShaderTileMode.Clamp);
            using var p = new SKPaint { Shader = shade, IsAntialias = true, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, r / 90) };
            c.At(0, 0, 1, () => c.DrawPath(Pen.Poly(0, 0, half, -length, -half, -length), p), i * 360f / kRays + (i % 2) * 11);
        }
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
