/*
 * Draws one row for each blend mode: a gradient as ground and three bars over it that differ only
 * in alpha. DrawGround also sets the program and texture that the bars then use, so it has to run
 * first in each row.
 */
using Quorvane.Framework;

namespace Quorvane.Playtest;

/// <summary>Every blend mode over a gradient, with a strong, a weak and a fading source.</summary>
public sealed class BlendsPage : GalleryPage
{
    private const float kRow = 56f;

    /// <summary>
    /// Scratch space, filled anew right before each rectangle is drawn.
    /// </summary>
    private static readonly Vector2[] s_corners = new Vector2[4];

    public override string Title => "Blend modes";

    public override void Draw(GalleryLabels labels, int frame)
    {
        labels.AddCentered(130f, 36f, "alpha 1");
        labels.AddCentered(200f, 36f, "alpha 0.5");
        labels.AddCentered(270f, 36f, "to alpha 0");
        // Relies on the modes being numbered without gaps from 0 to kPremultipliedAlpha.
        for (VcgBlendMode blend = 0; blend <= VcgBlendMode.kPremultipliedAlpha; blend++)
        {
            float y = 72f + (int)blend * kRow;
            labels.Add(6f, y, blend.ToString()[1..]);
            DrawGround(y);
            // Has to follow DrawGround, which leaves the blend at kNone.
            VcgDraw.Blend = blend;
            Draw(130f, y, new Color4f(1f, 0.5f, 0.2f, 1f), new Color4f(1f, 0.5f, 0.2f, 1f));
            Draw(200f, y, new Color4f(1f, 0.5f, 0.2f, 0.5f), new Color4f(1f, 0.5f, 0.2f, 0.5f));
            Draw(270f, y, new Color4f(1f, 0.5f, 0.2f, 1f), new Color4f(1f, 0.5f, 0.2f, 0f));
        }
    }

    private static void DrawGround(float y)
    {
        VcgDraw.Program = VcgShaderProgram.kPrimitive;
        VcgDraw.Blend = VcgBlendMode.kNone;
        VcgDraw.Texture = 0;
        VcgVertexUtil.CalcRectVertices(new Vector2(200f, y), new Vector2(220f, kRow - 6f), s_corners);
        VcgDrawUtil.DrawRectVertex2dColor2(s_corners, 0f, new Color4f(0.05f, 0.1f, 0.3f), new Color4f(0.6f, 0.9f, 0.8f));
    }

    private static void Draw(float x, float y, Color4f upper, Color4f lower)
    {
        // The bar is 36 high on a ground of 50, so 7 units of bare ground stay visible above and
        // below for comparison.
        VcgVertexUtil.CalcRectVertices(new Vector2(x, y), new Vector2(50f, kRow - 20f), s_corners);
        VcgDrawUtil.DrawRectVertex2dColor2(s_corners, 0f, upper, lower);
    }
}
