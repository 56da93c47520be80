namespace Quorvane.Host;

/// <summary>One bit for each <see cref="HostButton"/>, and the left stick with y pointing up.</summary>
public record struct HostControllerState(bool IsConnected, uint Buttons, Vector2 Stick);
