/*
 * Turns a ship, category or special weapon into item numbers by arithmetic on CmnLvUpType. Each
 * ship owns a block of kShipSize numbers with the same layout, so the laser ship's heads plus a
 * multiple of that size reach the others. Special weapons have their heads in a table instead.
 * Reordering either enum breaks these sums without a compile error.
 */
using Quorvane.App;

namespace Quorvane.Game;

/// <summary>Finds the levelling items of a ship, a special weapon or a category.</summary>
public static class CmnLvUpTypeFunc
{
    /// <summary>
    /// The head of the second ship equals the size of a block only as long as the laser ship's
    /// block begins at 0.
    /// </summary>
    private const int kShipSize = (int)CmnLvUpType.kWide_Player_Head;
    private const int kSpSize = (int)CmnLvUpType.kSpBarrier_Head - (int)CmnLvUpType.kSp_Head;

    private static readonly string[] kCategoryName =
        ["Category_Player", "Category_Option", "Category_Bomb", "Category_Sp", "Category_Others"];

    // By ship.
    private static readonly int[] kPlayerCount = [5, 5, 5, 7, 7, 5];
    /// <summary>
    /// Counts the items that CmnLvUpData adds for each ship: the fifth entry, 6, stands for the six
    /// option lines of AddHoming. A new item needs its count raised here.
    /// </summary>
    private static readonly int[] kOptionCount = [3, 4, 4, 5, 6, 5];
    private static readonly int[] kBombCount = [5, 4, 5, 5, 6, 4];

    private static readonly CmnLvUpType[] kPlayerItemAutoCollectType =
    [
        CmnLvUpType.kLaser_Player_ItemAutoCollect, CmnLvUpType.kWide_Player_ItemAutoCollect,
        CmnLvUpType.kShield_Player_ItemAutoCollect, CmnLvUpType.kLockOn_Player_ItemAutoCollect,
        CmnLvUpType.kHoming_Player_ItemAutoCollect, CmnLvUpType.kSearch_Player_ItemAutoCollect,
    ];

    // By special weapon.
    private static readonly int[] kSpCount = [3, 4, 4, 4, 4, 6];

    /// <summary>
    /// Ordered by GmPlySpecialType, since GetSpHead indexes it and GetRelatedSpType returns the
    /// position.
    /// </summary>
    private static readonly CmnLvUpType[] kSpHead =
    [
        CmnLvUpType.kSpDecoy_Head, CmnLvUpType.kSpTime_Head, CmnLvUpType.kSpBarrier_Head,
        CmnLvUpType.kSpHomingLaser_Head, CmnLvUpType.kSpBlade_Head, CmnLvUpType.kSpSpark_Head,
    ];

    public static string GetCategoryName(CmnLvUpCategory category) =>
        CmnLocalization.GetStringLvUp(kCategoryName[(int)category]);

    /// <summary>Of the special weapons, <see cref="GmPlySpecialType.kNum"/> counts all.</summary>
    public static int GetItemNumInCategory(CmnLvUpCategory category, ApPlayerType ship, GmPlySpecialType special) =>
        category switch
        {
            CmnLvUpCategory.kPlayer => kPlayerCount[(int)ship],
            CmnLvUpCategory.kOption => kOptionCount[(int)ship],
            CmnLvUpCategory.kBomb => kBombCount[(int)ship],
            CmnLvUpCategory.kSp => special == GmPlySpecialType.kNum ? (int)CmnLvUpType.kSpNum : kSpCount[(int)special],
            CmnLvUpCategory.kOthers => (int)CmnLvUpType.kOthersNum,
            _ => 0,
        };

    /// <summary>
    /// For option item 1 of ship 2 this gives kLaser_Option_Head + 2 * kShipSize + 1. Special items
    /// are counted through from kSp_Head, whatever the weapon. The index isn't checked against the
    /// category's count.
    /// </summary>
    public static CmnLvUpType GetType(CmnLvUpCategory category, ApPlayerType ship, int index) => category switch
    {
        CmnLvUpCategory.kPlayer => GetPlayerHead(ship) + index,
        CmnLvUpCategory.kOption => GetOptionHead(ship) + index,
        CmnLvUpCategory.kBomb => CmnLvUpType.kLaser_Bomb_Head + (int)ship * kShipSize + index,
        CmnLvUpCategory.kSp => CmnLvUpType.kSp_Head + index,
        CmnLvUpCategory.kOthers => CmnLvUpType.kOthers_Head + index,
        _ => 0,
    };

    public static CmnLvUpType GetPlayerHead(ApPlayerType ship) => CmnLvUpType.kLaser_Player_Head + (int)ship * kShipSize;
    public static CmnLvUpType GetOptionHead(ApPlayerType ship) => CmnLvUpType.kLaser_Option_Head + (int)ship * kShipSize;
    public static CmnLvUpType GetSpHead(GmPlySpecialType special) => kSpHead[(int)special];

    /// <summary>The special weapon that an item belongs to.</summary>
    public static GmPlySpecialType GetRelatedSpType(CmnLvUpType type)
    {
        // The end of each range is excluded, so a number kSpSize above a head no longer belongs to
        // that weapon. Items outside all ranges give kNone.
        for (int i = 0; i < kSpHead.Length; i++)
            if (type >= kSpHead[i] && type < kSpHead[i] + kSpSize) return (GmPlySpecialType)i;
        return GmPlySpecialType.kNone;
    }

    public static CmnLvUpType GetPlayerItemAutoCollectType(ApPlayerType ship) => kPlayerItemAutoCollectType[(int)ship];
}
