using Quorvane.App;

namespace Quorvane.Game;

/// <summary>
/// The AP and the levels of all levelling items. All stand at their maximum, so that the ships and weapons are there from
/// the start. Only the Wide ship's licence keeps the level that was bought, and nobody needs it to fly that ship.
/// </summary>
public sealed partial class CmnLvUp : VclSimpleSingleton<CmnLvUp>
{
    public const int kCmnLvUpApMax = 99999;
    private const int kKey = 0x5AC31E97; // keeps the AP from being found in memory
    private const CmnLvUpType kForSale = CmnLvUpType.kOthers_PlayerWide;

    private readonly CmnLvUpItem[] m_items = new CmnLvUpItem[(int)CmnLvUpType.kNum];
    private CmnLvUpLock m_lock = new();
    private int m_ap = kKey;

    private int AP
    {
        get => m_ap ^ kKey;
        set => m_ap = value ^ kKey;
    }

    /// <summary>Takes the progress over from the saved record. Levels that an item doesn't have fall back to its first one.</summary>
    public void SetupWithAp(int ap, byte[] lv, int chapter, uint exUnlock)
    {
        AP = ap;
        m_lock = new CmnLvUpLock();
        m_lock.UpdateAll(chapter, exUnlock);
        for (int i = 0; i < m_items.Length; i++)
        {
            var type = (CmnLvUpType)i;
            m_items[i] = new CmnLvUpItem(type, lv[i], m_lock) { IsMax = type != kForSale };
            if (lv[i] > GetMaxLv(type)) m_items[i].SetLvByForce(SysSave.GetDefaultLvUpData().Raw.GetLevel(type));
        }
    }

    /// <summary>Opens what a chapter or a mission opens. True when that marked an item as new.</summary>
    public bool UpdateItemLock(int chapter, uint exUnlock) => m_lock.Update(chapter, exUnlock, isMarkingNew: true);

    /// <summary>Works out anew what is open.</summary>
    public void UpdateItemLockAll(int chapter, uint exUnlock) => m_lock.UpdateAll(chapter, exUnlock);

    public void OnRestoreFromCloud(int chapter, uint exUnlock) => UpdateItemLockAll(chapter, exUnlock);

    public int GetAp() => AP;

    public void AddAp(int add) => AP = VclMath.Clamp(AP + add, 0, kCmnLvUpApMax);

    /// <summary>Pays for the next level and raises the item. Whether the AP is enough, the item tells before.</summary>
    public void Advance(CmnLvUpType type)
    {
        int ap = ItemFor(type).GetRequiredAp();
        if (ap < 1) return;
        AddAp(-ap);
        ItemFor(type).Advance();
    }

    public CmnLvUpItem ItemFor(CmnLvUpType type) => m_items[(int)type];
}
