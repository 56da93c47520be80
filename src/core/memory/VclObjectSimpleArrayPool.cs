namespace Quorvane.Core;

/// <summary>A pool of buffers that hold items of <typeparamref name="T"/>.</summary>
public class VclObjectSimpleArrayPool<T>(int size, int capacity)
    : VclObjectPool<VclBuffer<T>>(size, () => new VclBuffer<T>(capacity));
