/*
 * Splits a place into a holder for x and y and one for the depth, so that actions can move all
 * three numbers, the plane alone or the depth alone, on the same storage.
 */
namespace Quorvane.Core;

/// <summary>A place with a depth that actions move, as a whole, on the plane or by component.</summary>
public sealed class VclActionPoint3f(float x = 0f, float y = 0f, float z = 0f) : IVclActionCells
{
    private const int kDepthCell = 2;

    public VclActionPoint3f(Point3f p) : this(p.x, p.y, p.z)
    {
    }

    public VclActionVec2f P2fObj { get; } = new(x, y);

    public VclActionFloat ZObj { get; } = new(z);

    public float X
    {
        get => P2fObj.X;
        set => P2fObj.X = value;
    }

    public float Y
    {
        get => P2fObj.Y;
        set => P2fObj.Y = value;
    }

    public float Z
    {
        get => ZObj.F;
        set => ZObj.F = value;
    }

    public Vector2 P2f
    {
        get => P2fObj.V;
        set => P2fObj.V = value;
    }

    public Point3f P3f
    {
        get => new(X, Y, Z);
        set => (X, Y, Z) = (value.x, value.y, value.z);
    }

    /// <summary>
    /// Cells 0 and 1 are x and y, cell 2 is the depth; a three-cell tween from cell 0 thus crosses
    /// both holders.
    /// </summary>
    public ref float FloatCell(int index)
    {
        if (index == kDepthCell) return ref ZObj.F;
        return ref P2fObj.FloatCell(index);
    }
}
