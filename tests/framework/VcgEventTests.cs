/*
 * Tests how VcgEvent turns input samples into touch events. Sample feeds one HostInputState to the
 * static VcgEvent and returns the left button's state as text, so a row of samples reads as a row
 * of frames. Each test starts from the constructor's reset.
 */
using Quorvane.Framework;
using Quorvane.Host;

namespace Quorvane.Tests.Framework;

public class VcgEventTests
{
    private const VcgEventMouse kLeft = VcgEventMouse.kLeft;

    public VcgEventTests()
    {
        VcgEvent.Clear();
        // A sample without a touch must follow Clear, since a button counts again only once it was
        // seen released.
        Sample("");
    }

    /// <summary>Letters: h held at the sample, p pressed and r released since the last one.</summary>
    private static string Sample(string touch, float x = 0f)
    {
        var state = new HostInputState { Pointer = new Vector2(x, 1f) };
        state.Touches[0] = new HostTouchState(touch.Contains('h'), touch.Contains('p'), touch.Contains('r'));
        VcgEvent.Update(state);
        return (VcgEvent.IsTouchDown(kLeft) ? "down " : "") + (VcgEvent.IsTouch(kLeft) ? "held" : "")
            + (VcgEvent.IsTouchUp(kLeft) ? "up" : "");
    }

    /// <summary>
    /// A frame shows either a beginning or an end, so what happens within one sample is spread over
    /// later ones. With "pr pr" the second tap begins only in the third frame, after the first has
    /// shown its end. A dash matches none of the letters and means no touch.
    /// </summary>
    [Theory]
    [InlineData("ph h r -", "down held,held,up,")]
    [InlineData("pr - -", "down held,up,")] // shorter than a frame
    [InlineData("pr pr - - -", "down held,up,down held,up,")] // two quick taps
    [InlineData("ph rph h r", "down held,up,down held,up")] // let go and pressed again within a frame
    [InlineData("ph rpr - -", "down held,up,down held,up")]
    public void EveryTouchShowsItsBeginningAndItsEnd(string samples, string expected) =>
        Assert.Equal(expected, string.Join(",", samples.Split(' ').Select(s => Sample(s))));

    [Fact]
    public void PositionStaysWhereTheTouchWasLastHeld()
    {
        Sample("ph", 10f);
        Assert.False(VcgEvent.IsTouchMove(kLeft));
        Sample("h", 14f);
        Assert.Equal(new Vector2(4f, 0f), VcgEvent.GetMove(kLeft));
        // The pointer is at 50 on release, but the position stays at 14.
        Sample("r", 50f);

        Assert.Equal(14f, VcgEvent.GetPos(kLeft).X);
        Assert.Equal(10f, VcgEvent.GetStartPos(kLeft).X);
        Assert.False(VcgEvent.IsTouchMove(kLeft));
    }

    [Fact]
    public void AfterClearingAHeldButtonCountsOnlyOnceItWasReleased()
    {
        Sample("ph");
        VcgEvent.Clear();
        Assert.False(VcgEvent.IsTouch(kLeft) || VcgEvent.IsTouchUp(kLeft));
        Assert.Equal("", Sample("h"));
        Assert.Equal("", Sample("r"));
        Assert.Equal("down held", Sample("ph"));
    }
}
