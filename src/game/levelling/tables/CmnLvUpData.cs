namespace Quorvane.Game;

/// <summary>The table of all levelling items, and how to read what holds them back.</summary>
public static partial class CmnLvUpData
{
    public const int kChapterNum = 5;

    private const CmnLvUpFlag kHidden = CmnLvUpFlag.kDisp_NotDisp;
    private const CmnLvUpFlag kSecret = CmnLvUpFlag.kDisp_Secret;

    // Until a chapter, counted from 1, an item is secret, hidden or ends at a level.
    private static readonly CmnLvUpFlag[] s_open = [0, 0, 0, 0, 0];
    private static readonly CmnLvUpFlag[] s_secretUntil2 = [kSecret, 0, 0, 0, 0];
    private static readonly CmnLvUpFlag[] s_secretUntil3 = [kSecret, kSecret, 0, 0, 0];
    private static readonly CmnLvUpFlag[] s_secretUntil4 = [kSecret, kSecret, kSecret, 0, 0];
    private static readonly CmnLvUpFlag[] s_hiddenUntil3 = [kHidden, kHidden, 0, 0, 0];
    private static readonly CmnLvUpFlag[] s_hiddenUntil4 = [kHidden, kHidden, kHidden, 0, 0];
    private static readonly CmnLvUpFlag[] s_max5Until2 = [MaxLevel(5), 0, 0, 0, 0];
    private static readonly CmnLvUpFlag[] s_max3Until3 = [MaxLevel(3), MaxLevel(3), 0, 0, 0];
    private static readonly CmnLvUpFlag[] s_max4Until2Max7Until3 = [MaxLevel(4), MaxLevel(7), 0, 0, 0];

    /// <summary>Stands where a number has no item.</summary>
    private static readonly CmnLvUpItemSpec s_dummy = new() { LockFlag = [kHidden, kHidden, kHidden, kHidden, kHidden] };

    /// <summary>One for each <see cref="CmnLvUpType"/>.</summary>
    public static readonly CmnLvUpItemSpec[] kLvUpItemSpec = new CmnLvUpItemSpec[(int)CmnLvUpType.kNum];

    static CmnLvUpData()
    {
        Array.Fill(kLvUpItemSpec, s_dummy);
        AddItems();
    }

    public static bool IsSecret(this CmnLvUpFlag flag) => (flag & kSecret) != 0;

    public static bool IsNotDisplayOrSecret(this CmnLvUpFlag flag) => (flag & (kHidden | kSecret)) != 0;

    /// <summary>Whether the item waits for a certain mission.</summary>
    public static bool HasExLock(this CmnLvUpFlag flag) => GetExLock(flag) != 0;

    /// <summary>Whether that mission is missing among those achieved, one bit each.</summary>
    public static bool IsLockEx(this CmnLvUpFlag flag, uint exUnlock) =>
        HasExLock(flag) && (exUnlock & (1u << (GetExLock(flag) - 1))) == 0;

    /// <summary>The level that can't be reached, or -1.</summary>
    public static int GetLockLevel(this CmnLvUpFlag flag)
    {
        int level = (int)(flag & CmnLvUpFlag.kMask_LvLock);
        return level != 0 ? level : -1;
    }

    private static int GetExLock(CmnLvUpFlag flag) =>
        (int)(flag & CmnLvUpFlag.kMask_ExLock) >> (int)CmnLvUpFlag.kShift_ExLock;

    private static CmnLvUpFlag MaxLevel(int level) => (CmnLvUpFlag)(level + 1);

    private static CmnLvUpFlag[] SecretUntil(int mission)
    {
        var flags = new CmnLvUpFlag[kChapterNum];
        Array.Fill(flags, kSecret | (CmnLvUpFlag)(mission << (int)CmnLvUpFlag.kShift_ExLock));
        return flags;
    }

    private static void Add(
        CmnLvUpType type, string label, CmnLvUpFlag[] lockFlag, CmnLvUpItemSpecWork? work, params int[] ap) =>
        kLvUpItemSpec[(int)type] = new CmnLvUpItemSpec { Label = label, LockFlag = lockFlag, Work = work, Ap = ap };

    /// <summary>An item whose name needs a sentence more.</summary>
    private static void AddExplained(
        CmnLvUpType type, string label, CmnLvUpFlag[] lockFlag, CmnLvUpItemSpecWork? work, params int[] ap)
    {
        Add(type, label, lockFlag, work, ap);
        kLvUpItemSpec[(int)type] = kLvUpItemSpec[(int)type] with { InfoLabel = label + "_Info" };
    }
}
