namespace Quorvane.Core;

/// <summary>A colour as four bytes in the order in which graphics memory holds them.</summary>
public record struct Color32(byte r, byte g, byte b, byte a)
{
    public byte r = r;
    public byte g = g;
    public byte b = b;
    public byte a = a;
}
