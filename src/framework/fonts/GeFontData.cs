using System.Buffers.Binary;
using System.Text;

namespace Quorvane.Framework;

/// <summary>
/// Where the letters of a font stand in its texture, read from a binary font description
/// ("BMF", version 3: blocks of a type byte, a size and their contents).
/// </summary>
public sealed class GeFontData
{
    private const int kHeaderSize = 4;
    private const int kBlockHeaderSize = 5;
    private const int kCommonBlock = 2;
    private const int kCharsBlock = 4;
    private const int kCommonSize = 15;
    private const int kCharSize = 20;

    private static readonly byte[] kHeader = [.. Encoding.ASCII.GetBytes("BMF"), 3];

    private readonly ushort[] m_glyphIndices = new ushort[char.MaxValue + 1]; // 0: the font lacks the letter
    private readonly VclBuffer<Glyph> m_glyphs = new(1024);

    private GeFontData()
    {
    }

    /// <summary>Native height of a line, in texels.</summary>
    public float LineHeight { get; private set; }

    /// <summary>Size of the largest letter picture; all are of this size in a font of fixed cells.</summary>
    public Vector2 CellSize { get; private set; }

    /// <summary>None when the description is damaged.</summary>
    public static GeFontData? Read(ReadOnlySpan<byte> bytes)
    {
        if (!bytes.StartsWith(kHeader)) return null;
        var data = new GeFontData();
        Vector2 textureSize = Vec2f.Zero;
        for (bytes = bytes[kHeaderSize..]; !bytes.IsEmpty;)
        {
            if (bytes.Length < kBlockHeaderSize) return null;
            int type = bytes[0];
            int size = BinaryPrimitives.ReadInt32LittleEndian(bytes[1..]);
            bytes = bytes[kBlockHeaderSize..];
            if (size < 0 || size > bytes.Length) return null;
            ReadOnlySpan<byte> block = bytes[..size];
            bytes = bytes[size..];
            if (type == kCommonBlock)
            {
                if (size < kCommonSize) return null;
                data.LineHeight = ReadU16(block, 0);
                textureSize = new Vector2(ReadU16(block, 4), ReadU16(block, 6));
            }
            else if (type == kCharsBlock)
            {
                if (data.LineHeight <= 0f || textureSize.X <= 0f || textureSize.Y <= 0f) return null;
                data.ReadGlyphs(block, textureSize);
            }
        }
        return data.m_glyphs.Count > 1 ? data : null;
    }

    internal ushort FindGlyph(char letter) => m_glyphIndices[letter];

    internal ref readonly Glyph GetGlyph(int index) => ref m_glyphs.Array[index];

    private void ReadGlyphs(ReadOnlySpan<byte> block, Vector2 textureSize)
    {
        m_glyphs.Clear();
        m_glyphs.Add(new Glyph { Advance = LineHeight * 0.5f });
        for (; block.Length >= kCharSize; block = block[kCharSize..])
        {
            uint letter = BinaryPrimitives.ReadUInt32LittleEndian(block);
            if (letter > char.MaxValue || m_glyphs.Count > ushort.MaxValue) continue;
            var place = new Vector2(ReadU16(block, 4), ReadU16(block, 6));
            var size = new Vector2(ReadU16(block, 8), ReadU16(block, 10));
            CellSize = Vector2.Max(CellSize, size);
            m_glyphIndices[letter] = (ushort)m_glyphs.Count;
            m_glyphs.Add(new Glyph
            {
                Uv1 = place / textureSize,
                Uv2 = (place + size) / textureSize,
                Size = size,
                Offset = new Vector2(ReadS16(block, 12), ReadS16(block, 14)),
                Advance = ReadS16(block, 16),
            });
        }
    }

    private static ushort ReadU16(ReadOnlySpan<byte> block, int at) => BinaryPrimitives.ReadUInt16LittleEndian(block[at..]);

    private static short ReadS16(ReadOnlySpan<byte> block, int at) => BinaryPrimitives.ReadInt16LittleEndian(block[at..]);

    /// <summary>Measures in texels; the offset leads from the pen at the line's top to the picture.</summary>
    internal struct Glyph
    {
        public Vector2 Uv1;
        public Vector2 Uv2;
        public Vector2 Size;
        public Vector2 Offset;
        public float Advance;
    }
}
