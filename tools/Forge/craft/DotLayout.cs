using SkiaSharp;

namespace Quorvane.Forge;

/// <summary>The grid on which a craft's dots lie: so many columns and rows, so many picture pixels apart, about the picture's middle.</summary>
internal readonly record struct DotLayout(int Columns, int Rows, float Pitch)
{
    private const float kReach = 0.31f;

    /// <summary>The same extent with a quarter of the dots.</summary>
    public DotLayout Reduced => new((Columns + 1) / 2, (Rows + 1) / 2, Pitch * 2);

    public SKPoint Place(int column, int row) => new((column - (Columns - 1) / 2f) * Pitch, (row - (Rows - 1) / 2f) * Pitch);

    /// <summary>The places of the dots that a hull has by the given rule.</summary>
    public IEnumerable<SKPoint> Cells(SKPath hull, Func<SKPath, int, int, bool> isOn)
    {
        for (int row = 0; row < Rows; row++)
            for (int column = 0; column < Columns; column++)
                if (isOn(hull, column, row)) yield return Place(column, row);
    }

    /// <summary>Whether the cell's dot lies wholly on the hull.</summary>
    public bool IsOn(SKPath hull, int column, int row)
    {
        var p = Place(column, row);
        float r = Pitch * kReach;
        for (int v = -1; v <= 1; v++)
            for (int u = -1; u <= 1; u++)
                if (!hull.Contains(p.X + u * r, p.Y + v * r)) return false;
        return true;
    }

    /// <summary>Whether at least half of the cell lies on the hull.</summary>
    public bool IsMostlyOn(SKPath hull, int column, int row)
    {
        const int kSteps = 6;
        var p = Place(column, row);
        int count = 0;
        for (int v = 0; v < kSteps; v++)
            for (int u = 0; u < kSteps; u++)
                if (hull.Contains(p.X + ((u + 0.5f) / kSteps - 0.5f) * Pitch, p.Y + ((v + 0.5f) / kSteps - 0.5f) * Pitch)) count++;
        return count * 2 >= kSteps * kSteps;
    }
}
