/*
 * Checks the growing buffer and the object pool, whose items count how often they are destroyed.
 */
namespace Quorvane.Tests.Core;

public class MemoryTests
{
    private sealed class Item : VclObjectPoolItem
    {
        public int Destroyed;
        public override void ObjectPoolItemOnDestroy() => Destroyed++;
    }

    [Theory]
    [InlineData(30, 32)]
    [InlineData(32, 64)]
    [InlineData(0, 1)]
    public void AFullBufferGrowsToThePowerOfTwo(int capacity, int grown)
    {
        // One item more than fits forces the growth, to the next power of two above the old
        // capacity: 32 becomes 64.
        var buffer = new VclBuffer<int>(capacity);
        for (int i = 0; i <= capacity; i++) buffer.Add(i);
        Assert.Equal(grown, buffer.Array.Length);
        Assert.Equal(Enumerable.Range(0, capacity + 1), buffer.Array.Take(buffer.Count));
    }

    [Fact]
    public void APoolGrowsInsteadOfRefusing()
    {
        var pool = new VclObjectNormalPool<Item>(3);
        Assert.Equal(4, Enumerable.Range(0, 4).Select(_ => pool.GetObj()).Distinct().Count());
        Assert.Equal((4, 4), (pool.Size, pool.UsedCount));
    }

    [Fact]
    public void ASecondReturnIsHarmless()
    {
        // If the second return put the item on the free list again, the next two calls would hand
        // out the same object twice.
        var pool = new VclObjectNormalPool<Item>(2);
        Item item = pool.GetObj();
        item.ReturnToPool();
        item.ReturnToPool();
        Assert.Equal(0, pool.UsedCount);
        Assert.NotSame(pool.GetObj(), pool.GetObj());
    }

    [Fact]
    public void ClearingAPoolDestroysWhatIsOutAndStartsAnew()
    {
        var pool = new VclObjectNormalPool<Item>(2);
        Item item = pool.GetObj();
        pool.Clear();
        // A holder may return its item after the clearing; this must neither destroy it twice nor
        // bring it back into use.
        item.ReturnToPool();
        Assert.Equal((1, 0), (item.Destroyed, pool.UsedCount));
        Assert.NotSame(item, pool.GetObj());
    }
}
