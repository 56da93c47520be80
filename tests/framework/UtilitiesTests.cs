/*
 * Tests number and time texts, interpolation by rate and the quadratic curve. These are plain
 * calculations, so each test compares results directly. Where a function writes into a VclString,
 * the test starts it with old text or little room to show whether it appends, clears or grows.
 */
using Quorvane.Framework;

namespace Quorvane.Tests.Framework;

public class UtilitiesTests
{
    [Theory]
    [InlineData(0UL, false, 12, "0")]
    [InlineData(999UL, false, 12, "999")]
    [InlineData(1234567UL, false, 12, "1 234 567")]
    [InlineData(1000005UL, false, 12, "1 000 005")]
    [InlineData(12UL, true, 6, "000 012")]
    [InlineData(12345UL, false, 4, "9 999")]
    [InlineData(ulong.MaxValue, true, 20, "18 446 744 073 709 551 615")]
    public void NumbersAreGrouped(ulong number, bool fillZero, int digits, string expected)
    {
        Assert.Equal(expected, GeNumericUtil.GetGroupingNumber(number, fillZero, digits));
        var text = new VclString("x", 2);
        // Appends because isClearStr is false, and has to grow beyond the initial capacity of 2.
        GeNumericUtil.GetGroupingNumber(number, text, isClearStr: false, fillZero, digits);
        Assert.Equal("x" + expected, text.ToString());
    }

    [Theory]
    [InlineData(0UL, "00h00m00s")]
    [InlineData(216000UL * 9 + 3600 * 59 + 60 * 7 + 59, "09h59m07s")]
    [InlineData(216000UL * 1234, "1234h00m00s")]
    public void PlayTimeHasTwoDigitsAtLeast(ulong frames, string expected) =>
        Assert.Equal(expected, GeNumericUtil.GetFrameToHourStrWithSymbol(frames, new VclString("old", 4)).ToString());

    [Fact]
    public void MinutesMayShowHundredths()
    {
        var text = new VclString(8);
        Assert.Equal("99:59", GeNumericUtil.GetFrameToMinStr(359940, false, text).ToString());
        // The remaining 30 frames are half a second, hence .50.
        Assert.Equal("01:02.50", GeNumericUtil.GetFrameToMinStr(3600 + 120 + 30, true, text).ToString());
    }

    [Fact]
    public void NumberTextsAreKept()
    {
        Assert.Equal("-12", GeStringBuf.UIntToString(-12));
        Assert.Equal("4294967295", GeStringBuf.UIntToString(uint.MaxValue));
        // The same instance comes back for equal values, whether asked for as int or uint.
        Assert.Same(GeStringBuf.UIntToString(9999), GeStringBuf.UIntToString(9999u));
    }

    [Theory]
    [InlineData(0f, 100f)]
    [InlineData(1f, 80f)]
    [InlineData(2f, 64f)]
    [InlineData(0.5f, 89.44272f)]
    [InlineData(2.25f, 60.52748f)]
    [InlineData(11f, 8.589935f)]
    public void TheWayLeftShrinksByTheRateOfEachFrame(float frames, float expected)
    {
        // What is left is 100 * (1 - 0.2) ^ frames, also for broken frames: 2 gives 64, and 0.5
        // gives 100 * sqrt(0.8) = 89.44.
        Assert.Equal(expected, GeUtility.InterpolationRateInFrameFloat(100f, 0f, 0.2f, frames), 1e-4f);
        Vector2 both = GeUtility.InterpolationRateInFrameVec2f(new Vector2(110, -90), new Vector2(10, 10), 0.2f, frames);
        Assert.Equal(new Vector2(10 + expected, 10 - expected), both, new NearVector());
    }

    [Fact]
    public void TheCurveLeansTowardsItsMiddlePoint()
    {
        var (a, b, c) = (new Vector2(0, 0), new Vector2(10, 20), new Vector2(20, 0));
        Assert.Equal(a, GeBezier.Quadratic(0, a, b, c));
        Assert.Equal(new Vector2(10, 10), GeBezier.Quadratic(0.5f, a, b, c));
        Assert.Equal(c, GeBezier.Quadratic(1, a, b, c));
    }

    private sealed class NearVector : IEqualityComparer<Vector2>
    {
        public bool Equals(Vector2 a, Vector2 b) => Vector2.Distance(a, b) < 1e-3f;
        /// <summary>
        /// Vectors that count as equal must share a hash code, and near ones differ in their own,
        /// so a constant is used.
        /// </summary>
        public int GetHashCode(Vector2 v) => 0;
    }
}
