namespace Quorvane.Core;

/// <summary>A whole number that actions move.</summary>
public sealed class VclActionInt(int i = 0) : IVclActionCells
{
    public int I = i;

    public ref int IntCell(int index) => ref I;
}
