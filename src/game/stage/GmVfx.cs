namespace Quorvane.Game;

/// <summary>A visual effect.</summary>
public sealed class GmVfx : VclObjectPoolItem
{
    /// <summary>What an effect made of letters remembers.</summary>
    public sealed class _VFX_FONT_WORK : VclObjectPoolItem;

    /// <summary>What a ripple remembers.</summary>
    public sealed class _VFX_RIPPLE_WORK : VclObjectPoolItem;
}
