/*
 * Checks VclString, which keeps one character buffer and rewrites it, so that changing texts need
 * no new strings.
 */
namespace Quorvane.Tests.Core;

public class VclStringTests
{
    [Fact]
    public void ATextIsRebuiltInPlaceAndGrowsWhenItMust()
    {
        var text = new VclString("old", 4);
        char[] buffer = text.Buffer;
        // "AP " fits into four characters, so the buffer must stay; the eight of the next text
        // make it grow.
        Assert.Same(buffer, text.Set("AP").Append(' ').Buffer);
        Assert.Equal("AP 12\n-7", text.Append(12).Append('\n').Append(new VclString("-7", 2)).ToString());
        Assert.Equal(2, text.GetLineCount());
        // A text set to itself must not be emptied before it is copied.
        Assert.Equal("AP 12\n-7", text.Set(text).ToString());
        Assert.True(VclString.IsNullOrEmpty(text.Set((string?)null)));
    }

    [Fact]
    public void IntegersAreWrittenInFull()
    {
        var text = new VclString(0);
        // The smallest values have no positive counterpart in their type, so simply negating them
        // would overflow.
        Assert.Equal("-2147483648", text.Set(int.MinValue).ToString());
        Assert.Equal("-9223372036854775808", text.Set(long.MinValue).ToString());
        Assert.Equal("18446744073709551615", text.Set(ulong.MaxValue).ToString());
    }

    [Fact]
    public void ANumberMakesNoGarbage()
    {
        var text = new VclString(32);
        // Goes through the code once before measuring, so that one-time costs do not count.
        text.Set(1).Append(2UL);
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < 1000; i++) text.Set(i).Append(' ').Append((ulong)i);
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    }
}
