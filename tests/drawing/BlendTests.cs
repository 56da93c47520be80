/*
 * Checks the blend modes by drawing a half transparent quad over a half transparent background and
 * reading the pixel in the middle of the view. Each row gives the expected bytes, and the
 * undefined value 10 must look like kNormal.
 */
using Quorvane.Framework;

namespace Quorvane.Tests.Drawing;

[Collection(Canvas.kName)]
public class BlendTests(Canvas canvas)
{
    /// <summary>(0.8, 0.4, 0.2) of alpha 0.5 over (0.25, 0.5, 0.75) of alpha 0.5.</summary>
    [DisplayTheory]
    [InlineData(VcgBlendMode.kNone, 204, 102, 51, 127)]
    [InlineData(VcgBlendMode.kNormal, 134, 115, 121, 191)]
    [InlineData(VcgBlendMode.kAdd, 165, 178, 216, 127)]
    [InlineData(VcgBlendMode.kMul, 57, 89, 115, 127)]
    [InlineData(VcgBlendMode.kSub, 0, 76, 166, 127)]
    [InlineData(VcgBlendMode.kSub2, 0, 76, 166, 127)]
    [InlineData(VcgBlendMode.kReverse, 115, 128, 178, 127)]
    [InlineData(VcgBlendMode.kScreen, 140, 153, 197, 127)]
    [InlineData(VcgBlendMode.kPremultipliedAlpha, 236, 166, 147, 191)]
    [InlineData(VcgBlendMode.kVeil, 134, 115, 121, 127)]
    [InlineData((VcgBlendMode)10, 134, 115, 121, 191)] // as a damaged level script may ask
    public void ColoursMeet(VcgBlendMode blend, int r, int g, int b, int a)
    {
        // For kNormal, red is (0.8 * 0.5 + 0.25 * 0.5) * 255 = 134 and alpha is (0.5 + 0.5 * 0.5)
        // * 255 = 191.
        var pixel = canvas.Draw(() =>
        {
            VcgDraw.Blend = blend;
            Shapes.Quad(0f, 0f, 320f, 568f, 0f, new Color4f(0.8f, 0.4f, 0.2f, 0.5f));
        }, new Color4f(0.25f, 0.5f, 0.75f, 0.5f))[160, 284];
        Shapes.AssertNear(pixel, r, g, b, a);
    }
}
