using Quorvane.Stg;

namespace Quorvane.Content;

/// <summary>Nothing but haze, and then a road of crates that swings from side to side. Two lines pass in a bar.</summary>
internal static class StageP301Ground
{
    public const string kName = "stageP301_ground";

    private const int kEmptyLines = 44;

    private static readonly string[] s_road =
    [
        " +c+ ",
        "  +c+",
        "  +c+",
        " +c+ ",
        "+c+  ",
        "+c+  ",
    ];

    /// <summary>From the last bars to the first, as the ship sees it from below.</summary>
    [LevelMap(PreChapter3Levels.kFolder + kName)]
    public static readonly SMP_HEAD Map = LevelMaps.Draw(
        [.. Enumerable.Repeat(s_road, 5).SelectMany(static part => part), .. Enumerable.Repeat("", kEmptyLines)]);
}
