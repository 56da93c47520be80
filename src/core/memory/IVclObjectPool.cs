namespace Quorvane.Core;

/// <summary>What a pooled object knows of its pool.</summary>
internal interface IVclObjectPool
{
    void ReturnItem(VclObjectPoolItem item);
}
