/*
 * Feeds made-up mouse, keyboard and controller input to the static input classes. A test sets the
 * properties, and Sample turns them into one frame of host state and passes it on. The constructor
 * clears what earlier tests left and samples once with nothing pressed.
 */
using Quorvane.Framework;
using Quorvane.Host;

namespace Quorvane.Tests.Stg;

/// <summary>Holds mouse and keyboard for a test: set what is pressed, then let a frame sample it.</summary>
internal sealed class PlayerHands
{
    private readonly HostInputState m_state = new();

    public PlayerHands()
    {
        VcgEvent.Clear();
        VcgGameController.Clear();
        VcgGameController.SetPriorControllerIndex(0);
        Sample();
    }

    public bool Left { get; set; }

    public bool Right { get; set; }

    public Vector2 Pointer { get; set; }

    /// <summary>With y pointing up.</summary>
    public Vector2 Stick { get; set; }

    public HashSet<VcgGameControllerInput.Button> Buttons { get; } = [];

    public void Sample()
    {
        m_state.Pointer = Pointer;
        // The old IsHeld is read before it is replaced: holding Left for two samples reports a
        // press only in the first, and letting go reports one release.
        m_state.Touches[0] = new HostTouchState(Left, Left && !m_state.Touches[0].IsHeld, !Left && m_state.Touches[0].IsHeld);
        m_state.Touches[1] = new HostTouchState(Right, Right && !m_state.Touches[1].IsHeld, !Right && m_state.Touches[1].IsHeld);
        uint buttons = 0;
        // A button's enum value is the number of its bit.
        foreach (VcgGameControllerInput.Button button in Buttons) buttons |= 1u << (int)button;
        m_state.Controllers[0] = new HostControllerState(true, buttons, Stick);
        VcgEvent.Update(m_state);
        VcgGameController.Update(m_state);
    }
}
