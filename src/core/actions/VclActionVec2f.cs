/*
 * Wraps two VclActionFloat objects, so X, Y, V and actions that write through FloatCell all change
 * the same values.
 */
namespace Quorvane.Core;

/// <summary>A 2D vector that actions move, as a whole or by component.</summary>
public sealed class VclActionVec2f(float x = 0f, float y = 0f) : IVclActionCells
{
    public VclActionVec2f(Vector2 v) : this(v.X, v.Y)
    {
    }

    public VclActionFloat XObj { get; } = new(x);

    public VclActionFloat YObj { get; } = new(y);

    public float X
    {
        get => XObj.F;
        set => XObj.F = value;
    }

    public float Y
    {
        get => YObj.F;
        set => YObj.F = value;
    }

    public Vector2 V
    {
        get => new(X, Y);
        set => (X, Y) = (value.X, value.Y);
    }

    /// <summary>
    /// Index 0 is X and any other is Y; first cell 1 with count 1 moves Y alone.
    /// </summary>
    public ref float FloatCell(int index) => ref (index == 0 ? XObj : YObj).F;
}
