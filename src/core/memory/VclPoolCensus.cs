namespace Quorvane.Core;

/// <summary>
/// Counts what is out of all pools of the program, so that a test can tell when a run forgot to give something back.
/// </summary>
public static class VclPoolCensus
{
    private static readonly List<WeakReference<IVclObjectPool>> s_pools = [];
    private static readonly Dictionary<Type, int> s_lost = [];

    /// <summary>
    /// Objects in use by their class, together with those that were still out when their pool was cleared: clearing
    /// must not hide what was forgotten.
    /// </summary>
    public static Dictionary<Type, int> CountOut()
    {
        lock (s_pools)
        {
            var counts = new Dictionary<Type, int>(s_lost);
            foreach (WeakReference<IVclObjectPool> reference in s_pools)
            {
                if (!reference.TryGetTarget(out IVclObjectPool? pool)) continue;
                counts[pool.ItemType] = counts.GetValueOrDefault(pool.ItemType) + pool.UsedCount;
            }
            return counts;
        }
    }

    internal static void Add(IVclObjectPool pool)
    {
        lock (s_pools)
        {
            s_pools.RemoveAll(reference => !reference.TryGetTarget(out _));
            s_pools.Add(new WeakReference<IVclObjectPool>(pool));
        }
    }

    internal static void AddLost(Type type, int count)
    {
        lock (s_pools) s_lost[type] = s_lost.GetValueOrDefault(type) + count;
    }
}
