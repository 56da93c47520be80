/*
 * Checks the collision tests for rectangles, circles, triangles, line segments and sets of shapes,
 * mostly with pairs of cases just inside and just outside a border. Touching counts as a hit
 * throughout. Where two shapes or segments meet, several tests ask again with the arguments
 * swapped, since the answer must not depend on their order. Rect builds the shapes; its angle is
 * in the integer units of VclMath.kAngle90, not in degrees.
 */
using Quorvane.Stg;

namespace Quorvane.Tests.Stg;

public class GeCollisionTests
{
    private const int k45Degrees = VclMath.kAngle90 / 2;

    [Theory]
    [InlineData(10f, 0f, 0, 0, true)]       // upright 10 x 10 squares whose edges touch
    [InlineData(10.01f, 0f, 0, 0, false)]
    [InlineData(0f, -10.01f, 0, 0, false)]
    [InlineData(14f, 0f, k45Degrees, k45Degrees, true)]
    [InlineData(8f, 8f, k45Degrees, k45Degrees, false)] // diamonds side by side: their bounds overlap, they don't
    [InlineData(11f, 11f, k45Degrees, 0, false)]
    [InlineData(8f, 8f, k45Degrees, 0, true)]
    [InlineData(12f, 0f, k45Degrees, 0, true)]          // only the corner reaches
    [InlineData(12f, 0f, 0, 0, false)]
    public void TurnedAndUprightSquaresMeet(float x, float y, int angle1, int angle2, bool expected)
    {
        // A 10 x 10 square reaches 5 from its centre when upright and about 7.07 along the axes
        // when turned by 45 degrees. Two diamonds therefore meet up to 14.14 apart, and a diamond
        // and an upright square up to 12.07, which is why 12 hits. At (8, 8) two diamonds are 11.3
        // apart across their flat sides, more than the 10 they cover.
        GeCollisionData a = Rect(10, 10, angle1);
        GeCollisionData b = Rect(10, 10, angle2);
        var (at, other) = (new Vector2(100, 100), new Vector2(100 + x, 100 + y));
        Assert.Equal(expected, GeCollision.IsHit(at, a, other, b));
        Assert.Equal(expected, GeCollision.IsHit(other, b, at, a));
    }

    [Fact]
    public void AShapeInsideALargeOneTouchesIt()
    {
        // The outlines do not cross here, so a comparison of edges alone would miss this contact.
        GeCollisionData large = Rect(100, 60, k45Degrees);
        GeCollisionData small = Rect(4, 2, 1000);
        Assert.True(GeCollision.IsHit(Vector2.Zero, large, new Vector2(5, -3), small));
        Assert.True(GeCollision.IsHit(Vector2.Zero, small, new Vector2(5, -3), large));
    }

    [Fact]
    public void OffsetsMoveAShapeWhateverItsAngle()
    {
        // The offset is not turned with the shape: at 90 degrees a turned offset would move it off
        // (50, 0) and the first check would fail.
        foreach (int angle in new[] { 0, VclMath.kAngle90 })
        {
            GeCollisionData shape = Rect(10, 10, angle);
            shape.offset = new Vector2(50, 0);
            Assert.True(GeCollision.IsHit(Vector2.Zero, shape, new Vector2(50, 0), Rect(2, 2, 0)));
            Assert.False(GeCollision.IsHit(Vector2.Zero, shape, Vector2.Zero, Rect(2, 2, 0)));
        }
    }

    [Theory]
    [InlineData(0, 0, 10, 0, 10, 0, 20, 5, true)]  // common end
    [InlineData(0, 0, 10, 0, 5, 0, 20, 0, true)]   // along one line, overlapping
    [InlineData(0, 0, 10, 0, 11, 0, 20, 0, false)] // along one line with a gap
    [InlineData(0, 0, 10, 10, 10, 0, 0, 10, true)]
    [InlineData(0, 0, 10, 10, 6, 4, 9, 1, false)]
    public void SegmentsCross(float x1, float y1, float x2, float y2, float x3, float y3, float x4, float y4, bool expected)
    {
        var (a, b, c, d) = (new Vector2(x1, y1), new Vector2(x2, y2), new Vector2(x3, y3), new Vector2(x4, y4));
        // Passing the points backwards swaps the segments and also their ends. In the last row the
        // lines would cross at (5, 5), but the second segment only begins at (6, 4).
        Assert.Equal(expected, GeCollision.IsCrossLineSegment(a, b, c, d));
        Assert.Equal(expected, GeCollision.IsCrossLineSegment(d, c, b, a));
    }

    [Fact]
    public void BordersBelongToTheirShapes()
    {
        // The centres are 5 apart, just the sum of the radii 2 and 3.
        Assert.True(GeCollision.IsHitCircle(Vector2.Zero, 2, new Vector2(3, 4), 3));
        Assert.False(GeCollision.IsHitCircle(Vector2.Zero, 1.99f, new Vector2(3, 4), 3));
        Assert.True(GeCollision.IsIncludeRectSize(new Vector2(5, -5), Vector2.Zero, new Vector2(10, 10)));
        Assert.False(GeCollision.IsIncludeRectSize(new Vector2(5.01f, 0), Vector2.Zero, new Vector2(10, 10)));
        // The long side is the line x + y = 10, so (5, 5) lies on it and (5.1, 5.1) beyond it.
        var (a, b, c) = (new Vector2(0, 0), new Vector2(10, 0), new Vector2(0, 10));
        Assert.True(GeCollision.IsIncludeTriangle(a, b, c, new Vector2(5, 5)));
        Assert.False(GeCollision.IsIncludeTriangle(a, b, c, new Vector2(5.1f, 5.1f)));
    }

    [Fact]
    public void ASetTouchesWithAnyOfItsShapes()
    {
        GeCollisionData far = Rect(2, 2, 0);
        far.offset = new Vector2(20, 0);
        var set = new GeCollisionSet { cols = [Rect(2, 2, k45Degrees), far] };
        // Work and ArrayWork1 are static and shared, so the test fills them itself before use.
        GeCollisionData.ArrayWork1[0] = Rect(2, 2, 0);
        GeCollisionSet.Work.cols = GeCollisionData.ArrayWork1;

        // The far shape covers x from 19 to 21 and the other from 20 to 22. At 10 the other falls
        // between both shapes, and a set without shapes hits nothing even at the same place.
        Assert.True(GeCollision.IsHitSet(Vector2.Zero, set, new Vector2(21, 0), GeCollisionSet.Work));
        Assert.False(GeCollision.IsHitSet(Vector2.Zero, set, new Vector2(10, 0), GeCollisionSet.Work));
        Assert.False(GeCollision.IsHitSet(Vector2.Zero, new GeCollisionSet(), Vector2.Zero, GeCollisionSet.Work));
    }

    private static GeCollisionData Rect(float width, float height, int angle) =>
        new(GeCollisionType.kRect, new GeCollisionRect(width, height, angle));
}
