namespace Quorvane.Core;

public static class ArrayExtensions
{
    /// <summary>Sets every element to its default value.</summary>
    public static void Clear<T>(this T[] array) => Array.Clear(array);

    /// <summary>Puts a new object into every element.</summary>
    public static void FillNew<T>(this T[] array) where T : new()
    {
        for (int i = 0; i < array.Length; i++) array[i] = new T();
    }
}
