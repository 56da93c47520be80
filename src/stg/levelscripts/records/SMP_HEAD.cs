namespace Quorvane.Stg;

/// <summary>A map grid: the chips of a stage's ground, row after row.</summary>
public sealed class SMP_HEAD
{
    public int cols;
    public int rows;
    public ushort[] chip_types = [];

    public ushort GetType(int row, int col) => chip_types[row * cols + col];
}
