namespace Quorvane.Core;

/// <summary>An action that goes back to its pool with its last reference. Derive from it over the class itself.</summary>
public abstract class VclActionPooled<T> : VclAction where T : VclActionPooled<T>, new()
{
    private const int kFirstPoolSize = 16;

    private static VclObjectSimplePool<T>? s_pool;

    /// <summary>An action of the common pool of its class, yet to be set up.</summary>
    public static T GetObj()
    {
        SetupPool(kFirstPoolSize);
        return s_pool!.GetObj();
    }

    public static void SetupPool(int size)
    {
        if (s_pool != null) return;
        s_pool = new VclObjectSimplePool<T>(size);
        RegisterPool(s_pool);
    }

    public override bool TearDown()
    {
        if (!base.TearDown()) return false;
        ReturnToPool();
        return true;
    }
}
