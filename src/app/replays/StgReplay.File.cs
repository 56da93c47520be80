/*
 * Turns a recorded replay into one byte array and back. ToBytes lays out the stages, writes head,
 * records, frames and picture, and adds the digest last. Load goes the other way: it checks the
 * head first, then each stage record and its frames, and sets the playing mode only when
 * everything has passed. Both work on the head, stage and frame fields that recording and playback
 * share.
 */
using System.Runtime.InteropServices;
using Quorvane.Stg;

namespace Quorvane.App;

// The file: head, a record a stage, the frames of each stage, and a small picture.
public sealed partial class StgReplay
{
    private const int kFileSizeMax = 64 << 20;
    /// <summary>
    /// The largest movement in the units of the records, which are finer than the input's by
    /// kCompression.
    /// </summary>
    private const int kMoveMax = PlayerObjectInput.kMoveMax * (int)kCompression;

    private static readonly uint s_signature = MemoryMarshal.Read<uint>("RPLY"u8);

    /// <summary>The whole file.</summary>
    public byte[] ToBytes(byte[]? thumbnailPng)
    {
        int stageNum = m_head.m_stage_count;
        int offset = RPL_HEAD.kSize + stageNum * RPL_STAGE.kSize;
        // Offsets are settled before the records are copied into the file. With two stages the
        // frames begin at 256 + 2 * 256 = 768; if the first stage has 100 records of 12 bytes, the
        // second starts at 1968.
        for (int i = 0; i < stageNum; i++)
        {
            m_stages[i].m_frame_offset = (uint)offset;
            offset += (int)m_stages[i].m_frame_num * RPL_FRAME.kSize;
        }

        var file = new byte[offset + (thumbnailPng?.Length ?? 0)];
        WriteHead(file, thumbnailPng == null ? 0 : offset, thumbnailPng?.Length ?? 0);
        MemoryMarshal.AsBytes(m_stages.AsSpan(0, stageNum)).CopyTo(file.AsSpan(RPL_HEAD.kSize));
        for (int i = 0; i < stageNum; i++)
        {
            ReadOnlySpan<RPL_FRAME> frames = m_frames[i]!.Array.AsSpan(0, (int)m_stages[i].m_frame_num);
            MemoryMarshal.AsBytes(frames).CopyTo(file.AsSpan((int)m_stages[i].m_frame_offset));
        }
        thumbnailPng?.CopyTo(file, offset);
        // Has to be the last step, since the digest covers the whole file, and WriteHead has left
        // its own bytes zero.
        FileDigest.Compute(file, RPL_HEAD.kMd5Offset).CopyTo(file, RPL_HEAD.kMd5Offset);
        return file;
    }

    private void WriteHead(byte[] file, int thumbnailOffset, int thumbnailSize)
    {
        // Works on a copy, so the values that belong only to the file don't enter the replay in
        // memory.
        RPL_HEAD head = m_head;
        head.m_endian = RPL_HEAD.kEndian;
        head.m_layout = RPL_HEAD.kLayout;
        head.m_signature = s_signature;
        head.m_file_size = (uint)file.Length;
        head.m_md5 = default;
        head.m_content_id = ContentId.Value;
        head.m_time = (ulong)DateTimeOffset.UtcNow.ToUnixTimeSeconds();
        head.m_thumbnail_offset = (uint)thumbnailOffset;
        head.m_thumbnail_size = (uint)thumbnailSize;
        FileDigest.WriteVersion(head.m_version);
        MemoryMarshal.Write(file, head);
    }

    /// <summary>
    /// Makes a file's replay ready to play. The file can come from anyone: whatever is wrong in it refuses all of it.
    /// </summary>
    public bool Load(byte[] file)
    {
        // Whatever replay was held before is given up, even if the new file is refused. The
        // loaders fill fields before they have checked everything, so a refusal resets once more.
        Reset();
        if (!LoadHead(file) || !LoadStages(file))
        {
            Reset();
            return false;
        }
        Mode = StgReplayMode.kPlaying;
        return true;
    }

    private bool LoadHead(byte[] file)
    {
        // The smallest file has a head and one stage record, 512 bytes; this also makes the read
        // of the head below stay inside the array.
        if (file.Length is < RPL_HEAD.kSize + RPL_STAGE.kSize or > kFileSizeMax) return false;
        m_head = MemoryMarshal.Read<RPL_HEAD>(file);
        return m_head.m_endian == RPL_HEAD.kEndian
            && m_head.m_layout == RPL_HEAD.kLayout
            && m_head.m_signature == s_signature
            && m_head.m_file_size == file.Length
            && m_head.m_content_id == ContentId.Value
            && FileDigest.Compute(file, RPL_HEAD.kMd5Offset).AsSpan().SequenceEqual(m_head.m_md5)
            && m_head.IsInRange()
            && (m_head.m_thumbnail_offset == 0 || IsBehindRecords(file, m_head.m_thumbnail_offset, m_head.m_thumbnail_size));
    }

    private bool LoadStages(byte[] file)
    {
        // The head promises up to five records, but the length check in LoadHead covers just one.
        // Five need 256 + 5 * 256 = 1536 bytes.
        if (!IsBehindRecords(file, (uint)RecordsEnd, 0)) return false;
        MemoryMarshal.Cast<byte, RPL_STAGE>(file.AsSpan(RPL_HEAD.kSize..RecordsEnd)).CopyTo(m_stages);
        for (int i = 0; i < m_head.m_stage_count; i++)
        {
            if (!IsStageOfRun(i) || !LoadFrames(file, i)) return false;
        }
        return true;
    }

    /// <summary>Only the run through all challenges goes over more than the stage it starts with.</summary>
    private bool IsStageOfRun(int index)
    {
        var stage = (ApStage)m_stages[index].m_stage;
        // Stages must follow one another without a gap: index 2 has to be the start stage plus 2,
        // and in the same game mode.
        return stage == (ApStage)m_head.m_start_stage + index
            && ApDefinition.GetGameModeFromStage(stage) == (ApGameMode)m_head.m_game_mode
            && (index == 0 || m_head.m_is_all != 0);
    }

    private bool LoadFrames(byte[] file, int stageIndex)
    {
        ref readonly RPL_STAGE stage = ref m_stages[stageIndex];
        long size = (long)stage.m_frame_num * RPL_FRAME.kSize;
        // The offset must be a multiple of 4 because the records hold ints. The size is computed
        // as a long, so a huge count can't wrap around before it is compared with the file's
        // length.
        bool isSound = stage.IsInRange() && stage.m_frame_offset % sizeof(int) == 0 && IsBehindRecords(file, stage.m_frame_offset, size);
        if (!isSound) return false;

        var source = MemoryMarshal.Cast<byte, RPL_FRAME>(file.AsSpan((int)stage.m_frame_offset, (int)size));
        var frames = new VclBuffer<RPL_FRAME>(source.Length);
        var numbers = new int[source.Length];
        int number = 0;
        for (int i = 0; i < source.Length; i++)
        {
            RPL_FRAME frame = source[i];
            // Restores full frame numbers from their low 16 bits. After frame 65530 a stored 4
            // gives (ushort)(4 - 65530) = 10, hence frame 65540. This holds only for gaps below
            // 65536. A step of 0 is allowed for the first record alone, so the numbers rise
            // strictly, as the forward search in GetFrame needs.
            int step = (ushort)(frame.frame - number);
            if (step == 0 && i > 0 || !IsMove(frame.move_x) || !IsMove(frame.move_y)) return false;
            frames.Add(frame);
            numbers[i] = number += step;
        }
        m_frames[stageIndex] = frames;
        m_frameNumbers[stageIndex] = numbers;
        return true;
    }

    private int RecordsEnd => RPL_HEAD.kSize + m_head.m_stage_count * RPL_STAGE.kSize;

    private bool IsBehindRecords(byte[] file, uint offset, long size) => offset >= RecordsEnd && offset + size <= file.Length;

    private static bool IsMove(int value) => value is >= -kMoveMax and <= kMoveMax;
}
