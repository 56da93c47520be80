namespace Quorvane.Core;

/// <summary>
/// Objects made in advance and used again and again. A pool never refuses: it grows when all its objects are out.
/// </summary>
public abstract class VclObjectPool<T> : IVclObjectPool where T : VclObjectPoolItem
{
    private readonly Func<T> m_factory;
    private readonly List<T> m_made;
    private T?[] m_free; // an empty slot stands for an object that is yet to be made
    private int m_freeCount;
    private bool m_isClearing;

    protected VclObjectPool(int size, Func<T>? factory = null)
    {
        m_factory = factory ?? Activator.CreateInstance<T>;
        m_made = new List<T>(size);
        m_free = new T?[size];
        m_freeCount = size;
        for (int i = 0; i < size; i++) m_free[i] = Make();
        VclPoolCensus.Add(this);
    }

    public int Size => m_free.Length;

    /// <summary>How many objects are handed out: 0 again when everything was given back.</summary>
    public int UsedCount => Size - m_freeCount;

    public T GetObj()
    {
        if (m_freeCount == 0) Grow();
        m_freeCount--;
        T obj = m_free[m_freeCount] ?? Make();
        m_free[m_freeCount] = null;
        obj.m_pool = this;
        obj.ObjectPoolItemOnGetObj();
        return obj;
    }

    /// <summary>Ignores what this pool hasn't handed out.</summary>
    public void ReturnObj(T? obj)
    {
        if (obj == null || obj.m_pool != this) return;
        obj.m_pool = null;
        if (!m_isClearing) m_free[m_freeCount++] = obj;
    }

    Type IVclObjectPool.ItemType => typeof(T);

    void IVclObjectPool.ReturnItem(VclObjectPoolItem item) => ReturnObj((T)item);

    /// <summary>Destroys every object, those handed out included. New ones are made when they are asked for.</summary>
    public void Clear()
    {
        if (UsedCount > 0) VclPoolCensus.AddLost(typeof(T), UsedCount);
        m_isClearing = true;
        for (int i = 0; i < m_made.Count; i++) m_made[i].ObjectPoolItemOnDestroy();
        foreach (T obj in m_made) obj.m_pool = null;
        m_made.Clear();
        System.Array.Clear(m_free);
        m_freeCount = m_free.Length;
        m_isClearing = false;
    }

    /// <summary>Makes now what growing and <see cref="Clear"/> left to be made, so that nobody has to wait for it later.</summary>
    public void Refill()
    {
        for (int i = 0; i < m_freeCount; i++) m_free[i] ??= Make();
    }

    public static void SafeDestroy<TPool>(ref TPool? pool) where TPool : VclObjectPool<T>
    {
        pool?.Clear();
        pool = null;
    }

    private T Make()
    {
        T obj = m_factory();
        m_made.Add(obj);
        return obj;
    }

    private void Grow()
    {
        int oldSize = Size;
        System.Array.Resize(ref m_free, VclMath.NextPowerOfTwo(oldSize + 1));
        m_freeCount = Size - oldSize;
    }
}
