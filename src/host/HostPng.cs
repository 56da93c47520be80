using System.Buffers.Binary;
using System.IO.Compression;
using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;

namespace Quorvane.Host;

/// <summary>
/// Reads PNG files as our own tools write them: eight bits for red, green, blue and alpha, not interlaced. The bytes go
/// straight to where the graphics card takes them from, several times faster than through the library, and the pictures
/// are most of what the start of the game has to read.
/// </summary>
internal static class HostPng
{
    private const int kBytesPerPixel = 4;
    private const int kSignatureSize = 8;
    private const int kChunkFrame = 12; // length, type and checksum
    private const int kHeaderEnd = kSignatureSize + kChunkFrame + 13;
    private const int kData = 0x49444154; // "IDAT"

    private static ReadOnlySpan<byte> Signature => [0x89, (byte)'P', (byte)'N', (byte)'G', 13, 10, 26, 10];

    /// <summary>Eight bits, with colour and alpha, plainly packed, filtered and ordered.</summary>
    private static ReadOnlySpan<byte> Format => [8, 6, 0, 0, 0];

    /// <summary>From the first bytes of a file; none when it is of another kind.</summary>
    public static (int Width, int Height)? ReadSize(ReadOnlySpan<byte> file)
    {
        if (file.Length < kHeaderEnd || !file.StartsWith(Signature) || !file[24..].StartsWith(Format)) return null;
        int width = BinaryPrimitives.ReadInt32BigEndian(file[16..]);
        int height = BinaryPrimitives.ReadInt32BigEndian(file[20..]);
        return width > 0 && height > 0 ? (width, height) : null;
    }

    /// <summary>Fills in the rows, the bottom one first. Throws <see cref="InvalidDataException"/> or <see cref="EndOfStreamException"/>.</summary>
    public static void Read(byte[] file, int width, int height, byte[] pixels)
    {
        using var packed = new ZLibStream(JoinData(file), CompressionMode.Decompress);
        int rowSize = width * kBytesPerPixel;
        byte[] row = new byte[1 + rowSize];
        ReadOnlySpan<byte> above = new byte[rowSize];
        for (int y = height - 1; y >= 0; y--)
        {
            packed.ReadExactly(row);
            Span<byte> pixelRow = pixels.AsSpan(y * rowSize, rowSize);
            Unfilter(row[0], row.AsSpan(1), above, pixelRow);
            above = pixelRow;
        }
    }

    private static MemoryStream JoinData(byte[] file)
    {
        var data = new MemoryStream(file.Length);
        for (int at = kSignatureSize; at <= file.Length - kChunkFrame;)
        {
            int size = BinaryPrimitives.ReadInt32BigEndian(file.AsSpan(at));
            if (size < 0 || size > file.Length - kChunkFrame - at) throw new InvalidDataException("The picture is cut short.");
            if (BinaryPrimitives.ReadInt32BigEndian(file.AsSpan(at + 4)) == kData) data.Write(file, at + 8, size);
            at += kChunkFrame + size;
        }
        data.Position = 0;
        return data;
    }

    /// <summary>Each row is stored as its difference from what its neighbours foretell.</summary>
    private static void Unfilter(byte filter, ReadOnlySpan<byte> row, ReadOnlySpan<byte> above, Span<byte> pixels)
    {
        switch (filter)
        {
            case 0: row.CopyTo(pixels); break;
            case 1: AddLeft(row, pixels); break;
            case 2: AddAbove(row, above, pixels); break;
            case 3: AddAverage(row, above, pixels); break;
            case 4: AddPaeth(row, above, pixels); break;
            default: throw new InvalidDataException("The picture is damaged.");
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)] // long loops that mostly run once, at the start
    private static void AddLeft(ReadOnlySpan<byte> row, Span<byte> pixels)
    {
        row[..kBytesPerPixel].CopyTo(pixels);
        for (int i = kBytesPerPixel; i < row.Length; i++) pixels[i] = (byte)(row[i] + pixels[i - kBytesPerPixel]);
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void AddAbove(ReadOnlySpan<byte> row, ReadOnlySpan<byte> above, Span<byte> pixels)
    {
        int i = 0;
        for (; i <= row.Length - Vector128<byte>.Count; i += Vector128<byte>.Count)
            (Vector128.Create(row[i..]) + Vector128.Create(above[i..])).CopyTo(pixels[i..]);
        for (; i < row.Length; i++) pixels[i] = (byte)(row[i] + above[i]);
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void AddAverage(ReadOnlySpan<byte> row, ReadOnlySpan<byte> above, Span<byte> pixels)
    {
        for (int i = 0; i < row.Length; i++)
        {
            int left = i < kBytesPerPixel ? 0 : pixels[i - kBytesPerPixel];
            pixels[i] = (byte)(row[i] + (left + above[i]) / 2);
        }
    }

    /// <summary>Most rows are of this kind, so the four bytes of a pixel go together.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void AddPaeth(ReadOnlySpan<byte> row, ReadOnlySpan<byte> above, Span<byte> pixels)
    {
        Vector128<short> left = default, corner = default, lowByte = Vector128.Create((short)byte.MaxValue);
        for (int i = 0; i < row.Length; i += kBytesPerPixel)
        {
            Vector128<short> up = Load(above, i);
            Vector128<short> toLeft = up - corner, toUp = left - corner;
            Vector128<short> a = Vector128.Abs(toLeft), b = Vector128.Abs(toUp), c = Vector128.Abs(toLeft + toUp);
            Vector128<short> upOrCorner = Vector128.ConditionalSelect(Vector128.LessThanOrEqual(b, c), up, corner);
            Vector128<short> isLeft = Vector128.LessThanOrEqual(a, b) & Vector128.LessThanOrEqual(a, c);
            left = (Load(row, i) + Vector128.ConditionalSelect(isLeft, left, upOrCorner)) & lowByte;
            corner = up;
            BinaryPrimitives.WriteUInt32LittleEndian(
                pixels[i..], Vector128.Narrow(left.AsUInt16(), left.AsUInt16()).AsUInt32().ToScalar());
        }
    }

    private static Vector128<short> Load(ReadOnlySpan<byte> bytes, int at) => Vector128.WidenLower(
        Vector128.CreateScalar(BinaryPrimitives.ReadUInt32LittleEndian(bytes[at..])).AsByte()).AsInt16();
}
