/*
 * Checks the integer angles, 65536 to a full turn, and the vectors made from them. Results are
 * compared exactly, not within a tolerance, so a change in a table, in rounding or in the order of
 * float operations shows up here.
 */
using System.Runtime.InteropServices;

namespace Quorvane.Tests.Core;

public class VclMathTests
{
    [Fact]
    public void TablesAreTheSameOnEveryMachine()
    {
        // A quarter turn with both ends, and arc cosines from -1 to 1 in steps of 1/16384. The
        // checksum covers the raw bits, so a difference in the last place of one value is enough
        // to fail.
        float[] sines = Enumerable.Range(0, 16385).Select(VclMath.Sin).ToArray();
        int[] angles = Enumerable.Range(0, 32769).Select(i => VclMath.Acos(i / 16384f - 1f)).ToArray();
        Assert.Equal(0x721C79D6u, Crc32(MemoryMarshal.AsBytes(sines.AsSpan())));
        Assert.Equal(0x724314B7u, Crc32(MemoryMarshal.AsBytes(angles.AsSpan())));
    }

    [Fact]
    public void SineFoldsEveryAngleIntoItsQuarter()
    {
        Assert.Equal(0.70710677f, VclMath.Sin(8192));
        Assert.Equal(1f, VclMath.Sin(65536 + 16384));
        Assert.Equal(0f, VclMath.Cos(16384));
        // Mirrored, negated and shifted by three turns, an angle must give exactly the same value,
        // sign aside.
        for (int a = 0; a <= 32768; a += 77)
        {
            Assert.Equal(VclMath.Sin(32768 - a), VclMath.Sin(a));
            Assert.Equal(-VclMath.Sin(a), VclMath.Sin(-a));
            Assert.Equal(VclMath.Sin(a), VclMath.Sin(a - 3 * 65536));
        }
    }

    /// <summary>
    /// 125 degrees are 22755.56 units and become 22755; -0.001 is -0.18 and becomes 0, not -1.
    /// </summary>
    [Theory]
    [InlineData(90f, 16384)]
    [InlineData(-90f, -16384)]
    [InlineData(360f, 65536)]
    [InlineData(125f, 22755)]
    [InlineData(330f, 60074)]
    [InlineData(235f, 42780)]
    [InlineData(-0.001f, 0)]
    public void DegreesTruncateTowardsZero(float degrees, int angle) => Assert.Equal(angle, VclMath.Deg2Ang(degrees));

    [Fact]
    public void EveryAngleSurvivesTheWayThroughDegrees()
    {
        // As Deg2Ang cuts off, a degree value only slightly too small would lose a unit.
        for (int a = 0; a < 65536; a++) Assert.Equal(a, VclMath.Deg2Ang(VclMath.Ang2Deg(a)));
    }

    /// <summary>
    /// The result lies above -32768 and up to 32768: 32769 less a full turn is -32767, and -32768
    /// becomes its positive twin.
    /// </summary>
    [Theory]
    [InlineData(32768, 32768)]
    [InlineData(32769, -32767)]
    [InlineData(-32768, 32768)]
    [InlineData(-1, -1)]
    [InlineData(65536, 0)]
    public void TheShortestTurnKeepsHalfATurnPositive(int angle, int expected) =>
        Assert.Equal(expected, VclMath.AngleToWithin180(angle));

    /// <summary>
    /// Unlike AngleToWithin180, this can give -32768, just above the negative x axis. For (100, 1)
    /// the exact angle would be 104; the table gives 115.
    /// </summary>
    [Theory]
    [InlineData(1f, 1f, 8192)]
    [InlineData(0f, -1f, -16384)]
    [InlineData(-1f, 0f, 32768)]
    [InlineData(-5f, -0.001f, -32768)]
    [InlineData(3f, 4f, 9672)]
    [InlineData(100f, 0.5f, 0)] // the table is coarse beside the x axis
    [InlineData(100f, 1f, 115)]
    [InlineData(1e-6f, 1e-6f, 16384)] // too short to have a direction, but not nothing
    [InlineData(0f, 0f, 0)]
    public void AVectorKnowsItsAngle(float x, float y, int angle) => Assert.Equal(angle, new Vector2(x, y).CalcAngle());

    [Fact]
    public void VectorsOfAnglesPointRightThenDown()
    {
        Assert.Equal(new Vector2(1, 0), Vec2f.MakeVector(0, 1));
        Assert.Equal(new Vector2(0, 1), Vec2f.MakeVector(16384, 1));
        // Start plus speed times time plus half the acceleration times time squared: 2*4 = 8, and
        // 0.5*16/2 = 4.
        Assert.Equal(new Vector2(8, 4), VclMath.CalcPos2f(Vector2.Zero, new Vector2(2, 0), new Vector2(0, 0.5f), 4));
    }

    [Fact]
    public void DirectionsOfNearlyNothingAreNothing()
    {
        // Below a small length both direction and distance are zero, which avoids dividing by next
        // to nothing.
        Assert.Equal(Vector2.Zero, Vec2f.Dir(Vector2.Zero, new Vector2(0.00001f, 0), out float dist));
        Assert.Equal(0f, dist);
        Assert.Equal(new Vector2(0, -1), Vec2f.Dir(new Vector2(5, 5), new Vector2(5, 2), out dist));
        Assert.Equal(3f, dist);
        // The length of 10 is cut to 5 and the direction kept.
        Assert.Equal(new Vector2(3, 4), Vec2f.CalcVector(Vector2.Zero, new Vector2(6, 8), max: 5));
    }

    /// <summary>
    /// The common CRC-32, bit by bit: the polynomial is mixed in when the bit shifted out is 1.
    /// </summary>
    private static uint Crc32(ReadOnlySpan<byte> bytes)
    {
        uint crc = uint.MaxValue;
        foreach (byte b in bytes)
        {
            crc ^= b;
            for (int bit = 0; bit < 8; bit++) crc = (crc >> 1) ^ ((crc & 1) * 0xEDB88320);
        }
        return ~crc;
    }
}
