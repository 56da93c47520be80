namespace Quorvane.Stg;

public static partial class GeCollision
{
    public static void CalcRectVertex(
        Vector2 size, int angle, Vector2 p,
        out Vector2 topLeft, out Vector2 bottomLeft, out Vector2 bottomRight, out Vector2 topRight)
    {
        float x = size.X * 0.5f;
        float y = size.Y * 0.5f;
        VclMath.CosSin(angle, out float c, out float s);
        topLeft = new Vector2(p.X - x * c + y * s, p.Y - x * s - y * c);
        bottomLeft = new Vector2(p.X - x * c - y * s, p.Y - x * s + y * c);
        bottomRight = new Vector2(p.X + x * c - y * s, p.Y + x * s + y * c);
        topRight = new Vector2(p.X + x * c + y * s, p.Y + x * s - y * c);
    }

    /// <summary>Whether the segments p1-p2 and p3-p4 meet, be it at an end or along a common line.</summary>
    public static bool IsCrossLineSegment(Vector2 p1, Vector2 p2, Vector2 p3, Vector2 p4) =>
        AreRangesTouching(p1.X, p2.X, p3.X, p4.X)
        && AreRangesTouching(p1.Y, p2.Y, p3.Y, p4.Y)
        && CheckCrossLine_LineSeg(p1, p2, p3, p4) <= 0f
        && CheckCrossLine_LineSeg(p3, p4, p1, p2) <= 0f;

    /// <summary>
    /// Negative when the segment p3-p4 crosses the line through p1 and p2, zero when it ends on it, positive when it
    /// lies to one side.
    /// </summary>
    public static float CheckCrossLine_LineSeg(Vector2 p1, Vector2 p2, Vector2 p3, Vector2 p4) =>
        CalcSide(p1, p2, p3) * CalcSide(p1, p2, p4);

    /// <summary>A triangle without area includes every point.</summary>
    public static bool IsIncludeTriangle(Vector2 p1, Vector2 p2, Vector2 p3, Vector2 point) =>
        CheckCrossLine_LineSeg(p1, p2, p3, point) >= 0f
        && CheckCrossLine_LineSeg(p1, p3, p2, point) >= 0f
        && CheckCrossLine_LineSeg(p2, p3, p1, point) >= 0f;

    public static bool IsIncludeRect(Vector2 point, Vector2 leftTop, Vector2 rightBottom) =>
        leftTop.X <= point.X && point.X <= rightBottom.X && leftTop.Y <= point.Y && point.Y <= rightBottom.Y;

    public static bool IsIncludeRectSize(Vector2 point, Vector2 center, Vector2 size) =>
        IsIncludeRect(point, center - size / 2f, center + size / 2f);

    private static float CalcSide(Vector2 from, Vector2 to, Vector2 point) =>
        (from.X - to.X) * (point.Y - from.Y) + (from.Y - to.Y) * (from.X - point.X);

    private static bool AreRangesTouching(float a1, float a2, float b1, float b2) =>
        MathF.Max(b1, b2) >= MathF.Min(a1, a2) && MathF.Min(b1, b2) <= MathF.Max(a1, a2);
}
