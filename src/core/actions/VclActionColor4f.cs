/*
 * Keeps each channel in a holder of its own, so that an action can move the whole colour through
 * cells 0 to 3 or a single channel through its holder. Both ways write the same numbers, and the
 * properties read them back.
 */
namespace Quorvane.Core;

/// <summary>A colour that actions move, as a whole or by channel.</summary>
public sealed class VclActionColor4f(float r = 0f, float g = 0f, float b = 0f, float a = 0f) : IVclActionCells
{
    public VclActionColor4f(Color4f c) : this(c.r, c.g, c.b, c.a)
    {
    }

    public VclActionFloat RObj { get; } = new(r);

    public VclActionFloat GObj { get; } = new(g);

    public VclActionFloat BObj { get; } = new(b);

    public VclActionFloat AObj { get; } = new(a);

    public float R
    {
        get => RObj.F;
        set => RObj.F = value;
    }

    public float G
    {
        get => GObj.F;
        set => GObj.F = value;
    }

    public float B
    {
        get => BObj.F;
        set => BObj.F = value;
    }

    public float A
    {
        get => AObj.F;
        set => AObj.F = value;
    }

    public Color4f C
    {
        get => new(R, G, B, A);
        set => (R, G, B, A) = (value.r, value.g, value.b, value.a);
    }

    /// <summary>
    /// Returns a reference into the holder, so writing to the cell changes the channel itself. An
    /// index other than 0 to 2 means alpha.
    /// </summary>
    public ref float FloatCell(int index)
    {
        switch (index)
        {
            case 0: return ref RObj.F;
            case 1: return ref GObj.F;
            case 2: return ref BObj.F;
            default: return ref AObj.F;
        }
    }
}
