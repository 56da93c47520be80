namespace Quorvane.Core;

/// <summary>Corners on their way into a vertex stream: for the update thread, valid until the next call that uses them.</summary>
public static class VclVec2fWork
{
    public static readonly Vector2[] Array4 = new Vector2[4];
    public static readonly Vector2[] Array4_2 = new Vector2[4];
}
