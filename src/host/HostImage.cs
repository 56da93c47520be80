using Raylib_cs;

namespace Quorvane.Host;

/// <summary>
/// A picture in memory: four bytes a pixel (red, green, blue, alpha), the BOTTOM row first, as the graphics
/// card keeps it.
/// </summary>
public sealed class HostImage
{
    private const int kBytesPerPixel = 4;
    private const int kLongestSide = 8192; // every graphics card of the last fifteen years takes this

    private HostImage(int width, int height, byte[] pixels)
    {
        Width = width;
        Height = height;
        Pixels = pixels;
    }

    public HostImage(int width, int height) : this(width, height, new byte[width * height * kBytesPerPixel])
    {
    }

    public int Width { get; }
    public int Height { get; }
    public byte[] Pixels { get; }

    /// <summary>Width and height from the beginning of a PNG file as our tools write it; none for any other.</summary>
    public static Vector2? ReadSize(byte[] file) =>
        HostPng.ReadSize(file) is { } size ? new Vector2(size.Width, size.Height) : null;

    /// <summary>The picture in a PNG or JPEG file's bytes; none when it is damaged or too large.</summary>
    public static HostImage? Decode(byte[] file)
    {
        if (HostPng.ReadSize(file) is not { } size) return DecodeAny(file);
        if (Math.Max(size.Width, size.Height) > kLongestSide) return null;
        byte[] pixels = GC.AllocateUninitializedArray<byte>(size.Width * size.Height * kBytesPerPixel);
        try
        {
            HostPng.Read(file, size.Width, size.Height, pixels);
            return new HostImage(size.Width, size.Height, pixels);
        }
        catch (Exception e) when (e is InvalidDataException or EndOfStreamException)
        {
            return null;
        }
    }

    private static HostImage? DecodeAny(byte[] file)
    {
        string type = file.Length > 1 && file[0] == 0xFF && file[1] == 0xD8 ? ".jpg" : ".png";
        Image image = Raylib.LoadImageFromMemory(type, file);
        try
        {
            if (!Raylib.IsImageValid(image) || Math.Max(image.Width, image.Height) > kLongestSide) return null;
            Raylib.ImageFormat(ref image, PixelFormat.UncompressedR8G8B8A8);
            Raylib.ImageFlipVertical(ref image);
            return CopyOf(image);
        }
        finally
        {
            Raylib.UnloadImage(image);
        }
    }

    /// <summary>What the screen shows; call it after drawing and before the swap.</summary>
    public static unsafe HostImage FromScreen()
    {
        int width = (int)HostWindow.RenderSize.X; // Rlgl knows only the size with which the window was made
        int height = (int)HostWindow.RenderSize.Y;
        Image image = NativeImage(Rlgl.ReadScreenPixels(width, height), width, height);
        Raylib.ImageFlipVertical(ref image);
        HostImage result = CopyOf(image);
        Raylib.UnloadImage(image);
        return result;
    }

    public static unsafe HostImage FromTexture(uint texture, int width, int height)
    {
        Image image = NativeImage(
            Rlgl.ReadTexturePixels(texture, width, height, PixelFormat.UncompressedR8G8B8A8), width, height);
        HostImage result = CopyOf(image);
        Raylib.UnloadImage(image);
        return result;
    }

    /// <summary>A pixel counted from the upper left corner.</summary>
    public (byte R, byte G, byte B, byte A) this[int x, int y]
    {
        get
        {
            ReadOnlySpan<byte> p = Pixels.AsSpan(((Height - 1 - y) * Width + x) * kBytesPerPixel, kBytesPerPixel);
            return (p[0], p[1], p[2], p[3]);
        }
    }

    /// <summary>A part of the picture, cut to what lies inside; y counts from the bottom. None when nothing does.</summary>
    public HostImage? Crop(int x, int y, int width, int height)
    {
        int left = Math.Clamp(x, 0, Width), right = Math.Clamp(x + width, 0, Width);
        int bottom = Math.Clamp(y, 0, Height), top = Math.Clamp(y + height, 0, Height);
        if (right <= left || top <= bottom) return null;

        HostImage part = new(right - left, top - bottom);
        int rowBytes = part.Width * kBytesPerPixel;
        for (int row = 0; row < part.Height; row++)
        {
            int from = ((bottom + row) * Width + left) * kBytesPerPixel;
            Pixels.AsSpan(from, rowBytes).CopyTo(part.Pixels.AsSpan(row * rowBytes));
        }
        return part;
    }

    /// <summary>The same picture in another size, smoothed.</summary>
    public HostImage Resize(int width, int height)
    {
        if (width == Width && height == Height) return this;
        return WithNative(image =>
        {
            Raylib.ImageResize(ref image, width, height);
            return (image, CopyOf(image));
        });
    }

    /// <summary>The bytes of a PNG file, with or without the alpha channel; none on failure.</summary>
    public unsafe byte[]? ToPng(bool alpha) => WithNative(image =>
    {
        Raylib.ImageFlipVertical(ref image);
        if (!alpha) Raylib.ImageFormat(ref image, PixelFormat.UncompressedR8G8B8);
        int size = 0;
        byte* file;
        fixed (byte* type = ".png\0"u8) file = Raylib.ExportImageToMemory(image, (sbyte*)type, &size);
        byte[]? result = file == null || size <= 0 ? null : new ReadOnlySpan<byte>(file, size).ToArray();
        if (file != null) Raylib.MemFree(file);
        return (image, result);
    });

    private unsafe T WithNative<T>(Func<Image, (Image Changed, T Result)> use)
    {
        byte* memory = (byte*)Raylib.MemAlloc((uint)Pixels.Length);
        Pixels.CopyTo(new Span<byte>(memory, Pixels.Length));
        (Image changed, T result) = use(NativeImage(memory, Width, Height));
        Raylib.UnloadImage(changed);
        return result;
    }

    private static unsafe Image NativeImage(void* pixels, int width, int height) => new()
    {
        Data = pixels, Width = width, Height = height, Mipmaps = 1, Format = PixelFormat.UncompressedR8G8B8A8,
    };

    private static unsafe HostImage CopyOf(Image image) => new(
        image.Width, image.Height,
        new ReadOnlySpan<byte>(image.Data, image.Width * image.Height * kBytesPerPixel).ToArray());
}
