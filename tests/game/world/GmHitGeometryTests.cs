/*
 * Checks helpers that need no running world, so no play room is opened: the crossing of two lines,
 * the point where a beam enters a turned rectangle, and the text of the time left.
 */
using Quorvane.Game;

namespace Quorvane.Tests.Game;

public class GmHitGeometryTests
{
    [Theory]
    [InlineData(0, 0, 4, 4, 0, 4, 4, 0, true, 2, 2)]
    [InlineData(0, 0, 4, 0, 4, -1, 4, 1, true, 4, 0)] // an end is part of the line
    [InlineData(0, 0, 1, 1, 0, 4, 4, 0, false, 0, 0)]
    [InlineData(0, 0, 4, 0, 1, 0, 3, 0, false, 0, 0)] // side by side is no crossing
    public void LinesCross(
        float x0, float y0, float x1, float y1, float x2, float y2, float x3, float y3, bool isCrossing, float x, float y)
    {
        bool result = GmHit.CalcIntersection(new(x0, y0), new(x1, y1), new(x2, y2), new(x3, y3), out Vector2 crossing);
        Assert.Equal(isCrossing, result);
        // The point is checked after a miss too, where the rows expect (0, 0).
        Assert.Equal(new Vector2(x, y), crossing);
    }

    [Fact]
    public void ABeamEndsWhereItEntersATurnedEnemy()
    {
        // At x = 5 the lower right edge, where x + y = 10, gives y = 5; the beam comes from y =
        // 100 and meets that edge before the one at (5, -5).
        Vector2[] diamond = [new(0, -10), new(-10, 0), new(0, 10), new(10, 0)];
        Assert.True(GmHit.CalcIntersectionLineAndRect(new(5, 100), new(5, -100), diamond, out Vector2 entry));
        Assert.Equal(new Vector2(5, 5), entry);
        // A beam that misses gives back its own start.
        Assert.False(GmHit.CalcIntersectionLineAndRect(new(50, 100), new(50, -100), diamond, out Vector2 start));
        Assert.Equal(new Vector2(50, 100), start);
    }

    [Theory]
    [InlineData(0, "000000")]
    [InlineData(59, "009833")]
    [InlineData(600, "100000")]
    [InlineData(750, "125000")]
    [InlineData(7200, "1200000")]
    public void TheTimeLeftIsWrittenInSecondsAndFourMoreDigits(float frames, string expected)
    {
        // At 60 frames a second, 750 frames are 12.5 seconds, written as 12 and 5000.
        Span<char> text = stackalloc char[16];
        Assert.Equal(expected, text[..GmGameInfoOnBG.WriteTime(frames, text)].ToString());
    }
}
