using Quorvane.App;

namespace Quorvane.Game;

/// <summary>What holds the levelling items back in the chapter reached.</summary>
internal sealed class CmnLvUpLock
{
    private const int kNoChapter = -1;

    private readonly CmnLvUpFlag[] m_lock_flag = new CmnLvUpFlag[(int)CmnLvUpType.kNum];
    private int m_chapter = kNoChapter;

    /// <summary>The missions achieved, of those that items wait for.</summary>
    public uint ExUnlock { get; private set; }

    public CmnLvUpFlag GetFlag(CmnLvUpType type) => m_lock_flag[(int)type];

    /// <summary>Works everything out again, whatever chapter it was.</summary>
    public void UpdateAll(int chapter, uint exUnlock)
    {
        Array.Clear(m_lock_flag);
        m_chapter = kNoChapter;
        Update(chapter, exUnlock, isMarkingNew: false);
    }

    /// <summary>Follows the player's progress. True when an item has opened and was marked as new.</summary>
    public bool Update(int chapter, uint exUnlock, bool isMarkingNew)
    {
        if ((uint)chapter >= CmnLvUpData.kChapterNum) chapter = 0;
        if (m_chapter >= chapter && exUnlock == ExUnlock) return false;
        m_chapter = chapter;
        ExUnlock = exUnlock;

        bool hasNew = false;
        for (int i = 0; i < m_lock_flag.Length; i++)
        {
            CmnLvUpFlag before = m_lock_flag[i];
            m_lock_flag[i] = GetFlagInChapter(CmnLvUpData.kLvUpItemSpec[i].LockFlag[chapter]);
            if (!isMarkingNew || !IsClosed(before) || IsClosed(m_lock_flag[i])) continue;
            ApMain.Instance.SetDispNewInLvUpType((CmnLvUpType)i, true);
            hasNew = true;
        }

        // The whole ship is open to everybody from the start. Only the test flight still looks at the table.
        Array.Clear(m_lock_flag);
        return hasNew;
    }

    private static bool IsClosed(CmnLvUpFlag flag) => flag.IsNotDisplayOrSecret() || flag.HasExLock();

    /// <summary>An item whose mission was achieved keeps nothing but its highest level.</summary>
    private CmnLvUpFlag GetFlagInChapter(CmnLvUpFlag flag) =>
        flag.HasExLock() && !flag.IsLockEx(ExUnlock) ? flag & CmnLvUpFlag.kMask_LvLock : flag;
}
