namespace Quorvane.Core;

/// <summary>A pool, whatever it holds.</summary>
internal interface IVclObjectPool
{
    Type ItemType { get; }

    int UsedCount { get; }

    void ReturnItem(VclObjectPoolItem item);

    void Clear();
}
