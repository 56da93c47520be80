using Quorvane.Game;
using Quorvane.Stg;

namespace Quorvane.Content;

/// <summary>The yard of the fort, seen from inside: ramparts on both sides, and shelters in the open.</summary>
internal static class StageT403Ground
{
    public const string kName = "stageT403_ground";
    public const float kScrollSpeed = 2f * GmStageMapData.kChipSize / StageScore.kBar; // two chips a bar

    private static readonly string[] s_yard =
    [
        "     ",
        "     ",
        " o   ",
        "     ",
        "     ",
        "     ",
    ];

    private static readonly string[] s_posts =
    [
        "     ",
        "g   g",
        "     ",
        "   o ",
        "     ",
        "     ",
    ];

    /// <summary>From the last bars to the first, as the ship sees it from below.</summary>
    [LevelMap(TrueChapter4Levels.kFolder + kName)]
    public static readonly SMP_HEAD Map = LevelMaps.Draw(
        ToChip,
        [.. s_posts, .. s_yard, .. s_posts, .. s_yard, .. s_yard, .. s_posts, .. s_yard, .. s_posts, .. s_yard, .. s_yard]);

    private static GmMapChipType ToChip(char letter) => letter switch
    {
        'o' => Under(GmMapChipType.kEnemyOG06x4),
        'g' => Under(GmMapChipType.kEnemyGE03),
        _ => GmMapChipType.kDispNone,
    };

    private static GmMapChipType Under(GmMapChipType enemy) => (GmMapChipType)((int)enemy << 8);
}
