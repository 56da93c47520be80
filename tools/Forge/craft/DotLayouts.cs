/*
 * Works out which cells of each grid carry a dot by testing them against the hulls of the crafts
 * whose Slot is that grid's index. Dots gives the places in picture pixels and keeps them for
 * later calls, while Save writes the cells as pictures, one pixel per cell. Both go through Cells
 * with the same strict rule for the full size, so the places and the full pictures agree.
 */
using SkiaSharp;

namespace Quorvane.Forge;

/// <summary>
/// The dots of every layout. Crafts that share a layout share its dots, so a dot exists only where it lies on each of their hulls.
/// The game makes one dot of every pixel of these pictures that is not clear.
/// </summary>
internal static class DotLayouts
{
    private const float kShipPitch = 3 / 0.175f, kOptionPitch = 3 / 0.23f;

    /// <summary>
    /// The index in this list is the slot number: it picks the crafts in s_crafts and names the
    /// files, so moving an entry gives crafts another grid.
    /// </summary>
    public static readonly DotLayout[] Grids =
    [
        new(15, 15, kShipPitch), new(15, 15, kShipPitch), new(15, 15, kShipPitch), new(15, 15, kShipPitch), new(15, 15, kShipPitch), new(15, 15, kShipPitch), new(7, 7, kOptionPitch),
        new(12, 12, 9), new(16, 16, 7.5f), new(8, 8, 4), new(16, 16, 7.5f), new(12, 12, 8), new(16, 16, 9.5f), new(20, 20, 12.5f), new(16, 16, 9),
        new(16, 16, 7.5f), new(20, 15, 12), new(13, 16, 7.5f), new(13, 16, 12.5f), new(15, 25, 13), new(21, 25, 20), new(12, 12, 6.5f), new(20, 20, 14),
        new(10, 16, 12.5f), new(10, 25, 17.5f), new(9, 12, 8.5f), new(16, 16, 9.5f), new(20, 17, 12), new(9, 12, 8.5f),
        new(16, 16, 7.5f), new(25, 25, 16), new(9, 25, 16), new(12, 12, 6), new(12, 16, 7.5f), new(12, 16, 7.5f),
        new(12, 12, 6), new(8, 8, 6),
        new(36, 31, 20.5f), new(8, 20, 15), new(13, 20, 12), new(16, 16, 7.5f), new(11, 16, 8), new(16, 16, 7.5f),
        new(16, 36, 25), new(16, 16, 11), new(9, 20, 13), new(9, 16, 9.5f), new(9, 12, 5), new(18, 25, 13), new(6, 16, 12.5f), new(13, 16, 9), new(8, 12, 5.5f),
        new(15, 16, 10), new(16, 16, 9.5f), new(12, 16, 10.5f),
        new(20, 20, 14), new(8, 12, 9), new(16, 16, 9.5f), new(12, 12, 7.5f),
    ];

    private static readonly ILookup<int, Craft> s_crafts = Ships.All.Concat(Enemies.All).ToLookup(c => c.Slot);
    private static readonly Dictionary<int, SKPoint[]> s_dots = [];

    /// <summary>
    /// The array is kept and handed out again, so a change made by one caller shows up for the
    /// next, and a hull changed after the first call has no effect on it.
    /// </summary>
    public static SKPoint[] Dots(int slot)
    {
        if (!s_dots.TryGetValue(slot, out var dots)) s_dots[slot] = dots = [.. Cells(Grids[slot], slot, Grids[slot].IsOn).Select(p => Grids[slot].Place(p.Column, p.Row))];
        return dots;
    }

    /// <summary>Writes every layout twice: in full, and reduced for weak machines.</summary>
    public static void Save(string folder)
    {
        for (int slot = 0; slot < Grids.Length; slot++)
        {
            var reduced = Grids[slot].Reduced;
            Save(Path.Combine(folder, $"ps_{slot:00}.png"), Grids[slot], Cells(Grids[slot], slot, Grids[slot].IsOn));
            // A reduced cell is twice as wide and fits less easily on a hull, so half its area is
            // enough here. A 15 by 15 grid becomes 8 by 8.
            Save(Path.Combine(folder, $"ps_{slot:00}_s.png"), reduced, Cells(reduced, slot, reduced.IsMostlyOn));
        }
    }

    /// <summary>
    /// Runs lazily, row by row. A slot without crafts gets an empty group from the lookup, for
    /// which All is true, so its whole grid is filled.
    /// </summary>
    private static IEnumerable<(int Column, int Row)> Cells(DotLayout grid, int slot, Func<SKPath, int, int, bool> isOn) =>
        from row in Enumerable.Range(0, grid.Rows)
        from column in Enumerable.Range(0, grid.Columns)
        where s_crafts[slot].All(craft => isOn(craft.Hull, column, row))
        select (column, row);

    private static void Save(string path, DotLayout grid, IEnumerable<(int Column, int Row)> cells)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(grid.Columns, grid.Rows, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        bitmap.Erase(SKColors.Transparent);
        foreach (var (column, row) in cells) bitmap.SetPixel(column, row, SKColors.White);
        PictureFile.Save(path, bitmap);
    }
}
