namespace Quorvane.Framework;

/// <summary>
/// Circles, outlines, arcs and scrolling quads, drawn with the caller's state. Circles start at an angle
/// (65536 to a turn, 0 to the right) and run clockwise; a few segments make them regular polygons.
/// </summary>
public static partial class GeGraphicsUtil
{
    private const int kFewestSegments = 3;

    private static int[] s_fanIndices = [];
    private static int[] s_bandIndices = [];

    /// <summary>False, and nothing drawn, when the circle has no area.</summary>
    public static bool DrawCircleFillAs(int segments, Point3f pos, float radius, uint color, int angleOffset = 0)
    {
        if (radius <= 0f || segments < kFewestSegments) return false;
        if (s_fanIndices.Length < segments * 3) s_fanIndices = MakeFanIndices(segments);
        int vertexCount = segments + 2; // the centre, the rim, and the rim's first corner again
        VcgVertexStream stream = VcgDraw.Recording.Prim;
        stream.Reserve(vertexCount);
        int first = stream.Count;
        stream.Pos[first] = new Vector3(pos.x, pos.y, pos.z);
        for (int i = 0; i < segments; i++)
            stream.Pos[first + 1 + i] = CalcCirclePoint(pos, radius, CalcCircleAngle(segments, i, angleOffset));
        stream.Pos[first + vertexCount - 1] = stream.Pos[first + 1];
        stream.Color.AsSpan(first, vertexCount).Fill(color);
        VcgDraw.Draw2dPolygon(vertexCount, s_fanIndices, segments * 3);
        return true;
    }

    /// <summary>False, and nothing drawn, when the circle has no extent.</summary>
    public static bool DrawCircleLineAs(int segments, Point3f pos, float radius, uint color, int angleOffset = 0)
    {
        if (radius <= 0f || segments < kFewestSegments) return false;
        int vertexCount = segments * 2;
        VcgVertexStream stream = VcgDraw.Recording.Line;
        stream.Reserve(vertexCount);
        int first = stream.Count;
        Vector3 start = CalcCirclePoint(pos, radius, CalcCircleAngle(segments, 0, angleOffset));
        Vector3 from = start;
        for (int i = 0; i < segments; i++)
        {
            Vector3 to = i == segments - 1
                ? start
                : CalcCirclePoint(pos, radius, CalcCircleAngle(segments, i + 1, angleOffset));
            stream.Pos[first + i * 2] = from;
            stream.Pos[first + i * 2 + 1] = to;
            from = to;
        }
        stream.Color.AsSpan(first, vertexCount).Fill(color);
        VcgDraw.Draw2dLine(vertexCount);
        return true;
    }

    /// <summary>Lets the outlines that follow join this one.</summary>
    public static bool DrawCircleLineAfterForceAppendAs(
        int segments, Point3f pos, float radius, uint color, int angleOffset = 0)
    {
        bool isDrawn = DrawCircleLineAs(segments, pos, radius, color, angleOffset);
        VcgDraw.ForceAppend = true;
        return isDrawn;
    }

    internal static int CalcCircleAngle(int segments, int index, float angleOffset) =>
        (int)(angleOffset + index * (float)VclMath.kAngle360 / segments);

    private static Vector3 CalcCirclePoint(Point3f pos, float radius, int angle)
    {
        VclMath.CosSin(angle, out float cos, out float sin);
        return new Vector3(pos.x + radius * cos, pos.y + radius * sin, pos.z);
    }

    private static int[] MakeFanIndices(int segments)
    {
        var indices = new int[VclMath.NextPowerOfTwo(segments) * 3];
        for (int i = 0; i < indices.Length / 3; i++) (indices[i * 3 + 1], indices[i * 3 + 2]) = (i + 1, i + 2);
        return indices;
    }
}
