/*
 * Turns a picture file or a loaded image into a layout of dots. The methods form a chain: the file
 * is loaded and perhaps resized, shares of the picture become pixel corners, and
 * GePolySpriteData.FromImage makes the dots. A missing image passes down the chain as null, so
 * callers must check the result.
 */
using Quorvane.Framework;
using Quorvane.Host;

namespace Quorvane.Stg;

// Makes the layouts. Corners are given in pixels (ST) or as shares of the picture (UV), from its lower left.
public sealed partial class GePolySprite
{
    public static GePolySpriteData? PolySpriteWithFname(string fname, float gridSize) =>
        PolySpriteWithFnameUV(fname, Vector2.Zero, Vector2.One, gridSize);

    public static GePolySpriteData? PolySpriteWithFnameUV(
        string fname, Vector2 uv1, Vector2 uv2, float gridSize, float imageScale = 1f)
    {
        HostImage? image = VcgTexture.ImageFromFile(fname);
        // Resizing changes the number of dots, not their spacing: a width of 25 at scale 0.5 is
        // cut to 12 columns.
        if (image != null && imageScale != 1f)
            image = image.Resize((int)(image.Width * imageScale), (int)(image.Height * imageScale));
        return PolySpriteWithImageUV(image, uv1, uv2, gridSize);
    }

    public static GePolySpriteData? PolySpriteWithImageUV(HostImage? image, Vector2 uv1, Vector2 uv2, float gridSize)
    {
        if (image == null) return null;
        var size = new Vector2(image.Width, image.Height);
        // A share of 0.5 in a picture 64 wide becomes pixel 32.
        return PolySpriteWithImageST(image, uv1 * size, uv2 * size, gridSize);
    }

    /// <summary>None for no picture.</summary>
    public static GePolySpriteData? PolySpriteWithImageST(HostImage? image, Vector2 st1, Vector2 st2, float gridSize) =>
        image == null ? null : GePolySpriteData.FromImage(image, st1, st2, gridSize);
}
