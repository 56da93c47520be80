using Quorvane.Framework;
using Quorvane.Game;
using Quorvane.Stg;

namespace Quorvane.Content;

/// <summary>What the morning shows of the first chapter's places: a pier, a row of houses, a field of lids, and store yards.</summary>
internal static class TrueChapter1Ground
{
    public const string kPier = "stageT104_ground";
    public const string kHouses = "stageT106_ground";
    public const string kSilos = "stageT107_ground";
    public const string kYards = "stageT109_ground";

    private const int kRowsInSight = 9;
    private const float kFarAlpha = 0.35f;
    private const float kNearAlpha = 0.6f;

    private static readonly string[] s_pier =
    [
        " +#+ ",
        " ### ",
        " +#+ ",
        "  #  ",
    ];

    private static readonly string[] s_quays =
    [
        "#   #",
        "#   #",
        "#+ +#",
        "#   #",
    ];

    private static readonly string[] s_houses =
    [
        " ### ",
        " #+# ",
        " ### ",
        "  +  ",
        " ### ",
        "c   c",
    ];

    private static readonly string[] s_lids =
    [
        "     ",
        "o o o",
        " c c ",
        "     ",
        "o o o",
        "+   +",
    ];

    private static readonly string[] s_yards =
    [
        "#c c#",
        "#+ +#",
        "#   #",
        "# c #",
        "#   #",
        "## ##",
    ];

    /// <summary>One pier in open water, until it parts into two quays.</summary>
    [LevelMap(TrueChapter1Levels.kFolder + kPier)]
    public static readonly SMP_HEAD Pier = LevelMaps.Draw([.. Repeat(s_quays, 16), .. Repeat(s_pier, 6), .. Water(kRowsInSight - 1)]);

    /// <summary>Where the street was are roofs now, and the ways lie outside.</summary>
    [LevelMap(TrueChapter1Levels.kFolder + kHouses)]
    public static readonly SMP_HEAD Houses = LevelMaps.Draw([.. Repeat(s_houses, 34)]);

    [LevelMap(TrueChapter1Levels.kFolder + kSilos)]
    public static readonly SMP_HEAD Silos = LevelMaps.Draw(ToLid, [.. Repeat(s_lids, 34)]);

    [LevelMap(TrueChapter1Levels.kFolder + kYards)]
    public static readonly SMP_HEAD Yards = LevelMaps.Draw([.. Repeat(s_yards, 20)]);

    /// <summary>Lays the map out, passes so many of its chips in a bar, and lets the sun fall on them.</summary>
    public static void Lay(StageScore stage, string name, float chipsPerBar, int rgb)
    {
        stage.Map(name);
        stage.ScrollSpeed(chipsPerBar * GmStageMapData.kChipSize / StageScore.kBar);
        Paint(stage, rgb);
    }

    /// <summary>Whole slabs, darker toward the sun.</summary>
    public static void Paint(StageScore stage, int rgb)
    {
        const byte plain = 1;
        stage.Layer(GmStageLayerType.kMap, layer => layer
            .Enable().Texture(plain).Blend(VcgBlendMode.kNormal).Speed(y: 1f)
            .Colors(StageLooks.Rgb(rgb, kFarAlpha), StageLooks.Rgb(rgb, kNearAlpha)));
    }

    private static IEnumerable<string> Repeat(string[] block, int times) =>
        Enumerable.Repeat(block, times).SelectMany(static rows => rows);

    private static IEnumerable<string> Water(int rows) => Enumerable.Repeat("     ", rows);

    private static GmMapChipType ToLid(char letter) => letter switch
    {
        'o' => GmMapChipType.kDispFillAndCrossLineRect_FG,
        'c' => GmMapChipType.kDispLineRect_FG | (GmMapChipType)((int)GmMapChipType.kEnemyOC00 << 8),
        _ => GmMapChipType.kDispLineRect_FG,
    };
}
