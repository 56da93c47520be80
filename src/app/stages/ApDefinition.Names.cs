/*
 * Turns modes, chapters, stages, ranks and weapon types into text for the screen. Player types and
 * specials are looked up as localized menu strings by a key, while the other names are fixed text
 * or built from numbers. Several tables are indexed directly by an enum's number, so the order of
 * both has to stay the same. Stage names rest on the chapter arithmetic of this class.
 */
using System.Globalization;
using Quorvane.Game;

namespace Quorvane.App;

/// <summary>Names and ranks, and the special weapon behind each choice of the menus.</summary>
public static partial class ApDefinition
{
    /// <summary>
    /// Index of "C", the last entry of s_clear_rank_names; better ranks have lower numbers.
    /// </summary>
    private const int kLowestClearRank = 11;

    private static readonly string[] s_mode_names =
        ["TUTORIAL", "TEST FLIGHT", "CHAPTER", "TRUE CHAPTER", "PRE CHAPTER", "ENDLESS", "ACCEL", "CHALLENGE"];

    private static readonly string[] s_clear_rank_names =
        ["SSS", "SS", "S", "AAA", "AA", "A", "BBB", "BB", "B", "CCC", "CC", "C"];

    private static readonly string[] s_player_type_keys =
    [
        "PlayerType_Laser_Local", "PlayerType_Wide_Local", "PlayerType_Shield_Local",
        "PlayerType_LockOn_Local", "PlayerType_Homing_Local", "PlayerType_Search_Local",
    ];

    /// <summary>
    /// Indexed by GmPlySpecialType, not by the order in which the menus offer the specials.
    /// </summary>
    private static readonly string[] s_sp_type_keys =
        ["SpType_Decoy", "SpType_Time", "SpType_Barrier", "SpType_HomingLaser", "SpType_Blade", "SpType_Hyper"];

    // Empty for none

    public static string GetLocalizedPlayerTypeName(ApPlayerType type) => GetName(s_player_type_keys, (int)type);

    public static string GetSpTypeName(GmPlySpecialType type) => GetName(s_sp_type_keys, (int)type);

    /// <summary>
    /// The menu's number is no index into the keys, so it is mapped to the special first.
    /// </summary>
    public static string GetSpSelectableTypeName(ApSpSelectableType type) => GetSpTypeName(GetSpType(type));

    /// <summary>A prime stands before the number of a pre-chapter and behind that of a true chapter.</summary>
    public static string GetChapterName(int chapter, ApGameMode mode)
    {
        string number = (chapter + 1).ToString(CultureInfo.InvariantCulture);
        return mode switch
        {
            ApGameMode.kPreChapter => "'" + number,
            ApGameMode.kTrueChapter => number + "'",
            _ => number,
        };
    }

    /// <summary>Short, and unique within a mode.</summary>
    public static string GetStageName(ApStage stage)
    {
        // Without this check a gap such as 15 would be named as tutorial 15.
        if (!IsStage((int)stage) || stage == ApStage.kTestFlight) return "";
        // Counted like the others, 151 would come out as 151 - 141 + 1 = 11.
        if (stage == ApStage.kAllChallenge) return "ALL";
        string number = (GetStageIndexInChapterFromStage(stage) + 1).ToString(CultureInfo.InvariantCulture);
        ApGameMode mode = GetGameModeFromStage(stage);
        // Stage 95 is the fifth of the third true chapter and gives 3'-5; stage 125 gives '2-2.
        return IsChapterModeSeries(mode) ? $"{GetChapterName(GetChapterFromStage(stage), mode)}-{number}" : number;
    }

    public static string GetGameModeStringInEnglish(ApGameMode mode) => s_mode_names[(int)mode];

    /// <summary>The menus offer four specials in an order of their own; this is the special itself.</summary>
    public static GmPlySpecialType GetSpType(ApSpSelectableType selectable) => selectable switch
    {
        ApSpSelectableType.kHyper => GmPlySpecialType.kHyper,
        ApSpSelectableType.kTime => GmPlySpecialType.kTime,
        ApSpSelectableType.kDecoy => GmPlySpecialType.kDecoy,
        ApSpSelectableType.kBarrier => GmPlySpecialType.kBarrier,
        _ => GmPlySpecialType.kNone,
    };

    public static int GetStageClearRank(ulong score, ApStage stage, ApDifficulty difficulty) => kLowestClearRank;

    public static int GetExtraClearRank(ulong score, ApStage stage) => kLowestClearRank;

    /// <summary>
    /// As unsigned, a negative rank becomes a huge number, so one comparison covers both ends: -1
    /// and 12 give "-".
    /// </summary>
    public static string GetClearRankName(int rank) =>
        (uint)rank < (uint)s_clear_rank_names.Length ? s_clear_rank_names[rank] : "-";

    /// <summary>
    /// Only negative numbers give the empty name; one past the end of the keys throws.
    /// </summary>
    private static string GetName(string[] keys, int type) => type < 0 ? "" : CmnLocalization.GetStringMenu(keys[type]);
}
