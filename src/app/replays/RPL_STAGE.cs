using System.Runtime.InteropServices;
using Quorvane.Game;

namespace Quorvane.App;

/// <summary>One stage of a replay: how it started, how it ended, and where its frames lie in the file.</summary>
[StructLayout(LayoutKind.Explicit, Size = kSize)]
public struct RPL_STAGE
{
    public const int kSize = 256;
    private const uint kTotalFrameMax = 1296000; // 6 hours

    [FieldOffset(0)] public int m_seed;
    [FieldOffset(4)] public short m_stage;

    /// <summary>A <see cref="GmGameEndType"/>.</summary>
    [FieldOffset(6)] public byte m_end_type;
    [FieldOffset(7)] public byte m_is_cleared;
    [FieldOffset(8)] public ulong m_start_score;
    [FieldOffset(16)] public short m_start_rest;
    [FieldOffset(18)] public short m_start_bomb;
    [FieldOffset(20)] public byte m_start_shield;
    [FieldOffset(21)] public byte m_start_ply_type_index;
    [FieldOffset(22)] public ushort m_death_count;
    [FieldOffset(24)] public ushort m_bomb_count;

    /// <summary>The frame in which the end was decided. The recording goes on until the screen is covered.</summary>
    [FieldOffset(28)] public uint m_end_frame;
    [FieldOffset(32)] public uint m_total_frame;

    /// <summary>Number of <see cref="RPL_FRAME"/> records, which lie at the offset.</summary>
    [FieldOffset(36)] public uint m_frame_num;
    [FieldOffset(40)] public uint m_frame_offset;
    [FieldOffset(44)] public float m_score_multi;
    [FieldOffset(48)] public ulong m_total_score;
    [FieldOffset(56)] public ulong m_stage_score;
    [FieldOffset(64)] public uint m_item;
    [FieldOffset(128)] public RPL_MISC misc;

    // An end that never comes would leave the world standing still for ever.
    internal readonly bool IsInRange() =>
        ApDefinition.IsStage(m_stage) && m_stage != (short)ApStage.kAllChallenge
        && m_end_type is >= (byte)GmGameEndType.kClear and <= (byte)GmGameEndType.kReport
        && m_is_cleared <= 1
        && m_start_rest is >= -1 and <= 5
        && m_start_bomb is >= -1 and <= 100
        && m_start_shield <= 1
        && m_start_ply_type_index <= 1
        && m_total_frame is >= 1 and <= kTotalFrameMax
        && m_end_frame >= 1 && m_end_frame <= m_total_frame
        && m_frame_num <= m_total_frame
        && m_score_multi >= 0 && float.IsFinite(m_score_multi);
}
