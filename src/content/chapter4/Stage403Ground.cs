using Quorvane.Game;
using Quorvane.Stg;

namespace Quorvane.Content;

/// <summary>The outworks of a fort that is a star: points of heavy blocks, and a rampart between two of them.</summary>
internal static class Stage403Ground
{
    public const string kName = "stage403_ground";
    public const float kScrollSpeed = 2f * GmStageMapData.kChipSize / StageScore.kBar; // two chips a bar

    private static readonly string[] s_point =
    [
        "     ",
        "  B  ",
        "     ",
        "     ",
        "     ",
        "     ",
    ];

    private static readonly string[] s_rampart =
    [
        "     ",
        "     ",
        "B g B",
        "     ",
        "o   o",
        "     ",
    ];

    private static readonly string[] s_gate =
    [
        "     ",
        "     ",
        "Bg gB",
        "     ",
        "  o  ",
        "     ",
    ];

    /// <summary>From the last bars to the first, as the ship sees it from below.</summary>
    [LevelMap(Chapter4Levels.kFolder + kName)]
    public static readonly SMP_HEAD Map = LevelMaps.Draw(
        ToChip,
        [.. s_point, .. s_rampart, .. s_gate, .. s_point, .. s_rampart, .. s_gate, .. s_point, .. s_rampart, .. s_point, .. s_gate, .. s_rampart, .. s_point, .. s_point]);

    private static GmMapChipType ToChip(char letter) => letter switch
    {
        'B' => Under(GmMapChipType.kEnemyOG05),
        'o' => Under(GmMapChipType.kEnemyOG06x4),
        'g' => Under(GmMapChipType.kEnemyGE03),
        _ => GmMapChipType.kDispNone,
    };

    private static GmMapChipType Under(GmMapChipType enemy) => (GmMapChipType)((int)enemy << 8);
}
