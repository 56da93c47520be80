/*
 * Draws from the shared generator with a fixed seed, so that a failure repeats. Integer bounds
 * include both ends, and float bounds may come in either order.
 */
namespace Quorvane.Tests.Core;

public class VclRandomTests
{
    [Fact]
    public void DrawsStayWithinTheirBounds()
    {
        VclRandom.SetSeed(1);
        var seen = new HashSet<int>();
        for (int i = 0; i < 10000; i++)
        {
            Assert.InRange(VclRandom.Randf(), 0f, 0.99999999f);
            Assert.InRange(VclRandom.RandfBound(-2f, -8f), -8f, -2f);
            Assert.InRange(VclRandom.RandAngle(), 0, 65535);
            seen.Add(VclRandom.RandiBound(-1, 2));
        }
        Assert.Equal([-1, 0, 1, 2], seen.Order());
    }

    [Fact]
    public void EmptyRangesGiveTheirStart()
    {
        // Without room to draw, the lower bound comes back, even when the upper one lies below it.
        Assert.Equal(0, VclRandom.RandiUniform(0));
        Assert.Equal(5, VclRandom.RandiBound(5, 5));
        Assert.Equal(5, VclRandom.RandiBound(5, 1));
    }
}
