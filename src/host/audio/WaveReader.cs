/*
 * Loads a whole wave file into memory and hands out its samples as pairs of left and right. The
 * constructor checks the header, finds the format and then the samples through FindChunk, and
 * throws InvalidDataException for what can't be played. It leaves m_at on the first sample, and
 * Read moves it on from there, so a reader runs through its file once.
 */
using System.Buffers.Binary;

namespace Quorvane.Host;

/// <summary>Reads uncompressed wave files of 16 bits.</summary>
internal sealed class WaveReader : IAudioReader
{
    private const int kHeaderSize = 12;
    private const int kChunkHeaderSize = 8;
    private const int kFormatSize = 16;
    private const int kPcm = 1;
    private const int kExtensible = 0xFFFE;

    private readonly byte[] m_bytes;
    private readonly int m_channels;
    private int m_at;

    public WaveReader(string path)
    {
        m_bytes = File.ReadAllBytes(path);
        if (m_bytes.Length < kHeaderSize || !Text(0).SequenceEqual("RIFF"u8) || !Text(8).SequenceEqual("WAVE"u8))
            throw new InvalidDataException("This is no wave file.");

        (int format, int formatSize) = FindChunk("fmt "u8);
        // FindChunk cuts the size to the bytes that exist, so past this check the reads up to
        // format + 15 stay inside the array.
        if (formatSize < kFormatSize) throw new InvalidDataException("The wave file names no format.");
        int kind = UInt16(format);
        m_channels = UInt16(format + 2);
        Rate = BinaryPrimitives.ReadInt32LittleEndian(m_bytes.AsSpan(format + 4));
        if (kind is not (kPcm or kExtensible) || m_channels is < 1 or > 2 || UInt16(format + 14) != 16 || Rate <= 0)
            throw new InvalidDataException("Only uncompressed mono and stereo of 16 bits can be played.");

        (m_at, int size) = FindChunk("data"u8);
        // The division drops an incomplete last frame: 10 bytes of stereo make 2 frames.
        Frames = size / (m_channels * sizeof(short));
        if (Frames == 0) throw new InvalidDataException("The wave file is empty.");
    }

    public int Rate { get; }
    public int Frames { get; }

    public int Read(Span<short> stereo)
    {
        int frameSize = m_channels * sizeof(short);
        int frames = Math.Min(stereo.Length / 2, (m_bytes.Length - m_at) / frameSize);
        for (int i = 0; i < frames; i++, m_at += frameSize)
        {
            stereo[2 * i] = Int16(m_at);
            stereo[2 * i + 1] = Int16(m_at + frameSize - sizeof(short));
        }
        return frames;
    }

    public void Dispose()
    {
    }

    private (int Start, int Size) FindChunk(ReadOnlySpan<byte> name)
    {
        // A long, because a chunk may claim nearly 4 GB; the sum then ends the loop instead of
        // turning negative.
        long at = kHeaderSize;
        while (at + kChunkHeaderSize <= m_bytes.Length)
        {
            int start = (int)at + kChunkHeaderSize;
            uint size = BinaryPrimitives.ReadUInt32LittleEndian(m_bytes.AsSpan(start - sizeof(uint)));
            if (Text((int)at).SequenceEqual(name)) return (start, (int)Math.Min(size, m_bytes.Length - start));
            // A chunk at 12 with 5 bytes starts its content at 20, so the next is looked for at
            // 26.
            at = start + size + (size & 1L); // chunks begin at even places
        }
        throw new InvalidDataException("The wave file is incomplete.");
    }

    private ReadOnlySpan<byte> Text(int at) => m_bytes.AsSpan(at, 4);
    private int UInt16(int at) => BinaryPrimitives.ReadUInt16LittleEndian(m_bytes.AsSpan(at));
    private short Int16(int at) => BinaryPrimitives.ReadInt16LittleEndian(m_bytes.AsSpan(at));
}
