namespace Quorvane.Game;

/// <summary>One thing about the ship that AP can raise.</summary>
public sealed class CmnLvUpItem
{
    private const int kKey = 0x2D71C3A6; // keeps the level from being found in memory
    private const string kSecretLabel = "? ? ? ? ? ? ? ?";

    private readonly CmnLvUpLock m_lock;
    private int m_lv;

    internal CmnLvUpItem(CmnLvUpType type, int lv, CmnLvUpLock itemLock)
    {
        Type = type;
        LV = lv;
        m_lock = itemLock;
    }

    public CmnLvUpType Type { get; }

    /// <summary>Whether it stands at its maximum, whatever was bought.</summary>
    public bool IsMax { get; internal set; }

    private int LV
    {
        get => m_lv ^ kKey;
        set => m_lv = value ^ kKey;
    }

    public int GetLv() => IsMax ? GetMaxLv() : LV;

    /// <summary>The level that was bought, which is the one to save.</summary>
    public int GetLvRaw() => LV;

    public int GetMaxLv() => CmnLvUp.GetMaxLv(Type);
    public bool IsMaxLv() => IsMax || LV == GetMaxLv();

    /// <summary>The AP of the next level, or -1 when there is none.</summary>
    public int GetRequiredAp() => CmnLvUp.GetRequiredAp(Type, LV);

    public void Advance()
    {
        if (!IsMax && LV < GetMaxLv()) LV++;
    }

    /// <summary>A level that the item doesn't have becomes 0.</summary>
    public void SetLvByForce(int lv) => LV = lv >= 0 && lv <= GetMaxLv() ? lv : 0;

    public bool IsLocked()
    {
        if (IsMax) return false;
        CmnLvUpFlag flag = m_lock.GetFlag(Type);
        if (flag.HasExLock()) return flag.IsLockEx(m_lock.ExUnlock);
        int lockLevel = flag.GetLockLevel();
        return lockLevel > 0 && LV + 1 >= lockLevel;
    }

    /// <summary>Whether it is listed without its name.</summary>
    public bool IsSecret() => !IsMax && m_lock.GetFlag(Type).IsSecret();

    /// <summary>Whether it is listed at all.</summary>
    public bool CanDisplay()
    {
        if (CmnLvUp.IsDummyItem(Type)) return false;
        if (IsMax) return true;
        return HasWhatItImproves() && (IsSecret() || GetLv() != 0 || !IsLocked());
    }

    public bool CanAdvance()
    {
        if (IsMaxLv() || !CanDisplay() || IsSecret() || IsLocked()) return false;
        int ap = GetRequiredAp();
        return ap >= 0 && CmnLvUp.Instance.GetAp() >= ap;
    }

    /// <summary>The highest level that the item's own table allows in a chapter.</summary>
    public int GetMaxLvInChapter(int chapter)
    {
        if ((uint)chapter >= CmnLvUpData.kChapterNum) return 0;
        CmnLvUpFlag flag = CmnLvUpData.kLvUpItemSpec[(int)Type].LockFlag[chapter];
        if (flag.IsNotDisplayOrSecret()) return 0;
        int lockLevel = flag.GetLockLevel();
        if (lockLevel < 0) return GetMaxLv();
        return lockLevel - 1 <= GetMaxLv() ? lockLevel - 1 : 0;
    }

    public string GetLabel() => IsSecret() ? kSecretLabel : CmnLvUp.GetLabel(Type);
    public string? GetInfoLabel() => IsSecret() ? null : CmnLvUp.GetInfoLabel(Type);

    public float GetParamF32(int index) => CmnLvUp.GetParamF32(Type, GetLv(), index);
    public int GetParamS32(int index) => CmnLvUp.GetParamS32(Type, GetLv(), index);

    /// <summary>What improves a special weapon or the automatic bomb is listed once there is one.</summary>
    private bool HasWhatItImproves()
    {
        if (Type is CmnLvUpType.kOthers_AutoBomb_HomingLaser or CmnLvUpType.kOthers_AutoBomb_Blade
            or CmnLvUpType.kOthers_AutoBomb_Spark)
            return CmnLvUp.Instance.IsUnlockedAutoBomb();

        GmPlySpecialType special = CmnLvUpTypeFunc.GetRelatedSpType(Type);
        return special == GmPlySpecialType.kNone
            || Type == CmnLvUpTypeFunc.GetSpHead(special)
            || CmnLvUp.Instance.IsUnlockedSp(special);
    }
}
