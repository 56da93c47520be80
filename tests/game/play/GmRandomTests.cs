using Quorvane.Game;

namespace Quorvane.Tests.Game;

public class GmRandomTests
{
    /// <summary>
    /// The runtime's own seeded generator follows the same recipe, so it serves as a second opinion; the game doesn't
    /// use it because nobody promises that it stays.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(12345)]
    [InlineData(int.MinValue)]
    [InlineData(int.MaxValue)]
    public void ASeedAlwaysGivesTheSameNumbers(int seed)
    {
        GmRandom.Reset(seed);
        var expected = new Random(seed);
        for (int i = 0; i < 500; i++)
        {
            Assert.Equal((uint)expected.Next(), GmRandom.Randi());
            Assert.Equal((float)expected.NextDouble(), GmRandom.Randf());
            Assert.Equal(expected.Next(-3, 8), GmRandom.RandiBound(-3, 7));
            Assert.Equal(expected.Next(0, 65536), GmRandom.RandAngle());
            Assert.Equal(expected.Next(int.MinValue, int.MaxValue), GmRandom.RandiBound(int.MinValue, int.MaxValue - 1));
        }
    }

    [Fact]
    public void AResetBeginsAgainOnTheNextDraw()
    {
        GmRandom.Reset(7);
        (uint, uint) first = (GmRandom.Randi(), GmRandom.Randi());
        GmRandom.Reset(-7); // the sign of a seed doesn't count
        Assert.Equal(first, (GmRandom.Randi(), GmRandom.Randi()));
    }

    [Fact]
    public void BoundsAreIncludedAndMustNotCross()
    {
        Assert.Equal(5, GmRandom.RandiBound(5, 5));
        Assert.Equal(0u, GmRandom.RandiUniform(0));
        Assert.Throws<ArgumentOutOfRangeException>(() => GmRandom.RandiBound(7, 5));
        float value = GmRandom.RandfBound(2f, 3f);
        Assert.InRange(value, 2f, 3f);
    }
}
