using Quorvane.Stg;

namespace Quorvane.Content;

/// <summary>A harbour: quays on both sides, piers with crates between them, and open water.</summary>
internal static class Stage104Ground
{
    public const string kName = "stage104_ground";
    public const float kScrollSpeed = 2.24f; // three chips a bar, so that guns meet their quays

    private static readonly string[] s_water =
    [
        "#   #",
        "#   #",
        "#   #",
    ];

    private static readonly string[] s_pier =
    [
        "## ##",
        "#c c#",
        "#   #",
    ];

    private static readonly string[] s_crates =
    [
        "#c c#",
        "# + #",
        "#c c#",
    ];

    private static readonly string[] s_gate =
    [
        "#####",
        "#+ +#",
        "## ##",
    ];

    /// <summary>From the last bars to the first, as the ship sees it from below.</summary>
    [LevelMap(Chapter1Levels.kFolder + kName)]
    public static readonly SMP_HEAD Map = LevelMaps.Draw(
    [
        .. s_water, .. s_water, .. s_water, .. s_gate, .. s_pier, .. s_water, .. s_pier, .. s_water, .. s_crates,
        .. s_crates, .. s_water, .. s_pier, .. s_water, .. s_water, .. s_pier, .. s_water, .. s_water, .. s_water,
        .. s_water, .. s_water,
    ]);
}
