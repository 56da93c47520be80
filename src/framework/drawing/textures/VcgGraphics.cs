using Quorvane.Host;

namespace Quorvane.Framework;

/// <summary>The textures on the graphics card and how they are sampled. Main thread; takes effect at once.</summary>
public static class VcgGraphics
{
    private static readonly VcgSlots<TextureEntry> s_textures = new();
    private static uint s_bound;
    private static VcgTextureFilter s_defaultFilter = VcgTextureFilter.kLinear;
    private static VcgTextureWrap s_defaultWrap = VcgTextureWrap.kClamp;

    private sealed record TextureEntry(uint Id, bool HasMipmaps);

    /// <summary>Chooses the texture that the filter and wrap operations change.</summary>
    public static void BindTexture(uint slot) => s_bound = slot;

    public static void SetTextureFilter(VcgTextureFilter filter)
    {
        if (s_textures[s_bound] is not { } texture) return;
        HostGraphics.SetTextureFilter(
            texture.Id, filter != VcgTextureFilter.kPoint, texture.HasMipmaps, filter == VcgTextureFilter.kTrilinear);
    }

    public static void SetTextureWrap(VcgTextureWrap wrap) => SetTextureWrap(wrap, wrap);

    public static void SetTextureWrap(VcgTextureWrap s, VcgTextureWrap t)
    {
        if (s_textures[s_bound] is { } texture) HostGraphics.SetTextureWrap(texture.Id, HostWrap(s), HostWrap(t));
    }

    /// <summary>For textures created later.</summary>
    public static void SetDefaultTextureFilter(VcgTextureFilter filter) => s_defaultFilter = filter;

    /// <summary>For textures created later.</summary>
    public static void SetDefaultTextureWrap(VcgTextureWrap wrap) => s_defaultWrap = wrap;

    internal static uint AddTexture(uint id, bool hasMipmaps)
    {
        if (id == 0) return 0;
        uint slot = s_textures.Add(new TextureEntry(id, hasMipmaps));
        BindTexture(slot);
        SetTextureFilter(s_defaultFilter);
        SetTextureWrap(s_defaultWrap);
        return slot;
    }

    internal static void DeleteTexture(uint slot)
    {
        if (s_textures[slot] is not { } texture) return;
        HostGraphics.DeleteTexture(texture.Id);
        s_textures.Remove(slot);
    }

    /// <summary>The graphics card's own number of the texture; a white texel for none.</summary>
    internal static uint TextureId(uint slot) => s_textures[slot]?.Id ?? HostGraphics.WhiteTexture;

    private static HostTextureWrap HostWrap(VcgTextureWrap wrap) => wrap switch
    {
        VcgTextureWrap.kRepeat => HostTextureWrap.kRepeat,
        VcgTextureWrap.kMirror => HostTextureWrap.kMirror,
        _ => HostTextureWrap.kClamp,
    };
}
