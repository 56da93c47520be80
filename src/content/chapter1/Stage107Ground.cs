using Quorvane.Stg;

namespace Quorvane.Content;

/// <summary>A field of silos. The same lids come again with each bar, so whatever leaves them on a bar's first beat fits.</summary>
internal static class Stage107Ground
{
    public const string kName = "stage107_ground";
    public const float kRow = 560f / 3f; // of the field, from lids to lids: a fifth of the landscape
    public const float kScrollSpeed = kRow / StageScore.kBar;

    private static readonly string[] s_lids = ["", "", ""];
    private static readonly string[] s_yard = [" c c ", "", " c c "];

    /// <summary>From the last bars to the first, as the ship sees it from below.</summary>
    [LevelMap(Chapter1Levels.kFolder + kName)]
    public static readonly SMP_HEAD Map = Chapter1Crates.Draw(
        [.. Enumerable.Repeat<string[]>([.. s_lids, .. s_lids, .. s_yard, .. s_lids, .. s_yard, .. s_lids], 9).SelectMany(static block => block)]);
}
