using Quorvane.Host;

namespace Quorvane.Framework;

/// <summary>The textures on the graphics card and how they are sampled. Main thread; takes effect at once.</summary>
public static class VcgGraphics
{
    private static readonly VcgSlots<VcgTextureEntry> s_textures = new();
    private static uint s_bound;
    private static VcgTextureFilter s_defaultFilter = VcgTextureFilter.kLinear;
    private static VcgTextureWrap s_defaultWrap = VcgTextureWrap.kClamp;

    /// <summary>Chooses the texture that the filter and wrap operations change.</summary>
    public static void BindTexture(uint slot) => s_bound = slot;

    public static void SetTextureFilter(VcgTextureFilter filter) => s_textures[s_bound]?.SetFilter(filter);

    public static void SetTextureWrap(VcgTextureWrap wrap) => SetTextureWrap(wrap, wrap);

    public static void SetTextureWrap(VcgTextureWrap s, VcgTextureWrap t) => s_textures[s_bound]?.SetWrap(s, t);

    /// <summary>For textures created later.</summary>
    public static void SetDefaultTextureFilter(VcgTextureFilter filter) => s_defaultFilter = filter;

    /// <summary>For textures created later.</summary>
    public static void SetDefaultTextureWrap(VcgTextureWrap wrap) => s_defaultWrap = wrap;

    /// <summary>Makes the textures that nobody has drawn yet, so that none makes a frame late.</summary>
    public static void LoadPendingTextures()
    {
        VcgTextureEntry[] pending = [.. s_textures.All.Where(texture => texture.PendingFile != null)];
        VcgImageAhead.Begin(pending.Select(texture => texture.PendingFile!));
        foreach (VcgTextureEntry texture in pending) _ = texture.Id;
    }

    /// <summary>
    /// Makes at most one of them and waits for no file. A screen that has time to spare calls this in every frame, so that
    /// <see cref="LoadPendingTextures"/> finds little left.
    /// </summary>
    public static void LoadPendingTextureAhead()
    {
        foreach (VcgTextureEntry texture in s_textures.All)
        {
            if (texture.PendingFile is not { } file || !VcgImageAhead.Begin(file).IsCompleted) continue;
            _ = texture.Id;
            return;
        }
    }

    internal static uint AddTexture(uint id, bool hasMipmaps) =>
        id == 0 ? 0 : AddTexture(new VcgTextureEntry(id, hasMipmaps));

    internal static uint AddTexture(VcgTextureEntry texture)
    {
        uint slot = s_textures.Add(texture);
        BindTexture(slot);
        SetTextureFilter(s_defaultFilter);
        SetTextureWrap(s_defaultWrap);
        return slot;
    }

    internal static void DeleteTexture(uint slot)
    {
        if (s_textures[slot] is not { } texture) return;
        texture.Delete();
        s_textures.Remove(slot);
    }

    /// <summary>The graphics card's own number of the texture; a white texel for none.</summary>
    internal static uint TextureId(uint slot) => s_textures[slot]?.Id ?? HostGraphics.WhiteTexture;
}
