using Quorvane.Game;
using Quorvane.Stg;

namespace Quorvane.Content;

/// <summary>What stands on the ground of the first districts, from their last bars to their first.</summary>
internal static class Chapter2Ground
{
    public const string kCanal = "canal_ground";
    public const string kDocks = "docks_ground";
    public const string kBoulevard = "boulevard_ground";

    public const int kTiles = 5; // of the floor's repeating textures

    public const float kChipPerBar = GmStageMapData.kChipSize / StageScore.kBar; // a speed

    private static readonly string[] s_banks =
    [
        "     ",
        " c   ",
        "     ",
        "   c ",
        "     ",
        "     ",
        "    c",
        "     ",
    ];

    private static readonly string[] s_bridge =
    [
        "     ",
        "     ",
    ];

    private static readonly string[] s_water =
    [
        "     ",
        "     ",
        "     ",
        "     ",
    ];

    private static readonly string[] s_docks =
    [
        " e  c",
        "     ",
        "     ",
        "c  e ",
        "     ",
        "     ",
    ];

    private static readonly string[] s_lanes =
    [
        "     ",
        "     ",
        "     ",
        "c   c",
    ];

    private static readonly string[] s_crossing =
    [
        "     ",
        "     ",
        "     ",
    ];

    /// <summary>Crates on both banks, none under the bridges.</summary>
    [LevelMap(Chapter2Levels.kFolder + kCanal)]
    public static readonly SMP_HEAD Canal = Draw(
        [.. Repeat(s_banks, 4), .. s_bridge, .. Repeat(s_banks, 2), .. s_bridge, .. Repeat(s_banks, 3)]);

    /// <summary>Open water first, later cranes on both sides.</summary>
    [LevelMap(Chapter2Levels.kFolder + kDocks)]
    public static readonly SMP_HEAD Docks = Draw([.. Repeat(s_docks, 9), .. Repeat(s_water, 11)]);

    /// <summary>A crossing each ten bars or so.</summary>
    [LevelMap(Chapter2Levels.kFolder + kBoulevard)]
    public static readonly SMP_HEAD Boulevard = Draw([.. Repeat([.. s_lanes, .. s_lanes, .. s_crossing], 7)]);

    /// <summary>So many of the map's chips pass in a bar.</summary>
    public static void Lay(StageScore stage, string name, float chipsPerBar)
    {
        stage.Map(name);
        stage.ScrollSpeed(chipsPerBar * kChipPerBar);
    }

    /// <summary>The chips themselves stay unseen: the landscape says where the stage is.</summary>
    public static SMP_HEAD Draw(string[] lines) => LevelMaps.Draw(ToChip, lines);

    public static IEnumerable<string> Repeat(string[] block, int times) => Enumerable.Repeat(block, times).SelectMany(static lines => lines);

    private static GmMapChipType ToChip(char letter) => letter switch
    {
        'c' => Carry(GmMapChipType.kEnemyOC00),
        'e' => Carry(GmMapChipType.kEnemyOE00),
        _ => GmMapChipType.kDispNone,
    };

    private static GmMapChipType Carry(GmMapChipType enemy) => (GmMapChipType)((int)enemy << 8);
}
