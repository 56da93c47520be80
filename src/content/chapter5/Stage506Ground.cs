using Quorvane.Game;
using Quorvane.Stg;

namespace Quorvane.Content;

/// <summary>What is left on the ground of the first street: its crates, where they always stood.</summary>
internal static class Stage506Ground
{
    private const int kYards = 7;
    private const int kRowsBefore = 7;
    private const int kRowsBehind = 10;

    public static readonly SMP_HEAD Map = LevelMaps.Draw(
        static _ => (GmMapChipType)((int)GmMapChipType.kEnemyOC00 << 8),
        [
            .. Enumerable.Repeat<string[]>(
                [.. Enumerable.Repeat(" ", kRowsBefore), "c   c", .. Enumerable.Repeat(" ", kRowsBehind)], kYards)
                .SelectMany(static block => block),
        ]);
}
