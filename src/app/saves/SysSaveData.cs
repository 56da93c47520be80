/*
 * Keeps a record in three states: Raw, which the game changes; m_taken, the copy made by Take; and
 * m_written, the bytes last known to be in the file. SysSaveFile drives them: loading passes a
 * valid image to TakeImage or else calls TakeDefaults, while Write compares m_taken with
 * m_written, stores GetImage and then calls NoteWritten. A change in Raw reaches the disk only
 * after a Take.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Text;

namespace Quorvane.App;

/// <summary>
/// One save file in memory: its head and its record, which the application reads and changes in place. The disk gets the record
/// as it was when it was last taken.
/// </summary>
public sealed class SysSaveData<T> : SysSaveFile where T : unmanaged, ISysSaveRecord<T>
{
    public SYS_SAVE_DATA_HEAD Head;
    public T Raw = T.CreateDefault();

    private T m_taken;
    /// <summary>
    /// Null while the file is not known to hold the record; IsChanged is then true, so the next
    /// Write doesn't skip it.
    /// </summary>
    private byte[]? m_written;

    public override string FileName => T.FileName;

    protected override bool IsChanged => m_written == null || !RawBytes.SequenceEqual(m_written);

    protected override ulong BackupTime
    {
        get => Head.m_backup_time;
        set => Head.m_backup_time = value;
    }

    private static int FileSize => SYS_SAVE_DATA_HEAD.kSize + Unsafe.SizeOf<T>();

    private static uint Signature => MemoryMarshal.Read<uint>(Encoding.ASCII.GetBytes(T.Signature));

    private ReadOnlySpan<byte> RawBytes => MemoryMarshal.AsBytes(new ReadOnlySpan<T>(ref m_taken));

    internal override void Take() => m_taken = Raw;

    /// <summary>For the background, which must not read the record while the game changes it.</summary>
    internal void Take(in T copy) => m_taken = copy;

    public override byte[] GetImage()
    {
        SYS_SAVE_DATA_HEAD head = new()
        {
            m_endian = SYS_SAVE_DATA_HEAD.kEndian,
            m_signature = Signature,
            m_major = SYS_SAVE_DATA_HEAD.kMajor,
            m_backup_time = Head.m_backup_time,
        };
        FileDigest.WriteVersion(head.m_version);
        var image = new byte[FileSize];
        MemoryMarshal.Write(image, head);
        RawBytes.CopyTo(image.AsSpan(SYS_SAVE_DATA_HEAD.kSize));
        // Comes last, because the digest is computed from an image that already holds head and
        // record; Validate repeats the same call.
        FileDigest.Compute(image, SYS_SAVE_DATA_HEAD.kMd5Offset).CopyTo(image, SYS_SAVE_DATA_HEAD.kMd5Offset);
        return image;
    }

    public override bool Validate(byte[] image)
    {
        // Comes first, so that the reads here and later in TakeImage stay inside the image.
        if (image.Length != FileSize) return false;
        var head = MemoryMarshal.Read<SYS_SAVE_DATA_HEAD>(image);
        return head.m_endian == SYS_SAVE_DATA_HEAD.kEndian
            && head.m_signature == Signature
            && head.m_major == SYS_SAVE_DATA_HEAD.kMajor
            && FileDigest.Compute(image, SYS_SAVE_DATA_HEAD.kMd5Offset).AsSpan().SequenceEqual(head.m_md5);
    }

    /// <summary>
    /// Expects an image that passed Validate, and compares the live record, not the taken one.
    /// </summary>
    internal override bool IsAheadOf(byte[] image) => Raw.IsAheadOf(MemoryMarshal.Read<T>(image.AsSpan(SYS_SAVE_DATA_HEAD.kSize)));

    protected override bool TakeImage(byte[] image)
    {
        Head = MemoryMarshal.Read<SYS_SAVE_DATA_HEAD>(image);
        Raw = MemoryMarshal.Read<T>(image.AsSpan(SYS_SAVE_DATA_HEAD.kSize));
        m_written = null;
        T.Repair(ref Raw, T.CreateDefault());
        Take();
        // False once Repair changed a byte: Load then skips NoteWritten, m_written stays null, and
        // the next Write stores the repaired record.
        return RawBytes.SequenceEqual(image.AsSpan(SYS_SAVE_DATA_HEAD.kSize));
    }

    protected override void TakeDefaults()
    {
        Head = default;
        Raw = T.CreateDefault();
        Take();
        m_written = null;
    }

    protected override void NoteWritten()
    {
        m_written ??= new byte[RawBytes.Length];
        RawBytes.CopyTo(m_written);
    }
}
