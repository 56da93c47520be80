using Quorvane.Framework;

namespace Quorvane.Game;

/// <summary>Untextured parts of the HUD.</summary>
public static class GmHudShape
{
    public static void Rect(Vector2 center, Vector2 size, uint color) =>
        VcgPrimitive.DrawRectangle2dAs(center, size, 0, color);

    /// <summary>The corners clockwise from the upper left one.</summary>
    public static void Quad(Vector2 a, Vector2 b, Vector2 c, Vector2 d, uint color)
    {
        Vector2[] corners = VclVec2fWork.Array4;
        (corners[0], corners[1], corners[2], corners[3]) = (a, b, c, d);
        VcgDrawUtil.DrawRectVertex2d(corners, color);
    }
}
