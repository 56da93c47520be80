/*
 * Hands out list positions as slot numbers, reusing the last freed one first; position 0 holds a
 * null that Add never replaces.
 */
namespace Quorvane.Framework;

/// <summary>Objects under small numbers that recorded commands can carry; 0 is none.</summary>
internal sealed class VcgSlots<T> where T : class
{
    private readonly List<T?> m_items = [null];
    private readonly Stack<uint> m_free = new();

    public int Count => m_items.Count - 1 - m_free.Count;

    public IEnumerable<T> All => m_items.OfType<T>();

    public T? this[uint slot] => slot < (uint)m_items.Count ? m_items[(int)slot] : null;

    public uint Add(T item)
    {
        if (m_free.TryPop(out uint slot))
        {
            m_items[(int)slot] = item;
            return slot;
        }
        m_items.Add(item);
        return (uint)(m_items.Count - 1);
    }

    /// <summary>
    /// Takes only a slot in use: freed twice, it would go to two items.
    /// </summary>
    public void Remove(uint slot)
    {
        m_items[(int)slot] = null;
        m_free.Push(slot);
    }
}
