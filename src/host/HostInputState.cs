namespace Quorvane.Host;

/// <summary>What the player did since the last frame.</summary>
public sealed class HostInputState
{
    public const int kTouches = 2;
    public const int kControllers = 4;

    /// <summary>In pixels of the picture from the upper left corner.</summary>
    public Vector2 Pointer;

    /// <summary>The left and the right mouse button.</summary>
    public readonly HostTouchState[] Touches = new HostTouchState[kTouches];

    public bool IsBackPressed;

    /// <summary>The keyboard, then the pads.</summary>
    public readonly HostControllerState[] Controllers = new HostControllerState[kControllers];

    public void Clear()
    {
        Pointer = default;
        IsBackPressed = false;
        Array.Clear(Touches);
        Array.Clear(Controllers);
    }
}
