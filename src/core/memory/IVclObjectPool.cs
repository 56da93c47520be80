namespace Quorvane.Core;

/// <summary>A pool, whatever it holds.</summary>
internal interface IVclObjectPool
{
    int UsedCount { get; }

    void ReturnItem(VclObjectPoolItem item);

    void Clear();
}
