using Quorvane.Stg;

namespace Quorvane.Content;

/// <summary>Where crates stand in some districts of the town under the sun, from their last bars to their first.</summary>
internal static class TrueChapter2Ground
{
    public const string kHarbour = "true_harbour_ground";
    public const string kRoofs = "true_roofs_ground";

    private static readonly string[] s_lane =
    [
        "     ",
        "     ",
        "     ",
        "     ",
    ];

    private static readonly string[] s_pier =
    [
        "     ",
        "     ",
        " c c ",
        "     ",
        "     ",
    ];

    private static readonly string[] s_block =
    [
        "     ",
        "     ",
        "     ",
        "     ",
        "  c  ",
    ];

    private static readonly string[] s_square =
    [
        "     ",
        "     ",
        "  c  ",
        "     ",
    ];

    /// <summary>In pairs on the water.</summary>
    [LevelMap(TrueChapter2Levels.kFolder + kHarbour)]
    public static readonly SMP_HEAD Harbour = Chapter2Ground.Draw([.. Chapter2Ground.Repeat([.. s_lane, .. s_pier], 9)]);

    /// <summary>In the middle of the road.</summary>
    [LevelMap(TrueChapter2Levels.kFolder + kRoofs)]
    public static readonly SMP_HEAD Roofs = Chapter2Ground.Draw([.. Chapter2Ground.Repeat([.. s_block, .. s_block, .. s_square], 6)]);
}
