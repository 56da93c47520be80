using Quorvane.Game.Player;

namespace Quorvane.Game.Levelling;

/// <summary>The AP and the levels of all levelling items. Items stand at their maximum, so that all they open is open.</summary>
public sealed class CmnLvUp : VclSimpleSingleton<CmnLvUp>
{
    private const int kApMax = 99999;

    private readonly CmnLvUpItem[] m_items = new CmnLvUpItem[(int)CmnLvUpType.kNum];
    private int m_ap;

    public void SetupWithAp(int ap, byte[] levels, int chapter, uint exUnlock)
    {
        m_ap = ap;
        for (int i = 0; i < m_items.Length; i++) m_items[i] = new CmnLvUpItem(levels[i]);
    }

    public int GetAp() => m_ap;

    public void AddAp(int add) => m_ap = VclMath.Clamp(m_ap + add, 0, kApMax);

    public CmnLvUpItem ItemFor(CmnLvUpType type) => m_items[(int)type];

    public bool IsUnlockedSp(GmPlySpecialType type) => true;

    public bool IsUnlockedPlayerTypeSwitch() => true;

    public bool IsUnlockedItemAutoCollectAtLeastOne() => true;
}
