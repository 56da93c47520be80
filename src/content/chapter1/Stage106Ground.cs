using Quorvane.Game;
using Quorvane.Stg;

namespace Quorvane.Content;

/// <summary>The roofs along the street. On some stand crates.</summary>
internal static class Stage106Ground
{
    public const string kName = "stage106_ground";
    public const float kScrollSpeed = 3f * GmStageMapData.kChipSize / StageScore.kBar; // three chips a bar

    private static readonly string[] s_houses = ["", "", "", "", "", ""];
    private static readonly string[] s_yards = ["", "c   c", "", "", "", ""];

    /// <summary>From the last bars to the first, as the ship sees it from below.</summary>
    [LevelMap(Chapter1Levels.kFolder + kName)]
    public static readonly SMP_HEAD Map = Chapter1Crates.Draw(
        [.. Enumerable.Repeat<string[]>([.. s_houses, .. s_yards, .. s_houses], 7).SelectMany(static block => block)]);
}
