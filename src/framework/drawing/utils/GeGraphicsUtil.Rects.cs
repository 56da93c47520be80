/*
 * Draws four-cornered outlines as separate line segments, two vertices to an edge, with both
 * diagonals on request. Calls fill the shared s_edges from its start and pass the number of
 * vertices in use, so they must not run at the same time.
 */
namespace Quorvane.Framework;

public static partial class GeGraphicsUtil
{
    private static readonly VcgVertex2d[] s_edges = new VcgVertex2d[12];

    public static void DrawRectLineAs(Vector2[] vec, float z, uint color)
    {
        SetEdges(vec, z, color);
        VcgDraw.Draw2dLine(s_edges, 8);
    }

    public static void DrawRectLineAs(Point3f center, Vector2 size, int angle, uint color)
    {
        // Shared work array: whatever it held is overwritten.
        Vector2[] corners = VclVec2fWork.Array4;
        VcgVertexUtil.CalcRectVerticesA(center, size, angle, corners);
        DrawRectLineAs(corners, center.z, color);
    }

    /// <summary>The outline and both diagonals.</summary>
    public static void DrawRectLineWithCrossAs(Vector2[] vec, float z, uint color)
    {
        SetEdges(vec, z, color);
        SetEdge(4, vec[0], vec[2], z, color);
        SetEdge(5, vec[1], vec[3], z, color);
        VcgDraw.Draw2dLine(s_edges, 12);
    }

    public static void DrawRectLineWithCrossAs(Vector2[] vec, uint color) => DrawRectLineWithCrossAs(vec, 0f, color);

    private static void SetEdges(Vector2[] vec, float z, uint color)
    {
        // The mask closes the outline: for i = 3, (3 + 1) & 3 is 0, the first corner.
        for (int i = 0; i < 4; i++) SetEdge(i, vec[i], vec[(i + 1) & 3], z, color);
    }

    private static void SetEdge(int index, Vector2 from, Vector2 to, float z, uint color)
    {
        s_edges[index * 2] = new VcgVertex2d(from.X, from.Y, z, color);
        s_edges[index * 2 + 1] = new VcgVertex2d(to.X, to.Y, z, color);
    }
}
