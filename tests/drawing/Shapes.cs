/*
 * Draws plain and textured quads through VcgDraw and builds small textures for the drawing tests.
 * Both quads list their corners round the edge and share one index list that splits them along the
 * diagonal from corner 0 to corner 2, so corner order and indices must change together.
 */
using Quorvane.Framework;
using Quorvane.Host;

namespace Quorvane.Tests.Drawing;

internal static class Shapes
{
    private static readonly int[] s_triangles = [0, 1, 2, 2, 3, 0];

    public static void Quad(float x, float y, float width, float height, float z, Color4f color)
    {
        uint c = color.ToU32();
        VcgVertex2d[] corners =
        [
            new(x, y, z, c), new(x + width, y, z, c), new(x + width, y + height, z, c), new(x, y + height, z, c),
        ];
        VcgDraw.Draw2dPolygon(corners, 4, s_triangles, 6);
    }

    public static void TexturedQuad(float x, float y, float width, float height)
    {
        VcgVertex2dTex1[] corners =
        [
            new(x, y, 0f, uint.MaxValue, 0f, 0f), new(x + width, y, 0f, uint.MaxValue, 1f, 0f),
            new(x + width, y + height, 0f, uint.MaxValue, 1f, 1f), new(x, y + height, 0f, uint.MaxValue, 0f, 1f),
        ];
        VcgDraw.Draw2dTexture(corners, 4, s_triangles, 6);
    }

    /// <summary>A picture from its rows, top row first.</summary>
    public static VcgTexture Texture(int width, params uint[] pixels)
    {
        // The pixel count must be a multiple of width: the division drops a partial row, whose
        // pixels would then get a negative offset below.
        HostImage image = new(width, pixels.Length / width);
        for (int i = 0; i < pixels.Length; i++)
        {
            // Rows are stored bottom first. With width 2 and four pixels, i = 0 goes to (2 - 1 -
            // 0) * 2 + 0 = 2, the start of the last stored row.
            int at = (image.Height - 1 - i / width) * width + i % width;
            BitConverter.TryWriteBytes(image.Pixels.AsSpan(at * 4), pixels[i]);
        }
        VcgTexture texture = VcgTexture.FromImage(image)!;
        texture.SetFilter(VcgTextureFilter.kPoint);
        return texture;
    }

    public static void AssertNear((byte R, byte G, byte B, byte A) pixel, int r, int g, int b, int a = 255, int tolerance = 1) => Assert.True(
        Math.Abs(pixel.R - r) <= tolerance && Math.Abs(pixel.G - g) <= tolerance
            && Math.Abs(pixel.B - b) <= tolerance && Math.Abs(pixel.A - a) <= tolerance,
        $"Expected ({r}, {g}, {b}, {a}), got {pixel}");
}
