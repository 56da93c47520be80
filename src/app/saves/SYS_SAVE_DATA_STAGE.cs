using System.Runtime.InteropServices;

namespace Quorvane.App;

/// <summary>What the player has reached in one stage.</summary>
[StructLayout(LayoutKind.Explicit, Size = kSize)]
public struct SYS_SAVE_DATA_STAGE
{
    public const int kSize = 64;
    private const int kUsedSize = 57;

    [FieldOffset(0)] public SYS_SAVE_DATA_HIGH_SCORE m_high_score;
    [FieldOffset(32)] public uint m_play_count;
    [FieldOffset(36)] public uint m_clear_count;

    /// <summary>How often each mission was achieved.</summary>
    [FieldOffset(40)] public InlineArray8<ushort> m_mission_count;

    /// <summary><see cref="ApStagePlayFlag"/> bits that were ever reached.</summary>
    [FieldOffset(56)] public byte m_play_flag;

    /// <summary>Playing only ever raises these.</summary>
    internal readonly bool IsAheadOf(in SYS_SAVE_DATA_STAGE other)
    {
        ReadOnlySpan<ushort> missions = m_mission_count;
        for (int i = 0; i < missions.Length; i++)
        {
            if (missions[i] > other.m_mission_count[i]) return true;
        }
        return m_play_count > other.m_play_count || m_clear_count > other.m_clear_count
            || m_high_score.m_score > other.m_high_score.m_score;
    }

    internal static void Repair(ref SYS_SAVE_DATA_STAGE r)
    {
        if (!r.m_high_score.IsInRange()) r.m_high_score = default; // half a best run would be a lie
        if (r.m_clear_count > r.m_play_count) r.m_clear_count = 0;
        if (r.m_play_flag > (byte)ApStagePlayFlag.kMask_All) r.m_play_flag = 0;
        SysSaveRepair.Padding(ref r, kUsedSize, kSize);
    }
}
