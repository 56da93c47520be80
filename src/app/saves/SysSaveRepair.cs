using System.Runtime.InteropServices;

namespace Quorvane.App;

/// <summary>The checks of which the repair of a save record is made.</summary>
internal static class SysSaveRepair
{
    /// <summary>Both ends are allowed. What is not a number is out of every range.</summary>
    public static void Range<T>(ref T field, T min, T max, T fallback) where T : INumber<T>
    {
        if (!(field >= min && field <= max)) field = fallback;
    }

    public static void Range<T>(Span<T> fields, T min, T max, ReadOnlySpan<T> fallback) where T : INumber<T>
    {
        for (int i = 0; i < fields.Length; i++) Range(ref fields[i], min, max, fallback[i]);
    }

    public static void Flag(ref byte field, byte fallback) => Range(ref field, (byte)0, (byte)1, fallback);

    /// <summary>Clears the bytes of a record that no field uses.</summary>
    public static void Padding<T>(ref T record, int from, int to) where T : unmanaged =>
        MemoryMarshal.AsBytes(new Span<T>(ref record))[from..to].Clear();
}
