using System.Runtime.CompilerServices;

namespace Quorvane.Core;

/// <summary>Colours packed into 32 bits: red in the lowest byte, alpha in the highest.</summary>
public static class ColorU32
{
    private const int kAlphaShift = 24;

    public static uint MakeColorU32i(int r, int g, int b, int a) => Pack((uint)r, (uint)g, (uint)b, (uint)a);

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static uint MakeColorU32f(float r, float g, float b, float a) =>
        Pack(ToByte(r), ToByte(g), ToByte(b), ToByte(a));

    public static byte AlphaU8(uint color) => (byte)(color >> kAlphaShift);

    public static uint SetAlpha(uint color, byte alpha) => (color & 0x00FFFFFF) | ((uint)alpha << kAlphaShift);

    /// <summary>A channel outside 0..1 wraps, but never reaches its neighbours.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    internal static byte ToByte(float channel) => (byte)(int)(channel * 255f);

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static uint Pack(uint r, uint g, uint b, uint a) =>
        (r & 0xFF) | ((g & 0xFF) << 8) | ((b & 0xFF) << 16) | (a << kAlphaShift);
}
