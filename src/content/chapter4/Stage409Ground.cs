using Quorvane.Game;
using Quorvane.Stg;

namespace Quorvane.Content;

/// <summary>The plan of a fortress: an outer wall with towers, a ditch, and a second wall with its gate.</summary>
internal static class Stage409Ground
{
    public const string kName = "stage409_ground";
    public const float kScrollSpeed = 2f * GmStageMapData.kChipSize / StageScore.kBar; // two chips a bar

    private static readonly string[] s_wall =
    [
        "     ",
        "     ",
        "bb bb",
        "     ",
        "b   b",
        "b   b",
    ];

    private static readonly string[] s_towers =
    [
        "b   b",
        "bb bb",
        "g   b",
        "     ",
        " bbb ",
        "     ",
    ];

    private static readonly string[] s_gate =
    [
        "bb bb",
        "B   B",
        " g b ",
        "     ",
        "b   b",
        " b b ",
    ];

    private static readonly string[] s_yard = ["     ", "     ", "     ", "     ", "     ", "     "];

    /// <summary>From the last bars to the first, as the ship sees it from below.</summary>
    [LevelMap(Chapter4Levels.kFolder + kName)]
    public static readonly SMP_HEAD Map = LevelMaps.Draw(
        ToChip,
        [.. s_yard, .. s_gate, .. s_towers, .. s_wall, .. s_towers, .. s_gate, .. s_wall, .. s_towers, .. s_wall, .. s_gate, .. s_towers]);

    private static GmMapChipType ToChip(char letter) => letter switch
    {
        'b' => Under(GmMapChipType.kEnemyOF00),
        'B' => Under(GmMapChipType.kEnemyOG04),
        'g' => Under(GmMapChipType.kEnemyGE03),
        _ => GmMapChipType.kDispNone,
    };

    private static GmMapChipType Under(GmMapChipType enemy) => (GmMapChipType)((int)enemy << 8);
}
