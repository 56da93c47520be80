using Quorvane.Game;
using Quorvane.Stg;

namespace Quorvane.Content;

/// <summary>Two walls of crates. Nothing else is drawn on the ground, so that the next script can lay out its own unseen.</summary>
internal static class TestFlightGround
{
    public const string kName = "testflight_ground";

    private static readonly string[] s_screen = ["", "", "", "", "", "", "", "", ""];
    private static readonly string[] s_walls = ["", "c   c", "c   c", "c   c"];

    /// <summary>From the last bars to the first, as the ship sees it from below.</summary>
    [LevelMap(TestFlightLevels.kFolder + kName)]
    public static readonly SMP_HEAD Map = LevelMaps.Draw(
        ToChip, [.. s_screen, .. s_walls, .. s_walls, .. s_walls, .. s_walls]);

    private static GmMapChipType ToChip(char letter) =>
        letter == 'c' ? (GmMapChipType)((int)GmMapChipType.kEnemyOC00 << 8) : GmMapChipType.kDispNone;
}
