/*
 * Packs items into an archive, checks its bytes, and splits it again, whole or with one number
 * damaged.
 */
using System.Buffers.Binary;

namespace Quorvane.Tests.Core;

public class VclBindTests
{
    [Fact]
    public void ItemsComeBackAsTheyWereBound()
    {
        // A header of 16 bytes and three entries of 16 put the data at 64: "AB" there and "C" at
        // 66, which makes 67 bytes. The third entry, at 48, holds offset 66 and size 1. A null
        // item comes back empty, while an index out of range gives null.
        byte[] archive = VclBind.Pack(["AB"u8.ToArray(), null, "C"u8.ToArray()]).GetArchive();
        Assert.Equal(67, archive.Length);
        Assert.Equal([0xEF, 0xFF, 0, 0, 3, 0, 0, 0], archive[..8]);
        Assert.Equal((66, 1), (ReadInt(archive, 48), ReadInt(archive, 52)));

        VclBind bind = VclBind.Split(archive)!;
        Assert.Equal(3, bind.Count);
        Assert.Equal("AB"u8.ToArray(), bind.GetItem(0));
        Assert.Equal([], bind.GetItem(1)!);
        Assert.Equal("C"u8.ToArray(), bind.GetItem(2));
        Assert.Null(bind.GetItem(3));
        Assert.Null(bind.GetItem(-1));
    }

    [Theory]
    [InlineData(4, int.MaxValue)] // more items than the archive has room for
    [InlineData(4, -1)]
    [InlineData(16, -1)]           // an offset before the start
    [InlineData(20, -1)]
    [InlineData(20, int.MaxValue)] // offset and size together overflow
    [InlineData(20, 3)]            // one byte beyond the end
    public void ADamagedArchiveIsRefused(int at, int value)
    {
        // The single item has its offset, 32, at byte 16 and its size, 2, at byte 20, in an
        // archive of 34 bytes.
        byte[] archive = VclBind.Pack(["AB"u8.ToArray()]).GetArchive();
        BinaryPrimitives.WriteInt32LittleEndian(archive.AsSpan(at), value);
        Assert.Null(VclBind.Split(archive));
    }

    [Fact]
    public void WhatIsTooShortForAHeaderIsRefused()
    {
        Assert.Null(VclBind.Split(null));
        Assert.Null(VclBind.Split(new byte[15]));
    }

    private static int ReadInt(byte[] bytes, int at) => BinaryPrimitives.ReadInt32LittleEndian(bytes.AsSpan(at));
}
