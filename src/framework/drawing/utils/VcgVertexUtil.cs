namespace Quorvane.Framework;

/// <summary>
/// The corners of rectangles, in the order upper left, upper right, lower right, lower left.
/// A positive angle turns clockwise on the screen.
/// </summary>
public static class VcgVertexUtil
{
    public static void CalcRectVertices(Vector2 pos, Vector2 size, Vector2[] vertices) =>
        CalcRectVertices(pos.X, pos.Y, size.X, size.Y, vertices);

    public static void CalcRectVertices(float x, float y, float width, float height, Vector2[] vertices)
    {
        float halfWidth = width * 0.5f;
        float halfHeight = height * 0.5f;
        Place(x, y, -halfWidth, -halfHeight, halfWidth, halfHeight, vertices);
    }

    /// <summary>The rectangle lies <paramref name="offset"/> before its turning point, which is <paramref name="pos"/>.</summary>
    public static void CalcRectVertices(Vector2 pos, Vector2 size, int angle, Vector2 offset, Vector2[] vertices) =>
        CalcRectVertices(pos.X, pos.Y, size.X, size.Y, angle, offset.X, offset.Y, vertices);

    public static void CalcRectVertices(
        float x, float y, float width, float height, int angle, float offsetX, float offsetY, Vector2[] vertices)
    {
        float halfWidth = width * 0.5f;
        float halfHeight = height * 0.5f;
        Place(x, y, -halfWidth - offsetX, -halfHeight - offsetY, halfWidth - offsetX, halfHeight - offsetY, angle, vertices);
    }

    /// <summary>Turned about its centre.</summary>
    public static void CalcRectVerticesA(Vector2 pos, Vector2 size, int angle, Vector2[] vertices) =>
        CalcRectVertices(pos.X, pos.Y, size.X, size.Y, angle, 0f, 0f, vertices);

    /// <summary>Centred on <paramref name="pos"/> while unturned, and turned about <paramref name="pos"/> plus the offset.</summary>
    public static void CalcRectVerticesAO(Vector2 pos, Vector2 size, int angle, Vector2 offset, Vector2[] vertices) =>
        CalcRectVertices(pos + offset, size, angle, offset, vertices);

    private static void Place(
        float x, float y, float left, float top, float right, float bottom, int angle, Vector2[] vertices)
    {
        if (angle == 0)
        {
            Place(x, y, left, top, right, bottom, vertices);
            return;
        }
        VclMath.CosSin(angle, out float cos, out float sin);
        var alongLeft = new Vector2(x + left * cos, y + left * sin);
        var alongRight = new Vector2(x + right * cos, y + right * sin);
        var toTop = new Vector2(-top * sin, top * cos);
        var toBottom = new Vector2(-bottom * sin, bottom * cos);
        vertices[0] = alongLeft + toTop;
        vertices[1] = alongRight + toTop;
        vertices[2] = alongRight + toBottom;
        vertices[3] = alongLeft + toBottom;
    }

    private static void Place(float x, float y, float left, float top, float right, float bottom, Vector2[] vertices)
    {
        vertices[0] = new Vector2(x + left, y + top);
        vertices[1] = new Vector2(x + right, y + top);
        vertices[2] = new Vector2(x + right, y + bottom);
        vertices[3] = new Vector2(x + left, y + bottom);
    }
}
