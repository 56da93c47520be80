using Quorvane.Framework;
using Quorvane.Game;
using Quorvane.Stg;

namespace Quorvane.Content;

/// <summary>What the first districts of the town are laid out with, from their last bars to their first.</summary>
internal static class Chapter2Ground
{
    public const string kCanal = "canal_ground";
    public const string kDocks = "docks_ground";
    public const string kBoulevard = "boulevard_ground";
    public const string kSquare = "square_ground";

    // Where the wells of the square lie on a bar's first beat, when three chips pass in a bar.
    public const float kWellX = GmStageMapData.kChipSize / 2f;
    public const float kWellY = 88f;

    public const float kChipPerBar = GmStageMapData.kChipSize / StageScore.kBar; // a speed

    private const byte kMosaic = 5;

    private static readonly string[] s_banks =
    [
        "##  #",
        "#c  #",
        "#   #",
        "#  c#",
        "#  ##",
        "+  ##",
        "#   c",
        "#   +",
    ];

    private static readonly string[] s_bridge =
    [
        "xxxxx",
        "+++++",
    ];

    private static readonly string[] s_water =
    [
        "+   +",
        "     ",
        "     ",
        "     ",
    ];

    private static readonly string[] s_docks =
    [
        "#e  c",
        "##  #",
        "+   #",
        "c  e#",
        "#  ##",
        "#   +",
    ];

    private static readonly string[] s_lanes =
    [
        "# + #",
        "#   #",
        "# + #",
        "c   c",
    ];

    private static readonly string[] s_crossing =
    [
        "+++++",
        "+ x +",
        "+++++",
    ];

    private static readonly string[] s_wells =
    [
        "     ",
        "x   x",
        "  +  ",
    ];

    /// <summary>It winds, and two bridges cross it.</summary>
    [LevelMap(Chapter2Levels.kFolder + kCanal)]
    public static readonly SMP_HEAD Canal = LevelMaps.Draw(
        ToChip, [.. Repeat(s_banks, 4), .. s_bridge, .. Repeat(s_banks, 2), .. s_bridge, .. Repeat(s_banks, 3)]);

    /// <summary>Open water first, later cranes on both sides.</summary>
    [LevelMap(Chapter2Levels.kFolder + kDocks)]
    public static readonly SMP_HEAD Docks = LevelMaps.Draw(ToChip, [.. Repeat(s_docks, 9), .. Repeat(s_water, 11)]);

    /// <summary>A crossing each ten bars or so.</summary>
    [LevelMap(Chapter2Levels.kFolder + kBoulevard)]
    public static readonly SMP_HEAD Boulevard = LevelMaps.Draw(
        ToChip, [.. Repeat([.. s_lanes, .. s_lanes, .. s_crossing], 7)]);

    /// <summary>Two wells pass with each bar.</summary>
    [LevelMap(Chapter2Levels.kFolder + kSquare)]
    public static readonly SMP_HEAD Square = LevelMaps.Draw(ToChip, [.. Repeat(s_wells, 45)]);

    /// <summary>Lays the map out, passing so many of its chips in a bar, and lets it be seen as slabs of glass.</summary>
    public static void Lay(StageScore stage, string name, float chipsPerBar, int rgb)
    {
        const float alpha = 0.5f;
        Color4f color = StageLooks.Rgb(rgb, alpha);
        stage.Map(name);
        stage.ScrollSpeed(chipsPerBar * kChipPerBar);
        stage.Layer(GmStageLayerType.kMap, layer => layer
            .Enable().Texture(kMosaic).Blend(VcgBlendMode.kNormal).Speed(y: 1f).Colors(color, color));
    }

    private static IEnumerable<string> Repeat(string[] block, int times) => Enumerable.Repeat(block, times).SelectMany(static lines => lines);

    private static GmMapChipType ToChip(char letter) => letter switch
    {
        '+' => GmMapChipType.kDispLineRect_FG,
        '#' => GmMapChipType.kDispFillAndLineRect_FG,
        'x' => GmMapChipType.kDispFillAndCrossLineRect_FG,
        'c' => Carry(GmMapChipType.kEnemyOC00),
        'e' => Carry(GmMapChipType.kEnemyOE00),
        _ => GmMapChipType.kDispNone,
    };

    private static GmMapChipType Carry(GmMapChipType enemy) =>
        GmMapChipType.kDispFillAndCrossLineRect_FG | (GmMapChipType)((int)enemy << 8);
}
