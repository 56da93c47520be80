/*
 * Pins down how float colours become packed 32-bit ones and back, byte by byte.
 */
namespace Quorvane.Tests.Core;

public class ColorTests
{
    [Fact]
    public void ColoursPackWithRedLowest()
    {
        Assert.Equal(0xFFFFFFFFu, new Color4f(1, 1, 1, 1).ToU32());
        Assert.Equal(0xFF0000FFu, Color4f.Red.ToU32());
        Assert.Equal(0xFFFF0000u, Color4f.Red.ToU32ARGB());
        Assert.Equal(0x40332211u, ColorU32.SetAlpha(ColorU32.MakeColorU32i(0x11, 0x22, 0x33, 0x44), 0x40));
    }

    /// <summary>
    /// Scaled by 255 and cut off, not rounded: 0.5 gives 127.5 and so 127.
    /// </summary>
    [Theory]
    [InlineData(0.5f, 127)]
    [InlineData(0.81f, 206)]
    [InlineData(0.1f, 25)]
    [InlineData(0.999f, 254)]
    public void ChannelsTruncate(float channel, int expected) => Assert.Equal(expected, new Color4f(channel).ToColor32().g);

    [Fact]
    public void PackedColoursSurviveTheWayThroughFloats()
    {
        // The factor puts b into all four bytes; cutting off must not turn any into b - 1.
        for (uint b = 0; b < 256; b++) Assert.Equal(b * 0x01010101, Color4f.FromU32(b * 0x01010101).ToU32());
    }

    /// <summary>
    /// 1.01 scales to 257, whose ninth bit would spill into green.
    /// </summary>
    [Fact]
    public void AnOverbrightChannelLeavesItsNeighboursAlone() =>
        Assert.Equal(0u, new Color4f(1.01f, 0f, 0f, 0f).ToU32() & 0xFFFFFF00);
}
