using System.Runtime.InteropServices;

namespace Quorvane.App;

/// <summary>The first 256 bytes of a replay file: what the play started from.</summary>
[StructLayout(LayoutKind.Explicit, Size = kSize)]
public struct RPL_HEAD
{
    public const int kSize = 256;
    public const ushort kEndian = 0xFFEF;
    public const ushort kLayout = 1;
    public const int kMd5Offset = 16;
    public const int kStageMax = 5;
    public const int kThumbnailSizeMax = 1 << 20;

    [FieldOffset(0)] public ushort m_endian;
    [FieldOffset(2)] public ushort m_layout;
    [FieldOffset(4)] public uint m_signature;

    /// <summary>Bit 0: the frames carry debug data.</summary>
    [FieldOffset(8)] public uint flag;
    [FieldOffset(12)] public uint m_file_size;

    /// <summary>Digest of the whole file, taken while these bytes are zero.</summary>
    [FieldOffset(kMd5Offset)] public InlineArray16<byte> m_md5;
    [FieldOffset(32)] public InlineArray16<byte> m_version;

    /// <summary>Stands for the stages, scripts and enemies that the play ran on: with others it would run differently.</summary>
    [FieldOffset(48)] public uint m_content_id;

    /// <summary>Seconds since 1970, UTC.</summary>
    [FieldOffset(56)] public ulong m_time;
    [FieldOffset(64)] public InlineArray2<sbyte> m_player_type;
    [FieldOffset(66)] public InlineArray4<sbyte> m_sp_type;
    [FieldOffset(70)] public sbyte m_game_mode;
    [FieldOffset(71)] public sbyte m_difficulty;
    [FieldOffset(72)] public short m_start_stage;
    [FieldOffset(74)] public byte m_stage_count;
    [FieldOffset(75)] public byte m_is_all;
    [FieldOffset(76)] public byte m_is_use_auto_bomb;

    // Two settings that change the ship's path.
    [FieldOffset(77)] public byte m_is_move_filter;
    [FieldOffset(78)] public byte m_is_shot_with_slow;
    [FieldOffset(80)] public float m_initial_rank;
    [FieldOffset(84)] public uint m_thumbnail_offset;
    [FieldOffset(88)] public uint m_thumbnail_size;

    internal readonly bool IsInRange() =>
        flag <= 1
        && m_player_type[0] is >= 0 and <= 5
        && m_player_type[1] is >= -1 and <= 5 && m_player_type[0] != m_player_type[1]
        && AreSpecialsInRange()
        && m_game_mode is >= 0 and <= (sbyte)ApGameMode.kChallenge
        && m_difficulty is >= 0 and < (sbyte)ApDifficulty.kNum
        && ApDefinition.IsStage(m_start_stage)
        && m_stage_count is >= 1 and <= kStageMax
        && (m_is_all | m_is_use_auto_bomb | m_is_move_filter | m_is_shot_with_slow) <= 1
        && m_initial_rank is >= 0 and <= 1
        && m_thumbnail_size <= kThumbnailSizeMax;

    private readonly bool AreSpecialsInRange()
    {
        foreach (sbyte type in m_sp_type)
        {
            if (type is < -1 or > 5) return false;
        }
        return true;
    }
}
