namespace Quorvane.Core;

public abstract partial class VclAction
{
    private const int kListCapacity = 32;
    private const int kLargeListCapacity = 256; // the timeline of a boss

    private static readonly List<IVclObjectPool> s_pools = [];
    private static VclObjectSimpleArrayPool<VclAction>? s_lists;
    private static VclObjectSimpleArrayPool<VclAction>? s_largeLists;

    /// <summary>Actions and lists that are in use: 0 when everything was released.</summary>
    public static int UsedCount
    {
        get
        {
            int count = 0;
            foreach (IVclObjectPool pool in s_pools) count += pool.UsedCount;
            return count;
        }
    }

    /// <summary>Makes the pools large enough for a play. Without it they grow as they are used.</summary>
    public static void SetupSystem()
    {
        VclActionPooled<VclActionWait>.SetupPool(4096);
        VclActionPooled<VclActionToFloats>.SetupPool(4096);
        VclActionPooled<VclActionByFloats>.SetupPool(1024);
        VclActionPooled<VclActionToInt>.SetupPool(1024);
        VclActionPooled<VclActionByInt>.SetupPool(256);
        VclActionPooled<VclActionBlock>.SetupPool(2048);
        VclActionPooled<VclActionSequence>.SetupPool(2048);
        VclActionPooled<VclActionGroup>.SetupPool(1024);
        VclActionPooled<VclActionRepeat>.SetupPool(256);
        s_lists ??= MakeListPool(3072, kListCapacity);
        s_largeLists ??= MakeListPool(64, kLargeListCapacity);
    }

    public static void TearDownSystem()
    {
        foreach (IVclObjectPool pool in s_pools) pool.Clear();
    }

    /// <summary>An empty list to collect members in. The composition made of it takes it over.</summary>
    public static VclBuffer<VclAction> GetBuffer() => TakeList(s_lists ??= MakeListPool(16, kListCapacity));

    /// <summary>The same for long timelines.</summary>
    public static VclBuffer<VclAction> GetLargeBuffer() =>
        TakeList(s_largeLists ??= MakeListPool(4, kLargeListCapacity));

    /// <summary>Gives back a list that no composition took over, together with its actions.</summary>
    public static void ReleaseBuffer(VclBuffer<VclAction> list)
    {
        for (int i = 0; i < list.Count; i++) list[i].TearDown();
        list.Clear();
        list.ReturnToPool();
    }

    internal static void RegisterPool(IVclObjectPool pool) => s_pools.Add(pool);

    private static VclBuffer<VclAction> TakeList(VclObjectSimpleArrayPool<VclAction> pool)
    {
        VclBuffer<VclAction> list = pool.GetObj();
        list.Clear();
        return list;
    }

    private static VclObjectSimpleArrayPool<VclAction> MakeListPool(int size, int capacity)
    {
        var pool = new VclObjectSimpleArrayPool<VclAction>(size, capacity);
        RegisterPool(pool);
        return pool;
    }
}
