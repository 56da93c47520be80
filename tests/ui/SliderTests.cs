/*
 * Moves a slider by finger, double tap and keys, and checks its value and the events it tells. The
 * constructor lays the bar from 100 to 200 with the pin at 100, and both handlers write into
 * m_events, so the order of events is checked too. Move is one frame of touch and Update; Tap is
 * built from it.
 */
using Quorvane.Tests.House;
using Quorvane.Ui;

namespace Quorvane.Tests.Ui;

[Collection(SharedState.kName)]
public class SliderTests : WidgetRoom
{
    private readonly SysUISlider m_slider;
    private readonly List<string> m_events = [];

    public SliderTests()
    {
        // A bar from 100 to 200, so that its percentage is the way.
        m_slider = new SysUISlider { Pos = new Point3f(150, 100, 0), Size = new Vector2(100, 10), Value = 0 };
        m_slider.SetEventChangeVal(_ => m_events.Add("change"));
        m_slider.SetEventTouchUp(_ => m_events.Add("up"));
        m_slider.Update(1);
    }

    /// <summary>
    /// Steps of 3 down from 10 give 10, 7, 4 and 1, so a finger far to the left ends at 1 and not
    /// at 0. A step of 0 means no steps.
    /// </summary>
    [Theory]
    [InlineData(100, 10, 44, 40)]
    [InlineData(100, 10, 45, 50)] // half-way goes up
    [InlineData(10, 3, 99, 10)]
    [InlineData(10, 3, 40, 4)]
    [InlineData(10, 3, -50, 1)] // steps count from the greatest value
    [InlineData(100, 0, 44, 44)]
    public void ThePinTakesTheNearestStep(float max, float step, float way, float value)
    {
        m_slider.MaxValue = max;
        m_slider.Step = step;
        // The finger holds the pin 10 to the right of its middle, so 110 + way brings the pin to
        // 100 + way.
        Move(110); // on the pin's edge: it keeps its distance from the finger
        Move(110 + way);
        Move(110 + way); // held still, it tells nothing
        Move(null);
        Assert.Equal(value, m_slider.Value, 1e-4f);
        Assert.Equal(["change", "up"], m_events);
    }

    [Fact]
    public void TwoTapsOnThePinRestoreTheDefault()
    {
        m_slider.ActivateDoubleTapToDefault(true, 0.5f);
        Move(null);
        Tap(100);
        Assert.Equal(0, m_slider.Value);
        m_events.Clear();
        Tap(100);
        Assert.Equal(0.5f, m_slider.Value);
        Assert.Equal(["change", "up"], m_events);

        // The pin now stands at 150. Had these taps counted, the value would go back to 0.5 after
        // it is set to 0.
        Tap(20); // beside the pin
        Tap(20);
        m_slider.Value = 0;
        Tap(20);
        Assert.Equal(0, m_slider.Value);
    }

    [Fact]
    public void KeysStepTheSliderWithinItsRange()
    {
        m_slider.Step = 0.25f;
        SysGameControllerUtil.ExecRightSelected(m_slider, 3);
        Assert.Equal(0.75f, m_slider.Value);
        // The value stops at 1, so one step left gives 0.75; without the limit it would be 1.25.
        SysGameControllerUtil.ExecRightSelected(m_slider, 3);
        SysGameControllerUtil.ExecLeftSelected(m_slider);
        Assert.Equal(0.75f, m_slider.Value);
        m_slider.EnableEvent = false;
        SysGameControllerUtil.ExecLeftSelected(m_slider);
        Assert.Equal(0.75f, m_slider.Value);
        Assert.Equal(6, m_events.Count);
    }

    private void Move(float? x)
    {
        Touch(x);
        m_slider.Update(1);
    }

    private void Tap(float x)
    {
        // The finger is lifted within each tap, so the next one begins a new touch.
        Move(x);
        Move(null);
        Move(null);
    }
}
