using Quorvane.Game;
using Quorvane.Stg;

namespace Quorvane.Content;

/// <summary>A canal with a lock every six bars. Three lines pass in a bar.</summary>
internal static class StageP201Ground
{
    public const string kName = "stageP201_ground";
    public const float kScrollSpeed = 3f * GmStageMapData.kChipSize / StageScore.kBar;
    public const float kQuay = 32f; // the middle of the outer chips

    private static readonly string[] s_water = [.. Enumerable.Repeat("#   #", 15)];

    /// <summary>Three lines each. Their doors are where the walls of shots have theirs.</summary>
    private static readonly string[] s_left = ["# ###", "#+###", "# ###"];
    private static readonly string[] s_middle = ["## ##", "##+##", "## ##"];
    private static readonly string[] s_right = ["### #", "###+#", "### #"];

    private static readonly string[] s_quays =
    [
        "#   #",
        "#   #",
        "+   +",
        "#   #",
        "#c c#",
        "#c c#",
        "#c c#",
        "#   #",
        "+   +",
        "#   #",
        "#   #",
        "#   #",
        "#   #",
        "#   #",
        "+   +",
    ];

    /// <summary>From the last bars to the first, as the ship sees it from below.</summary>
    [LevelMap(PreChapter2Levels.kFolder + kName)]
    public static readonly SMP_HEAD Map = LevelMaps.Draw(
    [
        .. s_water, .. s_water, .. s_middle, .. s_quays, .. s_middle, .. s_quays, .. s_right, .. s_quays, .. s_left, .. s_quays,
        .. s_middle, .. s_water,
    ]);
}
