using Quorvane.Stg;

namespace Quorvane.Content;

/// <summary>Streets that lead to squares. Two lines pass in a bar.</summary>
internal static class StageP203Ground
{
    public const string kName = "stageP203_ground";

    private static readonly string[] s_street =
    [
        "#+ +#",
        "#   #",
        "#+ +#",
        "#   #",
    ];

    private static readonly string[] s_square =
    [
        "## ##",
        "+   +",
        "  +  ",
        " +c+ ",
        "  +  ",
        "+   +",
        "## ##",
        "#   #",
    ];

    /// <summary>From the last bars to the first, as the ship sees it from below.</summary>
    [LevelMap(PreChapter2Levels.kFolder + kName)]
    public static readonly SMP_HEAD Map = LevelMaps.Draw(
        [.. Enumerable.Repeat<string[]>([.. s_square, .. s_street], 8).SelectMany(static part => part)]);
}
