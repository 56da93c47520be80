namespace Quorvane.Core;

/// <summary>An object that finds its own way back into the pool that handed it out.</summary>
public class VclObjectPoolItem
{
    /// <summary>The pool that handed the object out; none while it rests there or when it never had one.</summary>
    internal IVclObjectPool? m_pool;

    public virtual void ObjectPoolItemOnGetObj()
    {
    }

    public virtual void ObjectPoolItemOnDestroy()
    {
    }

    /// <summary>Does nothing without a pool, so a second return is harmless.</summary>
    public void ReturnToPool() => m_pool?.ReturnItem(this);
}
