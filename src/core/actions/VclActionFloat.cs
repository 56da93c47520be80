namespace Quorvane.Core;

/// <summary>A number that actions move.</summary>
public sealed class VclActionFloat(float f = 0f) : IVclActionCells
{
    public float F = f;

    public ref float FloatCell(int index) => ref F;
}
