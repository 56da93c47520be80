/*
 * Tests pairs of shapes placed at given points, without keeping any state. IsHit adds each shape's
 * offset and chooses between the upright test and IsHitTurned; IsHitSet repeats it over two sets
 * until a pair touches. The turned test gets corners from CalcRectVertex, compares their bounds,
 * and only then looks for crossing edges or for one rectangle inside the other. Circles go through
 * IsHitCircle, which takes bare radii.
 */
namespace Quorvane.Stg;

/// <summary>
/// Tells whether shapes touch; a common edge is enough. Upright rectangles, nearly all of them, take four comparisons,
/// turned ones an exact test of their corners.
/// </summary>
public static partial class GeCollision
{
    private const int kCorners = 4;

    /// <summary>
    /// Both shapes must have a rect; their type isn't looked at.
    /// </summary>
    public static bool IsHit(Vector2 p1, GeCollisionData col1, Vector2 p2, GeCollisionData col2)
    {
        GeCollisionRect rect1 = col1.rect!;
        GeCollisionRect rect2 = col2.rect!;
        Vector2 center1 = p1 + col1.offset;
        Vector2 center2 = p2 + col2.offset;
        // The combined bits are 0 only if both angles are exactly 0, so any other angle, even a
        // full turn, takes the longer test.
        return (rect1.angle | rect2.angle) == 0
            ? IsHitSimpleRectBySize(center1, rect1.size, center2, rect2.size)
            : IsHitTurned(center1, rect1, center2, rect2);
    }

    /// <summary>Takes both rectangles as upright, whatever their angles.</summary>
    public static bool IsHitSimpleRect(Vector2 p1, GeCollisionData col1, Vector2 p2, GeCollisionData col2) =>
        IsHitSimpleRectBySize(p1 + col1.offset, col1.rect!.size, p2 + col2.offset, col2.rect!.size);

    /// <summary>
    /// Centres may be apart by half the summed sizes on each axis: widths 4 and 6 reach 5, so a
    /// distance of 5 touches and 5.1 doesn't.
    /// </summary>
    public static bool IsHitSimpleRectBySize(Vector2 p1, Vector2 size1, Vector2 p2, Vector2 size2)
    {
        float distX = p1.X - p2.X;
        float reachX = (size1.X + size2.X) * 0.5f;
        if (distX > reachX || distX < -reachX) return false;

        float distY = p1.Y - p2.Y;
        float reachY = (size1.Y + size2.Y) * 0.5f;
        return distY <= reachY && distY >= -reachY;
    }

    /// <summary>Whether any shape of one set touches any shape of the other.</summary>
    public static bool IsHitSet(Vector2 p1, GeCollisionSet set1, Vector2 p2, GeCollisionSet set2)
    {
        // An empty set on either side touches nothing.
        foreach (GeCollisionData col1 in set1.cols)
        {
            foreach (GeCollisionData col2 in set2.cols)
            {
                if (IsHit(p1, col1, p2, col2)) return true;
            }
        }
        return false;
    }

    /// <summary>
    /// Comparing squares saves a root: radii 2 and 3 still touch at distance 5, as 25 &lt;= 25.
    /// </summary>
    public static bool IsHitCircle(Vector2 p1, float r1, Vector2 p2, float r2) =>
        Vec2f.CalcDist2(p1, p2) <= (r1 + r2) * (r1 + r2);

    private static bool IsHitTurned(Vector2 center1, GeCollisionRect rect1, Vector2 center2, GeCollisionRect rect2)
    {
        Span<Vector2> a = stackalloc Vector2[kCorners];
        Span<Vector2> b = stackalloc Vector2[kCorners];
        // The corners go round the rectangle: top left, bottom left, bottom right, top right. The
        // edge and triangle tests rely on neighbours in the array being neighbours in the shape.
        CalcRectVertex(rect1.size, rect1.angle, center1, out a[0], out a[1], out a[2], out a[3]);
        CalcRectVertex(rect2.size, rect2.angle, center2, out b[0], out b[1], out b[2], out b[3]);
        // The cheap test comes first. If no edges cross, the rectangles are either apart or
        // nested, so a single corner of each is enough to tell.
        return AreBoundsTouching(a, b)
            && (AreEdgesCrossing(a, b) || IsInside(a, b[0]) || IsInside(b, a[0])); // one may lie wholly in the other
    }

    /// <summary>
    /// Compares the upright boxes around both shapes. A miss here is final, but a hit proves
    /// nothing yet, since turned corners leave empty space in their box.
    /// </summary>
    private static bool AreBoundsTouching(ReadOnlySpan<Vector2> a, ReadOnlySpan<Vector2> b)
    {
        Vector2 minA = Vector2.Min(Vector2.Min(a[0], a[1]), Vector2.Min(a[2], a[3]));
        Vector2 maxA = Vector2.Max(Vector2.Max(a[0], a[1]), Vector2.Max(a[2], a[3]));
        Vector2 minB = Vector2.Min(Vector2.Min(b[0], b[1]), Vector2.Min(b[2], b[3]));
        Vector2 maxB = Vector2.Max(Vector2.Max(b[0], b[1]), Vector2.Max(b[2], b[3]));
        return maxA.Y >= minB.Y && minA.Y <= maxB.Y && maxA.X >= minB.X && minA.X <= maxB.X;
    }

    private static bool AreEdgesCrossing(ReadOnlySpan<Vector2> a, ReadOnlySpan<Vector2> b)
    {
        for (int i = 0; i < kCorners; i++)
        {
            // The remainder joins corner 3 back to corner 0, which closes the outline.
            Vector2 end = a[(i + 1) % kCorners];
            for (int k = 0; k < kCorners; k++)
            {
                if (IsCrossLineSegment(a[i], end, b[k], b[(k + 1) % kCorners])) return true;
            }
        }
        return false;
    }

    /// <summary>
    /// Cuts the rectangle along the diagonal from corner 0 to corner 2 and tries both halves.
    /// </summary>
    private static bool IsInside(ReadOnlySpan<Vector2> corners, Vector2 point) =>
        IsIncludeTriangle(corners[0], corners[1], corners[2], point)
        || IsIncludeTriangle(corners[0], corners[2], corners[3], point);
}
