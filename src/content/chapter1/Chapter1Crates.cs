using Quorvane.Game;
using Quorvane.Stg;

namespace Quorvane.Content;

/// <summary>Maps that only tell where crates stand. The place itself is built, and nothing may lie over it.</summary>
internal static class Chapter1Crates
{
    public static SMP_HEAD Draw(params string[] lines) => LevelMaps.Draw(ToChip, lines);

    private static GmMapChipType ToChip(char letter) =>
        letter == 'c' ? (GmMapChipType)((int)GmMapChipType.kEnemyOC00 << 8) : GmMapChipType.kDispNone;
}
