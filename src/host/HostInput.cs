/*
 * Merges keyboard, mouse and pads into one input state for each frame. Poll may run many times
 * between two frames and adds what it sees to a shared static state; Read joins that with what the
 * devices show at the moment, hands it over and empties the collection. No lock guards the shared
 * state, so both belong on one thread.
 */
using Raylib_cs;

namespace Quorvane.Host;

/// <summary>
/// Collects mouse, keyboard and pads between two frames, so that a press shorter than a frame is not lost.
/// </summary>
public static class HostInput
{
    // Physical keys, named after their place on a US keyboard.
    private static readonly (KeyboardKey Key, HostButton Button)[] s_keys =
    [
        (KeyboardKey.Z, HostButton.kA),
        (KeyboardKey.Enter, HostButton.kA),
        (KeyboardKey.Space, HostButton.kA),
        (KeyboardKey.A, HostButton.kB),
        (KeyboardKey.Backspace, HostButton.kB),
        (KeyboardKey.LeftShift, HostButton.kX),
        (KeyboardKey.RightShift, HostButton.kX),
        (KeyboardKey.S, HostButton.kY),
        (KeyboardKey.C, HostButton.kL1),
        (KeyboardKey.X, HostButton.kR1),
        (KeyboardKey.Q, HostButton.kL2),
        (KeyboardKey.E, HostButton.kR2),
        (KeyboardKey.P, HostButton.kPause),
        (KeyboardKey.Left, HostButton.kPadLeft),
        (KeyboardKey.Kp4, HostButton.kPadLeft),
        (KeyboardKey.Right, HostButton.kPadRight),
        (KeyboardKey.Kp6, HostButton.kPadRight),
        (KeyboardKey.Up, HostButton.kPadUp),
        (KeyboardKey.Kp8, HostButton.kPadUp),
        (KeyboardKey.Down, HostButton.kPadDown),
        (KeyboardKey.Kp2, HostButton.kPadDown),
    ];

    private static readonly (GamepadButton Pad, HostButton Button)[] s_padButtons =
    [
        (GamepadButton.RightFaceDown, HostButton.kA),
        (GamepadButton.RightFaceRight, HostButton.kB),
        (GamepadButton.RightFaceLeft, HostButton.kX),
        (GamepadButton.RightFaceUp, HostButton.kY),
        (GamepadButton.LeftTrigger1, HostButton.kL1),
        (GamepadButton.RightTrigger1, HostButton.kR1),
        (GamepadButton.LeftTrigger2, HostButton.kL2),
        (GamepadButton.RightTrigger2, HostButton.kR2),
        (GamepadButton.MiddleRight, HostButton.kPause),
        (GamepadButton.LeftFaceLeft, HostButton.kPadLeft),
        (GamepadButton.LeftFaceRight, HostButton.kPadRight),
        (GamepadButton.LeftFaceUp, HostButton.kPadUp),
        (GamepadButton.LeftFaceDown, HostButton.kPadDown),
    ];

    /// <summary>
    /// The position here is the index into Touches, so there may be no more entries than
    /// HostInputState.kTouches.
    /// </summary>
    private static readonly MouseButton[] s_mouseButtons = [MouseButton.Left, MouseButton.Right];

    /// <summary>
    /// Holds only clicks, the back key and button bits; pointer, stick and held mouse buttons are
    /// read fresh in ReadDevices.
    /// </summary>
    private static readonly HostInputState s_seen = new();

    /// <summary>Plays instead of the devices when set. For tools.</summary>
    public static Action<HostInputState>? Source;

    /// <summary>Takes in the system's events. The oftener it is called, the shorter a press may be.</summary>
    public static void Poll()
    {
        // Events come first, because the pressed and released queries below tell only of the
        // latest poll. The |= then carries a hit over later polls.
        HostWindow.Poll();
        for (int i = 0; i < s_mouseButtons.Length; i++)
        {
            s_seen.Touches[i].WasPressed |= Raylib.IsMouseButtonPressed(s_mouseButtons[i]);
            s_seen.Touches[i].WasReleased |= Raylib.IsMouseButtonReleased(s_mouseButtons[i]);
        }
        s_seen.IsBackPressed |= Raylib.IsKeyPressed(KeyboardKey.Escape);
        // Gathers keys that are down, not their changes: Z down at one poll and up at the next
        // still leaves bit 1 (kA) set for the frame.
        s_seen.Controllers[0].Buttons |= HeldKeys();
        // Slot 0 is the keyboard's, so with four controllers pads 0 to 2 go to slots 1 to 3.
        for (int pad = 0; pad < HostInputState.kControllers - 1; pad++)
            s_seen.Controllers[pad + 1].Buttons |= HeldPadButtons(pad);
    }

    /// <summary>Fills in what happened since the last call.</summary>
    public static void Read(HostInputState state)
    {
        // Cleared first, so whatever the source or the devices leave out reads as not pressed and
        // not connected.
        state.Clear();
        if (Source != null) Source(state);
        else if (HostWindow.IsOpen) ReadDevices(state);
        // Also after a Source has played, or old device presses would turn up once it is removed.
        Forget();
    }

    /// <summary>Drops what was collected and not read yet.</summary>
    public static void Forget() => s_seen.Clear();

    private static void ReadDevices(HostInputState state)
    {
        // Scales from window units to pixels of the picture: in a window 800 wide drawn with 1600
        // pixels, x = 100 becomes 200.
        state.Pointer = Raylib.GetMousePosition() * HostWindow.RenderSize / HostWindow.Size;
        // A click that began and ended between two reads arrives with WasPressed and WasReleased
        // both set and IsHeld false.
        for (int i = 0; i < s_mouseButtons.Length; i++)
            state.Touches[i] = s_seen.Touches[i] with { IsHeld = Raylib.IsMouseButtonDown(s_mouseButtons[i]) };
        state.IsBackPressed = s_seen.IsBackPressed;

        // The keyboard always counts as connected; its arrows act as pad buttons, so its stick
        // stays at zero.
        state.Controllers[0] = new HostControllerState(true, s_seen.Controllers[0].Buttons | HeldKeys(), Vector2.Zero);
        for (int pad = 0; pad < HostInputState.kControllers - 1; pad++)
        {
            // An absent pad keeps its cleared slot, and presses collected before it was unplugged
            // are dropped.
            if (!Raylib.IsGamepadAvailable(pad)) continue;
            uint buttons = s_seen.Controllers[pad + 1].Buttons | HeldPadButtons(pad);
            state.Controllers[pad + 1] = new HostControllerState(true, buttons, Stick(pad));
        }
    }

    private static uint HeldKeys()
    {
        uint held = 0;
        foreach ((KeyboardKey key, HostButton button) in s_keys)
        {
            // Keys that share a button set the same bit, so it stays set until the last of them is
            // let go.
            if (Raylib.IsKeyDown(key)) held |= 1u << (int)button;
        }
        return held;
    }

    private static uint HeldPadButtons(int pad)
    {
        if (!Raylib.IsGamepadAvailable(pad)) return 0;
        uint held = 0;
        foreach ((GamepadButton padButton, HostButton button) in s_padButtons)
        {
            if (Raylib.IsGamepadButtonDown(pad, padButton)) held |= 1u << (int)button;
        }
        return held;
    }

    /// <summary>
    /// The pad's y axis grows downwards, hence the minus.
    /// </summary>
    private static Vector2 Stick(int pad) => new(
        Raylib.GetGamepadAxisMovement(pad, GamepadAxis.LeftX),
        -Raylib.GetGamepadAxisMovement(pad, GamepadAxis.LeftY));
}
