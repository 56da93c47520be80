using Quorvane.Host;

namespace Quorvane.Framework;

/// <summary>A picture on the graphics card. Make and dispose it on the main thread.</summary>
public sealed class VcgTexture : IDisposable
{
    private VcgTexture(uint index, Vector2 size)
    {
        Index = index;
        Size = size;
    }

    /// <summary>The slot that drawing takes; 0 once disposed.</summary>
    public uint Index { get; private set; }

    /// <summary>In texels.</summary>
    public Vector2 Size { get; }

    /// <summary>
    /// Loads a picture of the game by its name without extension ("Image/Menu/mn_logo"), or any file by its
    /// full path. None when it cannot be loaded.
    /// </summary>
    public static VcgTexture? TextureFromFile(string fname, bool mipmap = false) =>
        ImageFromFile(fname) is { } image ? FromImage(image, mipmap) : null;

    /// <summary>
    /// A picture of the game that is loaded when it is first drawn, or by <see cref="VcgGraphics.LoadPendingTextures"/>:
    /// no screen needs all of them. None when it is missing.
    /// </summary>
    public static VcgTexture? TextureOnDemand(string fname, bool mipmap = false)
    {
        if (ReadFile(fname) is not { } file || HostImage.ReadSize(file) is not { } size) return null;
        return new VcgTexture(VcgGraphics.AddTexture(new VcgTextureEntry(id: 0, mipmap, fname)), size);
    }

    /// <summary>The same picture in memory, for those who want its pixels.</summary>
    public static HostImage? ImageFromFile(string fname) =>
        VcgImageAhead.Take(fname, out HostImage? image) ? image : DecodeFile(fname);

    internal static HostImage? DecodeFile(string fname) => ReadFile(fname) is { } file ? HostImage.Decode(file) : null;

    public static VcgTexture? FromImage(HostImage image, bool mipmap = false)
    {
        uint id = HostGraphics.CreateTexture(image.Width, image.Height, image.Pixels, mipmap);
        uint slot = VcgGraphics.AddTexture(id, mipmap);
        return slot == 0 ? null : new VcgTexture(slot, new Vector2(image.Width, image.Height));
    }

    private static byte[]? ReadFile(string fname) =>
        Path.IsPathRooted(fname) ? VclFile.ReadFile(fname) : VclFile.ReadPackagedFile(fname + ".png");

    public void SetFilter(VcgTextureFilter filter)
    {
        VcgGraphics.BindTexture(Index);
        VcgGraphics.SetTextureFilter(filter);
    }

    public void SetWrap(VcgTextureWrap wrap) => SetWrap(wrap, wrap);

    public void SetWrap(VcgTextureWrap s, VcgTextureWrap t)
    {
        VcgGraphics.BindTexture(Index);
        VcgGraphics.SetTextureWrap(s, t);
    }

    public void Dispose()
    {
        if (Index == 0) return;
        uint slot = Index;
        Index = 0;
        VcgDisposal.Add(() => VcgGraphics.DeleteTexture(slot));
    }
}
