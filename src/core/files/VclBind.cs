using System.Buffers.Binary;

namespace Quorvane.Core;

/// <summary>
/// Several files bound into one: a header, a table of where each item stands, then the items. Archives may come
/// from outside, so splitting trusts nothing that they say.
/// </summary>
public sealed class VclBind
{
    private const ushort kMark = 0xFFEF;
    private const int kCountAt = 4;
    private const int kHeaderSize = 16;
    private const int kEntrySize = 16;
    private const int kSizeAt = 4; // in an entry, after the offset

    private readonly byte[] m_archive;

    private VclBind(byte[] archive) => m_archive = archive;

    public int Count => ReadInt(m_archive, kCountAt);

    /// <summary>Binds the items in their order; an absent one becomes an empty one.</summary>
    public static VclBind Pack(byte[]?[] items)
    {
        int offset = kHeaderSize + items.Length * kEntrySize;
        var archive = new byte[offset + items.Sum(item => item?.Length ?? 0)];
        BinaryPrimitives.WriteUInt16LittleEndian(archive, kMark);
        WriteInt(archive, kCountAt, items.Length);

        for (int i = 0; i < items.Length; i++)
        {
            byte[] item = items[i] ?? [];
            WriteInt(archive, EntryAt(i), offset);
            WriteInt(archive, EntryAt(i) + kSizeAt, item.Length);
            item.CopyTo(archive, offset);
            offset += item.Length;
        }
        return new VclBind(archive);
    }

    /// <summary>None when the bytes are no archive or when an item would reach beyond their end.</summary>
    public static VclBind? Split(byte[]? archive)
    {
        if (archive == null || archive.Length < kHeaderSize) return null;
        int count = ReadInt(archive, kCountAt);
        if (count < 0 || kHeaderSize + (long)count * kEntrySize > archive.Length) return null;

        for (int i = 0; i < count; i++)
        {
            (int offset, int size) = ReadEntry(archive, i);
            if (offset < 0 || size < 0 || (long)offset + size > archive.Length) return null;
        }
        return new VclBind(archive);
    }

    public byte[] GetArchive() => m_archive;

    public byte[]? GetItem(int index)
    {
        if (index < 0 || index >= Count) return null;
        (int offset, int size) = ReadEntry(m_archive, index);
        return m_archive.AsSpan(offset, size).ToArray();
    }

    private static int EntryAt(int index) => kHeaderSize + index * kEntrySize;

    private static (int Offset, int Size) ReadEntry(byte[] archive, int index) =>
        (ReadInt(archive, EntryAt(index)), ReadInt(archive, EntryAt(index) + kSizeAt));

    private static int ReadInt(byte[] bytes, int at) => BinaryPrimitives.ReadInt32LittleEndian(bytes.AsSpan(at));

    private static void WriteInt(byte[] bytes, int at, int value) =>
        BinaryPrimitives.WriteInt32LittleEndian(bytes.AsSpan(at), value);
}
