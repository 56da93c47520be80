namespace Quorvane.Core;

/// <summary>Short-lived integers for the update thread, valid until the next call that uses them.</summary>
public static class VclIntWork
{
    private static int[] s_buffer = new int[64];

    /// <summary>At least <paramref name="count"/> integers of undefined value.</summary>
    public static int[] GetIntBuffer(int count)
    {
        if (s_buffer.Length < count) s_buffer = new int[VclMath.NextPowerOfTwo(count)];
        return s_buffer;
    }
}
