namespace Quorvane.Framework;

/// <summary>Filled rectangles. The forms that end in "As" draw with the caller's state.</summary>
public static class VcgPrimitive
{
    /// <summary>Untextured, with normal blending: for what is drawn next with the caller's state.</summary>
    public static void SetState()
    {
        VcgDraw.Program = VcgShaderProgram.kPrimitive;
        VcgDraw.Blend = VcgBlendMode.kNormal;
        VcgDraw.Texture = 0;
        VcgDraw.ForceAppend = false;
    }

    public static void DrawRectangle2d(Point3f pos, Vector2 size, int angle, uint color) =>
        DrawRectangle2d(pos, Vec2f.Zero, size, angle, color);

    /// <summary>Turned about its centre plus the offset.</summary>
    public static void DrawRectangle2d(Point3f pos, Vector2 offset, Vector2 size, int angle, uint color)
    {
        SetState();
        DrawRectangle2dAs(pos, offset, size, angle, color);
    }

    public static void DrawRectangle2dAs(Point3f pos, Vector2 size, int angle, uint color) =>
        DrawRectangle2dAs(pos, Vec2f.Zero, size, angle, color);

    public static void DrawRectangle2dAs(Point3f pos, Vector2 offset, Vector2 size, int angle, uint color)
    {
        Vector2[] corners = VclVec2fWork.Array4;
        VcgVertexUtil.CalcRectVerticesAO(pos, size, angle, offset, corners);
        VcgDrawUtil.DrawRectVertex2d(corners, pos.z, color);
    }
}
