using System.Runtime.InteropServices;

namespace Quorvane.App;

/// <summary>The first 64 bytes of every save file.</summary>
[StructLayout(LayoutKind.Explicit, Size = kSize)]
public struct SYS_SAVE_DATA_HEAD
{
    public const int kSize = 64;
    public const ushort kEndian = 0xFFEF;
    public const ushort kMajor = 1;
    public const int kMd5Offset = 32;

    [FieldOffset(0)] public ushort m_endian;
    [FieldOffset(4)] public uint m_signature;

    /// <summary>ASCII text of the application's version, zero-filled; for people only.</summary>
    [FieldOffset(8)] public InlineArray16<byte> m_version;

    /// <summary>A file of another major version can't be read; the minor one is for people only.</summary>
    [FieldOffset(24)] public ushort m_major;
    [FieldOffset(26)] public ushort m_minor;

    /// <summary>Digest of the whole file, taken while these bytes are zero.</summary>
    [FieldOffset(kMd5Offset)] public InlineArray16<byte> m_md5;

    /// <summary>The play time at which the backup folder last received this file.</summary>
    [FieldOffset(48)] public ulong m_backup_time;
}
