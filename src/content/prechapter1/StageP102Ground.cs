using Quorvane.Stg;

namespace Quorvane.Content;

/// <summary>
/// A road of crates that can be followed from end to end, through yards and stores. Two lines pass in a bar; the first one
/// comes in as the stage begins.
/// </summary>
internal static class StageP102Ground
{
    public const string kName = "stageP102_ground";

    private static readonly string[] s_screen = ["", "", "", "", "", "", "", "", ""];

    private static readonly string[] s_road =
    [
        "  c #",
        "# +  ",
        "  c  ",
        " #+# ",
        "  c  ",
        " #+# ",
        "  c  ",
        "  +  ",
    ];

    private static readonly string[] s_yard =
    [
        "# c #",
        "c + c",
        "# c #",
        "  +  ",
        "#ccc#",
        "  +  ",
        "# c #",
        "c + c",
    ];

    private static readonly string[] s_store =
    [
        "# c #",
        "c#+#c",
        "#ccc#",
        " #+# ",
        " ccc ",
        " #+# ",
        "#ccc#",
        "c#+#c",
    ];

    /// <summary>From the last bars to the first, as the ship sees it from below.</summary>
    [LevelMap(PreChapter1Levels.kFolder + kName)]
    public static readonly SMP_HEAD Map = LevelMaps.Draw(
        [.. s_road, .. s_yard, .. s_store, .. s_road, .. s_yard, .. s_road, .. s_yard, .. s_store, .. s_screen]);
}
