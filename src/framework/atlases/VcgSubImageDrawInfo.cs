namespace Quorvane.Framework;

/// <summary>
/// A picture prepared for drawing: its corners at scale 1 about its centre, in the order upper left, upper right,
/// lower right, lower left, and their places in the texture, counted from its top. Single corners may be moved.
/// </summary>
public sealed class VcgSubImageDrawInfo
{
    public readonly Vector2[] Corners = new Vector2[4];
    public readonly Vector2[] UV = new Vector2[4];
}
