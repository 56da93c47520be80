namespace Quorvane.Menu;

/// <summary>Two places for things that the player takes along. A third choice replaces the older one.</summary>
public sealed class MnSlotPair(int first, int second)
{
    public const int kEmpty = -1;

    private readonly int[] m_types = [first, second];
    private int m_next;

    public int this[int slot] => m_types[slot];

    public bool IsEmpty => m_types[0] == kEmpty && m_types[1] == kEmpty;

    public bool IsFull => m_types[0] != kEmpty && m_types[1] != kEmpty;

    public bool Contains(int type) => Array.IndexOf(m_types, type) >= 0;

    /// <summary>Puts a thing down that is already carried.</summary>
    public void Choose(int type)
    {
        int held = Array.IndexOf(m_types, type);
        if (held >= 0)
        {
            m_types[held] = kEmpty;
            m_next = 0;
            return;
        }
        int free = Array.IndexOf(m_types, kEmpty);
        int slot = free >= 0 ? free : m_next;
        m_types[slot] = type;
        m_next = 1 - slot;
    }
}
