namespace Quorvane.Core;

/// <summary>
/// Two buffers that change places. Each frame the survivors of the front one are collected in the cleared back one,
/// then they flip: removal without moving anything.
/// </summary>
public class VclFlipArray<T>
{
    private readonly VclBuffer<T> m_first;
    private readonly VclBuffer<T> m_second;

    public VclFlipArray(int capacity)
    {
        m_first = new VclBuffer<T>(capacity);
        m_second = new VclBuffer<T>(capacity);
        Buffer = m_first;
        BackBuffer = m_second;
    }

    public VclBuffer<T> Buffer { get; private set; }

    public VclBuffer<T> BackBuffer { get; private set; }

    public T[] Array => Buffer.Array;

    public int Count => Buffer.Count;

    public int Capacity => m_first.Array.Length;

    public T Item(int index) => Buffer.Array[index];

    public void Add(T obj) => Buffer.Add(obj);

    /// <summary>Exchanges front and back; clears neither.</summary>
    public void Flip() => (Buffer, BackBuffer) = (BackBuffer, Buffer);

    public virtual void TearDown()
    {
    }
}
