using Quorvane.Host;

namespace Quorvane.Framework;

public static class VcgTextureUtil
{
    /// <summary>
    /// Writes a part of a render target (pixels, y from the bottom) as a PNG file of the given size. Main thread.
    /// False when there is nothing to write or the file cannot be written.
    /// </summary>
    public static bool WriteRenderTextureToPngFile(
        VcgRenderTexture texture, Rect4f rect, Vector2 sizeTo, string path, bool alpha)
    {
        if (texture.Texture == 0 || sizeTo.X < 1f || sizeTo.Y < 1f) return false;
        byte[]? file = Read(texture)
            .Crop((int)rect.x, (int)rect.y, (int)rect.w, (int)rect.h)?
            .Resize((int)sizeTo.X, (int)sizeTo.Y)
            .ToPng(alpha);
        return file != null
            && VclFile.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!)
            && VclFile.WriteFile(path, file);
    }

    /// <summary>What a render target holds now.</summary>
    internal static HostImage Read(VcgRenderTexture texture) =>
        HostImage.FromTexture(VcgGraphics.TextureId(texture.Texture), (int)texture.Size.X, (int)texture.Size.Y);
}
