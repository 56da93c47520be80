namespace Quorvane.Host;

/// <summary>Whether a button is held now, and whether it was pressed or released since the last frame.</summary>
public record struct HostTouchState(bool IsHeld, bool WasPressed, bool WasReleased);
