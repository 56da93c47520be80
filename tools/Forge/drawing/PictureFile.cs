/*
 * Turns drawing callbacks into bitmaps and bitmaps into PNG files. The Save that takes a callback
 * runs Draw and then the Save that takes a bitmap, which lets SpreadEdges alter the pixels in
 * place before it encodes them. SpreadEdges reads each pixel as one 32-bit value with red in the
 * lowest byte, so bitmaps must be Rgba8888, and unpremultiplied so that a clear pixel can hold a
 * colour.
 */
using SkiaSharp;

namespace Quorvane.Forge;

/// <summary>
/// Draws in sixteen bits a channel and writes PNG files with straight alpha. Clear pixels next to a shape take its colour:
/// a filter that reads across the edge would else mix in black.
/// </summary>
internal static class PictureFile
{
    private const int kEdgePixels = 3;

    /// <summary>
    /// The caller owns the bitmap and must dispose of it; the surface ends here.
    /// </summary>
    public static SKBitmap Draw(int width, int height, Action<SKCanvas> draw)
    {
        using var surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.RgbaF16, SKAlphaType.Premul));
        surface.Canvas.Clear(SKColors.Transparent);
        draw(surface.Canvas);
        var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        // Converts to eight bits and divides the colour by alpha in one step, after all blending
        // is done at the finer depth.
        surface.ReadPixels(bitmap.Info, bitmap.GetPixels(), bitmap.RowBytes, 0, 0);
        return bitmap;
    }

    public static void Save(string path, SKBitmap bitmap)
    {
        SpreadEdges(bitmap);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        using var pixels = bitmap.PeekPixels()!;
        using var data = pixels.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.AllFilters, 9))!;
        File.WriteAllBytes(path, data.ToArray());
    }

    public static void Save(string path, int width, int height, Action<SKCanvas> draw)
    {
        using var bitmap = Draw(width, height, draw);
        Save(path, bitmap);
    }

    private static unsafe void SpreadEdges(SKBitmap bitmap)
    {
        int width = bitmap.Width, height = bitmap.Height;
        // Takes the rows as lying end to end without padding, which holds for four-byte pixels at
        // the bitmap's default row size.
        var pixels = new Span<uint>((void*)bitmap.GetPixels(), width * height);
        for (int pass = 0; pass < kEdgePixels; pass++)
        {
            // Reading from a snapshot keeps a pass to one pixel of spread. Writing and reading the
            // same array would drag colour along the scan direction.
            uint[] before = pixels.ToArray();
            for (int y = 0; y < height; y++)
                for (int x = 0; x < width; x++)
                    if (before[y * width + x] == 0) pixels[y * width + x] = ColorBeside(before, x, y, width, height);
        }
    }

    /// <summary>The mean colour of the coloured neighbours, with alpha 0.</summary>
    private static uint ColorBeside(uint[] pixels, int x, int y, int width, int height)
    {
        uint red = 0, green = 0, blue = 0, count = 0;
        for (int v = Math.Max(y - 1, 0); v <= Math.Min(y + 1, height - 1); v++)
            for (int u = Math.Max(x - 1, 0); u <= Math.Min(x + 1, width - 1); u++)
            {
                uint p = pixels[v * width + u];
                if (p == 0) continue;
                red += p & 255;
                green += p >> 8 & 255;
                blue += p >> 16 & 255;
                count++;
            }
        // The top byte stays 0, so the pixel remains clear. Red values of 200 and 100 give 150,
        // and without coloured neighbours the pixel stays 0 for a later pass.
        return count == 0 ? 0 : red / count | green / count << 8 | blue / count << 16;
    }
}
