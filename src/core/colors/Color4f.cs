/*
 * Holds a colour as floats for arithmetic and converts it to and from bytes. FromU32 and ToU32
 * share one layout, red in the lowest byte, while ToU32ARGB swaps red and blue. The constructors,
 * Mul and the byte conversions don't limit channels, so Clamp has to come first where a value may
 * leave 0 to 1.
 */
using System.Runtime.CompilerServices;

namespace Quorvane.Core;

/// <summary>A colour of four channels, normally 0 to 1.</summary>
public record struct Color4f
{
    public static readonly Color4f White = new(1f, 1f, 1f, 1f);
    /// <summary>
    /// Each A0 colour differs from its opaque partner in alpha only, so a fade between the two
    /// keeps its hue; fading White to BlackA0 would darken it as well.
    /// </summary>
    public static readonly Color4f WhiteA0 = new(1f, 1f, 1f, 0f);
    public static readonly Color4f Black = new(0f, 0f, 0f, 1f);
    public static readonly Color4f BlackA0 = new(0f, 0f, 0f, 0f);
    public static readonly Color4f Red = new(1f, 0f, 0f, 1f);
    public static readonly Color4f Green = new(0f, 1f, 0f, 1f);
    public static readonly Color4f Blue = new(0f, 0f, 1f, 1f);
    public static readonly Color4f Yellow = new(1f, 1f, 0f, 1f);
    public static readonly Color4f YellowA0 = new(1f, 1f, 0f, 0f);
    public static readonly Color4f Magenta = new(1f, 0f, 1f, 1f);
    public static readonly Color4f Cyan = new(0f, 1f, 1f, 1f);
    public static readonly Color4f CyanA0 = new(0f, 1f, 1f, 0f);

    public float r;
    public float g;
    public float b;
    public float a;

    public Color4f(float r, float g, float b, float a)
    {
        this.r = r;
        this.g = g;
        this.b = b;
        this.a = a;
    }

    public Color4f(float r, float g, float b) : this(r, g, b, 1f)
    {
    }

    public Color4f(float grey, float a) : this(grey, grey, grey, a)
    {
    }

    public Color4f(float grey) : this(grey, grey, grey, 1f)
    {
    }

    public Color4f(Color4f color, float a) : this(color.r, color.g, color.b, a)
    {
    }

    /// <summary>From channels of 0 to 255. No constructor, which whole numbers for the channels 0 to 1 would pick.</summary>
    public static Color4f FromBytes(int r, int g, int b, int a) => new(r / 255f, g / 255f, b / 255f, a / 255f);

    /// <summary>
    /// The byte casts drop the higher bits: 0x80FF0000 gives blue 1, red and green 0, and alpha 128
    /// / 255, about 0.5.
    /// </summary>
    public static Color4f FromU32(uint packed) =>
        FromBytes((byte)packed, (byte)(packed >> 8), (byte)(packed >> 16), (byte)(packed >> 24));

    /// <summary>
    /// Changes this value in place; called on a readonly field such as White, it would change only
    /// a copy.
    /// </summary>
    public void Clamp()
    {
        r = VclMath.Clamp(r, 0f, 1f);
        g = VclMath.Clamp(g, 0f, 1f);
        b = VclMath.Clamp(b, 0f, 1f);
        a = VclMath.Clamp(a, 0f, 1f);
    }

    /// <summary>
    /// Alpha is multiplied too, so two colours of alpha 0.5 give 0.25. White leaves the other
    /// colour as it is.
    /// </summary>
    public static Color4f Mul(Color4f a, Color4f b) => new(a.r * b.r, a.g * b.g, a.b * b.b, a.a * b.a);

    public static Color4f Lerp(Color4f a, Color4f b, float rate) => new(
        VclMath.Lerpf(a.r, b.r, rate),
        VclMath.Lerpf(a.g, b.g, rate),
        VclMath.Lerpf(a.b, b.b, rate),
        VclMath.Lerpf(a.a, b.a, rate));

    public readonly Color4f GetLerp(Color4f dest, float rate) => Lerp(this, dest, rate);

    public readonly Color4f GetReverseNegaPosi() => new(1f - r, 1f - g, 1f - b, a);

    /// <summary>A colour packs itself wherever a packed one is asked for.</summary>
    public static implicit operator uint(Color4f color) => color.ToU32();

    /// <summary>
    /// Drops the fraction instead of rounding: 0.5 becomes 127. A channel of 1.5 becomes 382, which
    /// wraps to 126.
    /// </summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public readonly uint ToU32() => ColorU32.MakeColorU32f(r, g, b, a);

    /// <summary>The byte order of colour tags in texts: alpha highest, then red, green and blue.</summary>
    public readonly uint ToU32ARGB() => ColorU32.MakeColorU32f(b, g, r, a);

    public readonly Color32 ToColor32() =>
        new(ColorU32.ToByte(r), ColorU32.ToByte(g), ColorU32.ToByte(b), ColorU32.ToByte(a));
}
