using System.Runtime.CompilerServices;

namespace Quorvane.Core;

/// <summary>
/// A growing array that keeps its memory. <see cref="Clear"/> leaves the old contents behind <see cref="Count"/>:
/// never read past it.
/// </summary>
public class VclBuffer<T> : VclObjectPoolItem
{
    public VclBuffer(int capacity) => Array = capacity > 0 ? new T[capacity] : [];

    public T[] Array { get; private set; }

    public int Count { get; private set; }

    public T this[int index]
    {
        get => Array[index];
        set => Array[index] = value;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public void Add(T item)
    {
        if (Count == Array.Length) Grow();
        Array[Count++] = item;
    }

    public void Clear() => Count = 0;

    private void Grow()
    {
        T[] array = Array;
        System.Array.Resize(ref array, VclMath.NextPowerOfTwo(array.Length + 1));
        Array = array;
    }
}
