/*
 * Tests how VcgGameController turns raw controller states into presses, repeats, directions and
 * the choice of the controller that leads the menus. A test changes m_state through Hold and
 * passes it to Update, and only then do the inputs show the change. The controller class is
 * static, so Reset runs before and after each test.
 */
using Quorvane.Framework;
using Quorvane.Host;
using Button = Quorvane.Framework.VcgGameControllerInput.Button;

namespace Quorvane.Tests.Framework;

public sealed class VcgGameControllerTests : IDisposable
{
    private readonly HostInputState m_state = new();

    public VcgGameControllerTests() => Reset();

    public void Dispose() => Reset();

    private void Reset()
    {
        m_state.Clear();
        // Connects controller 0 with nothing pressed. The callback is removed before Update so
        // that a handler from an earlier test cannot fire.
        Hold(0);
        VcgGameController.OnDisconnect = null;
        VcgGameController.Clear();
        VcgGameController.SetPriorControllerIndex(0);
        VcgGameController.Update(m_state);
    }

    /// <summary>
    /// Replaces the whole state: a call without a button lets go of everything but keeps the
    /// controller connected.
    /// </summary>
    private void Hold(int controller, Button? button = null, Vector2 stick = default) =>
        m_state.Controllers[controller] = new HostControllerState(true, button is { } b ? 1u << (int)b : 0, stick);

    [Fact]
    public void HeldButtonRepeatsAfterAWaitInShortIntervals()
    {
        VcgGameControllerInput input = VcgGameController.GetInput(0);
        Hold(0, Button.kA);
        List<int> repeats = [];
        List<uint> counts = [];
        for (int update = 0; update < 35; update++)
        {
            VcgGameController.Update(m_state);
            Assert.Equal(update == 0, input.IsDown(Button.kA));
            if (input.IsRepeat(Button.kA)) repeats.Add(update);
            if (update >= 29) counts.Add(input.GetRepeatCount(Button.kA));
        }
        // The press itself counts as a repeat at update 0, though the count stays 0 until the
        // first real one at 30; from there it goes up every second update.
        Assert.Equal([0, 30, 32, 34], repeats);
        Assert.Equal([0u, 1, 1, 2, 2, 3], counts);

        Hold(0);
        VcgGameController.Update(m_state);
        Assert.False(input.IsPress(Button.kA) || input.IsRepeat(Button.kA));
        Assert.Equal(0u, input.GetRepeatCount(Button.kA));
    }

    /// <summary>
    /// The dead zone is 0.2 and the rest is stretched to the full range: (0.5 - 0.2) / 0.8 = 0.375.
    /// The direction button needs a stronger push than the axis.
    /// </summary>
    [Theory]
    [InlineData(0.15f, 0f, 0f, false)] // resting sticks are never quite centred
    [InlineData(0.5f, 0f, 0.375f, false)]
    [InlineData(0.8f, 0f, 0.75f, true)]
    [InlineData(1f, 0f, 1f, true)]
    public void StickIsStretchedOutsideItsDeadZone(float x, float y, float expected, bool isButton)
    {
        Hold(0, stick: new Vector2(x, y));
        VcgGameController.Update(m_state);
        VcgGameControllerInput input = VcgGameController.GetInput(0);
        Assert.Equal(expected, input.GetDirectionAxisX(), 5);
        Assert.Equal(isButton, input.IsPress(Button.kDirRight));
    }

    [Fact]
    public void DPadSteersWhileTheStickRests()
    {
        Hold(0, Button.kPadUp);
        VcgGameController.Update(m_state);
        VcgGameControllerInput input = VcgGameController.GetInput(0);
        Assert.Equal((0f, 1f), (input.GetDirectionAxisX(), input.GetDirectionAxisY()));
        Assert.True(input.IsDown(Button.kDirUp));
    }

    [Fact]
    public void MenusFollowTheControllerThatThePlayerTakesUp()
    {
        Hold(0, Button.kA);
        Hold(2, Button.kA);
        VcgGameController.Update(m_state);
        Assert.Same(VcgGameController.GetInput(0), VcgGameController.GetPriorInput()); // still in use

        Hold(0);
        Hold(2);
        // An update with both at rest ends the use of controller 0; while it was held, controller
        // 2 could not take over.
        VcgGameController.Update(m_state);
        Hold(2, stick: new Vector2(0f, -0.4f)); // steers the ship, but is no press yet
        VcgGameController.Update(m_state);
        Assert.Same(VcgGameController.GetInput(2), VcgGameController.GetPriorInput());

        bool isTold = false;
        VcgGameController.OnDisconnect = () => isTold = true;
        // The default state is a disconnected controller. The lead then returns to controller 0,
        // the only one left.
        m_state.Controllers[2] = default;
        VcgGameController.Update(m_state);
        Assert.True(isTold);
        Assert.Same(VcgGameController.GetInput(0), VcgGameController.GetPriorInput());
        Assert.Equal(1, VcgGameController.GetCount());
    }
}
