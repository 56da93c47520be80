using Quorvane.Stg;

namespace Quorvane.Content;

/// <summary>A harbour: crates float in the water between the quays.</summary>
internal static class Stage104Ground
{
    public const string kName = "stage104_ground";
    public const float kScrollSpeed = 2.24f; // three chips a bar, so that guns meet their quays

    private static readonly string[] s_water = ["", "", ""];
    private static readonly string[] s_barge = ["", " c c ", ""];
    private static readonly string[] s_fleet = [" c c ", "", " c c "];

    /// <summary>From the last bars to the first, as the ship sees it from below.</summary>
    [LevelMap(Chapter1Levels.kFolder + kName)]
    public static readonly SMP_HEAD Map = Chapter1Crates.Draw(
    [
        .. s_water, .. s_water, .. s_water, .. s_water, .. s_barge, .. s_water, .. s_barge, .. s_water, .. s_fleet,
        .. s_fleet, .. s_water, .. s_barge, .. s_water, .. s_water, .. s_barge, .. s_water, .. s_water, .. s_water,
        .. s_water, .. s_water,
    ]);
}
