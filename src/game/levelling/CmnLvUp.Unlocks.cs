/*
 * Answers what the player may use by asking the levelling items for their level, through HasLevel,
 * or whether they may be listed, through CanShow. SetupWithAp must have filled the items first.
 * Since GetLv gives the maximum for an item with IsMax set, bought levels only count for the one
 * item left for sale. The loops turn a ship or weapon number into its item with CmnLvUpTypeFunc
 * and stop at the first hit.
 */
using Quorvane.App;

namespace Quorvane.Game;

// What the player may use.
public sealed partial class CmnLvUp
{
    /// <summary>
    /// Must match the tables by ship in CmnLvUpTypeFunc, which the loops index with it.
    /// </summary>
    private const int kPlayerTypeNum = 6;

    /// <summary>The item that sells each ship. The first one needs none.</summary>
    private static readonly CmnLvUpType[] kUnlockPlayerType =
    [
        (CmnLvUpType)(-1), CmnLvUpType.kOthers_PlayerWide, CmnLvUpType.kOthers_PlayerShield,
        CmnLvUpType.kOthers_PlayerLockOn, CmnLvUpType.kOthers_PlayerHoming, CmnLvUpType.kOthers_PlayerSearch,
    ];

    /// <summary>
    /// The position in the table is the ship: kOthers_PlayerShield gives 2. An item that sells no
    /// ship gives -1, so check before using the result as an index.
    /// </summary>
    public static ApPlayerType GetUnlockPlayerType(CmnLvUpType type) =>
        (ApPlayerType)Array.IndexOf(kUnlockPlayerType, type);

    /// <summary>Every ship can be flown from the start.</summary>
    public bool IsUnlockedPlayerType(ApPlayerType ship) => true;

    public bool IsUnlockedMultiPlayerType() => true;
    public bool IsUnlockedPlayerTypeSwitch() => ItemFor(CmnLvUpType.kOthers_SwitchPlayerType).IsMaxLv();
    public bool IsShowPlayerTypeSwitch() => IsUnlockedMultiPlayerType() && IsUnlockedPlayerTypeSwitch();

    public bool HasOption(ApPlayerType ship) => HasLevel(CmnLvUpTypeFunc.GetOptionHead(ship));

    public bool CanShowOption()
    {
        for (int ship = 0; ship < kPlayerTypeNum; ship++)
            if (CanShow(CmnLvUpTypeFunc.GetOptionHead((ApPlayerType)ship))) return true;
        return false;
    }

    public bool CanShowSp()
    {
        for (int special = 0; special < (int)GmPlySpecialType.kNum; special++)
            if (CanShow(CmnLvUpTypeFunc.GetSpHead((GmPlySpecialType)special))) return true;
        return false;
    }

    public bool IsUnlockedSp(GmPlySpecialType special) => HasLevel(CmnLvUpTypeFunc.GetSpHead(special));

    /// <summary>No special weapon at all may always be chosen.</summary>
    public bool IsUnlockedSp(ApSpSelectableType selectable) =>
        selectable == ApSpSelectableType.kNone || IsUnlockedSp(ApDefinition.GetSpType(selectable));

    public bool IsUnlockedSpAtLeastOne()
    {
        for (int special = 0; special < (int)GmPlySpecialType.kNum; special++)
            if (IsUnlockedSp((GmPlySpecialType)special)) return true;
        return false;
    }

    public bool IsUnlockedSelectableSpAtLeastOne()
    {
        for (int selectable = 0; selectable < (int)ApSpSelectableType.kNum; selectable++)
            if (IsUnlockedSp((ApSpSelectableType)selectable)) return true;
        return false;
    }

    public bool IsUnlockedAutoBomb() => HasLevel(CmnLvUpType.kOthers_AutoBomb);

    public bool IsUnlockedItemAutoCollectAtLeastOne()
    {
        for (int ship = 0; ship < kPlayerTypeNum; ship++)
            if (HasLevel(CmnLvUpTypeFunc.GetPlayerItemAutoCollectType((ApPlayerType)ship))) return true;
        return false;
    }

    private bool HasLevel(CmnLvUpType type) => ItemFor(type).GetLv() > 0;

    private bool CanShow(CmnLvUpType type)
    {
        CmnLvUpItem item = ItemFor(type);
        // A level already reached keeps an item visible even while it is locked; being secret
        // overrules both.
        return !item.IsSecret() && (item.GetLv() > 0 || !item.IsLocked());
    }
}
