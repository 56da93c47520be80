/*
 * Turns corners, colours and texture coordinates into vertices in the recording's stream for that
 * kind of shape. The drawing methods that do the work share one order: reserve room, write at the
 * place given by the stream's Count, then hand VcgDraw the number written. Nothing here moves
 * Count itself, so the helpers for one shape must all run before that last call. The other
 * overloads only fill in defaults. Program, blend and texture are the caller's to set beforehand.
 */
namespace Quorvane.Framework;

/// <summary>
/// Records quads and lines with the current state. Quads take their corners in the order of
/// <see cref="VcgVertexUtil"/> and texture coordinates that count from the picture's top.
/// </summary>
public static class VcgDrawUtil
{
    /// <summary>The two triangles of a quad.</summary>
    public static readonly int[] kRectIndices = [0, 1, 2, 2, 3, 0];

    public static void DrawRectVertex2d(Vector2[] vec, uint color) => DrawRectVertex2dColor2(vec, 0f, color, color);

    public static void DrawRectVertex2d(Vector2[] vec, float z, uint color) => DrawRectVertex2dColor2(vec, z, color, color);

    /// <summary>One colour for the upper corners, another for the lower ones.</summary>
    public static void DrawRectVertex2dColor2(Vector2[] vec, float z, uint upper, uint lower)
    {
        VcgVertexStream stream = VcgDraw.Recording.Prim;
        stream.Reserve(4);
        WriteCorners(stream, stream.Count, vec, z);
        WriteColors(stream, upper, lower);
        // Four corners serve six indices, since both triangles use corners 0 and 2, the ends of
        // their common diagonal.
        VcgDraw.Draw2dPolygon(4, kRectIndices, 6);
    }

    public static void DrawRectVertex2dTex1(Vector2[] vec, float z, uint color, Vector2 uv1, Vector2 uv2) =>
        DrawRectVertex2dTex1Color2(vec, z, color, color, uv1, uv2);

    /// <summary>One colour for the upper corners, another for the lower ones.</summary>
    public static void DrawRectVertex2dTex1Color2(Vector2[] vec, float z, uint upper, uint lower, Vector2 uv1, Vector2 uv2)
    {
        VcgVertexStream stream = VcgDraw.Recording.Tex1;
        stream.Reserve(4);
        WriteCorners(stream, stream.Count, vec, z);
        WriteColors(stream, upper, lower);
        WriteCoordinates(stream, stream.Count, uv1, uv2);
        VcgDraw.Draw2dTexture(4, kRectIndices, 6);
    }

    /// <summary>The fastest way for many textured quads: four corners share one colour.</summary>
    public static void DrawRectVertex2dRectTex1(Vector2[] vec, float z, uint color, Vector2 uv1, Vector2 uv2) =>
        DrawRectVertex2dRectTex1(vec, 0, z, color, uv1, uv2);

    /// <summary>The same for four corners out of a longer list.</summary>
    public static void DrawRectVertex2dRectTex1(Vector2[] vec, int firstIndex, float z, uint color, Vector2 uv1, Vector2 uv2)
    {
        VcgVertexStream stream = VcgDraw.Recording.RectTex1;
        stream.Reserve(1);
        // Count stands for quads in this stream, not corners. With two quads present, the third
        // writes corners 8 to 11 but only colour 2.
        int to = stream.Count * 4;
        // Exactly four corners are taken, so a firstIndex of 8 uses entries 8 to 11; fewer than
        // four remaining throws.
        WriteCorners(stream, to, vec.AsSpan(firstIndex, 4), z);
        WriteCoordinates(stream, to, uv1, uv2);
        stream.Color[stream.Count] = color;
        VcgDraw.Draw2dRectTexture(1);
    }

    public static void DrawLineVertex2d(Vector2 p1, Vector2 p2, float z, uint color) =>
        DrawLineVertex2d(p1.X, p1.Y, p2.X, p2.Y, z, color, color);

    public static void DrawLineVertex2d(Vector2 p1, Vector2 p2, float z, uint color1, uint color2) =>
        DrawLineVertex2d(p1.X, p1.Y, p2.X, p2.Y, z, color1, color2);

    public static void DrawLineVertex2d(float x1, float y1, float x2, float y2, float z, uint color) =>
        DrawLineVertex2d(x1, y1, x2, y2, z, color, color);

    /// <summary>
    /// Each end carries its own colour, and the two vertices need no indices.
    /// </summary>
    public static void DrawLineVertex2d(float x1, float y1, float x2, float y2, float z, uint color1, uint color2)
    {
        VcgVertexStream stream = VcgDraw.Recording.Line;
        stream.Reserve(2);
        int to = stream.Count;
        stream.Pos[to] = new Vector3(x1, y1, z);
        stream.Pos[to + 1] = new Vector3(x2, y2, z);
        stream.Color[to] = color1;
        stream.Color[to + 1] = color2;
        VcgDraw.Draw2dLine(2);
    }

    private static void WriteCorners(VcgVertexStream stream, int to, ReadOnlySpan<Vector2> vec, float z)
    {
        Span<Vector3> corners = stream.Pos.AsSpan(to, 4);
        // Reading the last corner first makes a list that is too short throw before any corner is
        // written.
        corners[3] = new Vector3(vec[3], z);
        corners[2] = new Vector3(vec[2], z);
        corners[1] = new Vector3(vec[1], z);
        corners[0] = new Vector3(vec[0], z);
    }

    /// <summary>
    /// Upper and lower follow the corner order, not the screen: in a turned quad the colours turn
    /// with it.
    /// </summary>
    private static void WriteColors(VcgVertexStream stream, uint upper, uint lower)
    {
        Span<uint> colors = stream.Color.AsSpan(stream.Count, 4);
        colors[0] = colors[1] = upper;
        colors[2] = colors[3] = lower;
    }

    /// <summary>
    /// Takes uv1 for the upper left corner and uv2 for the lower right, and flips the vertical
    /// because the stream counts it from the other end. With uv1 (0, 0.25) and uv2 (0.5, 0.75),
    /// corner 0 gets (0, 0.75) and corner 2 gets (0.5, 0.25).
    /// </summary>
    private static void WriteCoordinates(VcgVertexStream stream, int to, Vector2 uv1, Vector2 uv2)
    {
        Span<Vector2> uv = stream.UV.AsSpan(to, 4);
        uv[0] = new Vector2(uv1.X, 1f - uv1.Y);
        uv[1] = new Vector2(uv2.X, 1f - uv1.Y);
        uv[2] = new Vector2(uv2.X, 1f - uv2.Y);
        uv[3] = new Vector2(uv1.X, 1f - uv2.Y);
    }
}
