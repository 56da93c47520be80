using Quorvane.Host;

namespace Quorvane.Framework;

/// <summary>One controller, keyboard or pad, as sampled at the beginning of the frame.</summary>
public sealed class VcgGameControllerInput
{
    public enum Button
    {
        kPause = HostButton.kPause,
        kA = HostButton.kA,
        kB = HostButton.kB,
        kX = HostButton.kX,
        kY = HostButton.kY,
        kL1 = HostButton.kL1,
        kR1 = HostButton.kR1,
        kL2 = HostButton.kL2,
        kR2 = HostButton.kR2,
        kPadLeft = HostButton.kPadLeft,
        kPadRight = HostButton.kPadRight,
        kPadUp = HostButton.kPadUp,
        kPadDown = HostButton.kPadDown,

        // Either the d-pad or the stick.
        kDirLeft,
        kDirRight,
        kDirUp,
        kDirDown,
        kNum,
    }

    private const int kRepeatWait = 30;
    private const int kRepeatInterval = 2;
    private const float kDeadZone = 0.2f;
    private const float kStickAsButton = 0.5f;
    private const int kNotHeld = -1;

    private readonly int[] m_heldUpdates = new int[(int)Button.kNum]; // 0 on the update on which it went down
    private uint m_ignored;
    private Vector2 m_direction;

    public VcgGameControllerInput() => Array.Fill(m_heldUpdates, kNotHeld);

    public bool IsConnected { get; private set; }

    /// <summary>Whether a button is held or the stick off its centre.</summary>
    internal bool IsAnyHeld { get; private set; }

    internal bool IsAnyDown { get; private set; }

    public bool IsPress(Button button) => m_heldUpdates[(int)button] >= 0;

    public bool IsDown(Button button) => m_heldUpdates[(int)button] == 0;

    /// <summary>On the press, and once the button was held for a while in short intervals.</summary>
    public bool IsRepeat(Button button)
    {
        int held = m_heldUpdates[(int)button];
        return held == 0 || (held >= kRepeatWait && (held - kRepeatWait) % kRepeatInterval == 0);
    }

    /// <summary>How often the held button has repeated, the press itself not counted.</summary>
    public uint GetRepeatCount(Button button)
    {
        int held = m_heldUpdates[(int)button];
        return held < kRepeatWait ? 0 : (uint)((held - kRepeatWait) / kRepeatInterval + 1);
    }

    /// <summary>-1 left to 1 right, of the stick or, while that is centred, of the d-pad.</summary>
    public float GetDirectionAxisX() => m_direction.X;

    /// <summary>-1 down to 1 up.</summary>
    public float GetDirectionAxisY() => m_direction.Y;

    /// <summary>Lets go of everything; what is held now counts again only after its release.</summary>
    internal void Clear()
    {
        Array.Fill(m_heldUpdates, kNotHeld);
        m_ignored = uint.MaxValue;
        m_direction = Vector2.Zero;
        IsAnyHeld = IsAnyDown = false;
    }

    internal void Update(in HostControllerState state)
    {
        IsConnected = state.IsConnected;
        Vector2 stick = OutsideDeadZone(state.Stick);
        uint held = state.Buttons | Directions(state.Buttons, stick);
        m_ignored &= held;
        held &= ~m_ignored;

        bool isStickHeld = stick != Vector2.Zero;
        IsAnyHeld = held != 0 || isStickHeld;
        IsAnyDown = isStickHeld && m_direction == Vector2.Zero;
        for (int i = 0; i < m_heldUpdates.Length; i++)
        {
            m_heldUpdates[i] = (held & (1u << i)) != 0 ? m_heldUpdates[i] + 1 : kNotHeld;
            IsAnyDown |= m_heldUpdates[i] == 0;
        }
        m_direction = stick != Vector2.Zero ? stick : DPad();
    }

    private static Vector2 OutsideDeadZone(Vector2 stick)
    {
        float length = stick.Length();
        return length <= kDeadZone ? Vector2.Zero : stick * (MathF.Min((length - kDeadZone) / (1f - kDeadZone), 1f) / length);
    }

    private static uint Directions(uint buttons, Vector2 stick)
    {
        uint directions = 0;
        if (IsSet(buttons, Button.kPadLeft) || stick.X < -kStickAsButton) directions |= 1u << (int)Button.kDirLeft;
        if (IsSet(buttons, Button.kPadRight) || stick.X > kStickAsButton) directions |= 1u << (int)Button.kDirRight;
        if (IsSet(buttons, Button.kPadUp) || stick.Y > kStickAsButton) directions |= 1u << (int)Button.kDirUp;
        if (IsSet(buttons, Button.kPadDown) || stick.Y < -kStickAsButton) directions |= 1u << (int)Button.kDirDown;
        return directions;
    }

    private static bool IsSet(uint buttons, Button button) => (buttons & (1u << (int)button)) != 0;

    private Vector2 DPad() => new(
        Axis(Button.kPadLeft, Button.kPadRight),
        Axis(Button.kPadDown, Button.kPadUp));

    private float Axis(Button negative, Button positive) =>
        (IsPress(positive) ? 1f : 0f) - (IsPress(negative) ? 1f : 0f);
}
