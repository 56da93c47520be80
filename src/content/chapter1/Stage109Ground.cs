using Quorvane.Game;
using Quorvane.Stg;

namespace Quorvane.Content;

/// <summary>The store yards on the way of the long raid, full of crates.</summary>
internal static class Stage109Ground
{
    public const string kName = "stage109_ground";
    public const float kScrollSpeed = 3f * GmStageMapData.kChipSize / StageScore.kBar; // three chips a bar

    private static readonly string[] s_gate = ["", "", ""];
    private static readonly string[] s_road = ["", "  c  ", ""];
    private static readonly string[] s_store = [" c c ", "", " c c "];

    /// <summary>From the last bars to the first, as the ship sees it from below.</summary>
    [LevelMap(Chapter1Levels.kFolder + kName)]
    public static readonly SMP_HEAD Map = Chapter1Crates.Draw(
        [.. Enumerable.Repeat<string[]>([.. s_gate, .. s_store, .. s_road, .. s_store, .. s_road], 7).SelectMany(static block => block)]);
}
