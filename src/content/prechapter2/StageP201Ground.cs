using Quorvane.Game;
using Quorvane.Stg;

namespace Quorvane.Content;

/// <summary>A canal with a lock every six bars. Three lines pass in a bar.</summary>
internal static class StageP201Ground
{
    public const string kName = "stageP201_ground";
    public const float kScrollSpeed = 3f * GmStageMapData.kChipSize / StageScore.kBar;
    public const float kQuay = 32f; // the middle of the outer chips

    private static readonly string[] s_approach = [.. Enumerable.Repeat("#   #", 15)];

    private static readonly string[] s_lock =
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
        "## ##",
        "##+##",
        "## ##",
    ];

    /// <summary>From the last bars to the first, as the ship sees it from below.</summary>
    [LevelMap(PreChapter2Levels.kFolder + kName)]
    public static readonly SMP_HEAD Map = LevelMaps.Draw(
        [.. Enumerable.Repeat(s_lock, 6).SelectMany(static part => part), .. s_approach]);
}
