using Quorvane.Game;
using Quorvane.Stg;

namespace Quorvane.Content;

/// <summary>A field of silos. The same lids come again with each bar, so whatever leaves them on a bar's first beat fits.</summary>
internal static class Stage107Ground
{
    public const string kName = "stage107_ground";
    public const float kScrollSpeed = 3f * GmStageMapData.kChipSize / StageScore.kBar; // three chips a bar

    private static readonly string[] s_lids =
    [
        "     ",
        "o o o",
        "     ",
    ];

    private static readonly string[] s_yard =
    [
        " c c ",
        "o o o",
        " c c ",
    ];

    private static readonly string[] s_works =
    [
        "#   #",
        "o o o",
        "# + #",
    ];

    /// <summary>From the last bars to the first, as the ship sees it from below.</summary>
    [LevelMap(Chapter1Levels.kFolder + kName)]
    public static readonly SMP_HEAD Map = LevelMaps.Draw(
        ToChip, [.. Enumerable.Repeat<string[]>([.. s_works, .. s_works, .. s_yard, .. s_lids, .. s_yard, .. s_lids], 9).SelectMany(static block => block)]);

    private static GmMapChipType ToChip(char letter) => letter switch
    {
        '+' => GmMapChipType.kDispLineRect_FG,
        '#' => GmMapChipType.kDispFillAndLineRect_FG,
        'o' => GmMapChipType.kDispFillAndCrossLineRect_FG,
        'c' => GmMapChipType.kDispLineRect_FG | (GmMapChipType)((int)GmMapChipType.kEnemyOC00 << 8),
        _ => GmMapChipType.kDispNone,
    };
}
