/*
 * Draws rectangle shapes as an outline, a crossed outline or a filled area, as the shared DrawType
 * says. Draw filters by type and DrawSimpleRect adds the shape's offset; both lead to DrawRect,
 * which sets the global draw state, computes the corners and issues the one call that fits.
 */
using Quorvane.Framework;

namespace Quorvane.Stg;

// Shows shapes over the play, to see what touches what.
public static partial class GeCollision
{
    public static GeCollisionDrawType DrawType { get; set; } = GeCollisionDrawType.kLine;

    /// <summary>Rectangles only: a circle shows nothing.</summary>
    public static void Draw(Vector2 p, GeCollisionData col, Color4f color)
    {
        if (col.type == GeCollisionType.kRect) DrawSimpleRect(p, col, color);
    }

    /// <summary>
    /// Doesn't look at the type, so the shape must have a rect; without one this throws.
    /// </summary>
    public static void DrawSimpleRect(Vector2 p, GeCollisionData col, Color4f color) =>
        DrawRect(p + col.offset, col.rect!.size, col.rect.angle, color);

    private static void DrawRect(Vector2 center, Vector2 size, int angle, Color4f color)
    {
        VcgDraw.Program = VcgShaderProgram.kPrimitive;
        VcgDraw.Blend = VcgBlendMode.kNormal;
        VcgDraw.Texture = 0;
        VcgDraw.ForceAppend = false;

        // The scratch array is shared with other drawing code, so the corners must be used before
        // anything else fills it.
        Vector2[] corners = VclVec2fWork.Array4;
        VcgVertexUtil.CalcRectVerticesA(center, size, angle, corners);
        switch (DrawType)
        {
            case GeCollisionDrawType.kLine:
                GeGraphicsUtil.DrawRectLineAs(corners, 0f, color.ToU32());
                break;
            case GeCollisionDrawType.kLineCross:
                GeGraphicsUtil.DrawRectLineWithCrossAs(corners, 0f, color.ToU32());
                break;
            default:
                VcgDrawUtil.DrawRectVertex2d(corners, 0f, color.ToU32());
                break;
        }
    }
}
