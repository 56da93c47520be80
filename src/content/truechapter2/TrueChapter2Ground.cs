using Quorvane.Stg;

namespace Quorvane.Content;

/// <summary>What some districts of the town are laid out with under the sun, from their last bars to their first.</summary>
internal static class TrueChapter2Ground
{
    public const string kHarbour = "true_harbour_ground";
    public const string kRoofs = "true_roofs_ground";
    public const string kShadedStreets = "true_streets_ground";

    private static readonly string[] s_pier =
    [
        "+   +",
        "## ##",
        "#c c#",
        "#   #",
        "     ",
    ];

    private static readonly string[] s_lane =
    [
        "#   #",
        "#   +",
        "+   #",
        "#   #",
    ];

    private static readonly string[] s_block =
    [
        "##  #",
        "#   #",
        "#  ##",
        "#   #",
        "# c #",
    ];

    private static readonly string[] s_square =
    [
        "#   #",
        "# + #",
        "#+c+#",
        "# + #",
    ];

    private static readonly string[] s_shade =
    [
        "  ## ",
        "  ## ",
        " ##  ",
        " ##  ",
        " #   ",
        " ##  ",
        "  #  ",
    ];

    /// <summary>Piers reach out from both sides and leave one door.</summary>
    [LevelMap(TrueChapter2Levels.kFolder + kHarbour)]
    public static readonly SMP_HEAD Harbour = LevelMaps.Draw([.. Repeat([.. s_lane, .. s_pier], 9)]);

    /// <summary>Roofs on both sides of one long street, and squares in it.</summary>
    [LevelMap(TrueChapter2Levels.kFolder + kRoofs)]
    public static readonly SMP_HEAD Roofs = LevelMaps.Draw([.. Repeat([.. s_block, .. s_block, .. s_square], 6)]);

    /// <summary>A winding strip that the sun does not reach.</summary>
    [LevelMap(TrueChapter2Levels.kFolder + kShadedStreets)]
    public static readonly SMP_HEAD ShadedStreets = LevelMaps.Draw([.. Repeat(s_shade, 15)]);

    private static IEnumerable<string> Repeat(string[] block, int times) =>
        Enumerable.Repeat(block, times).SelectMany(static lines => lines);
}
