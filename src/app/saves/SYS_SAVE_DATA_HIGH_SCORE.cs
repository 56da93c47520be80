using System.Runtime.InteropServices;

namespace Quorvane.App;

/// <summary>The best run of a stage.</summary>
[StructLayout(LayoutKind.Explicit, Size = 32)]
public struct SYS_SAVE_DATA_HIGH_SCORE
{
    /// <summary>In place of the stage reached: the run was cleared.</summary>
    public const short kCleared = 255;

    [FieldOffset(0)] public ulong m_score;
    [FieldOffset(8)] public float m_score_multi;

    /// <summary>Per cent.</summary>
    [FieldOffset(12)] public float m_dest_rate;

    /// <summary>Seconds.</summary>
    [FieldOffset(16)] public float m_time;
    [FieldOffset(20)] public uint m_item;
    [FieldOffset(24)] public short m_stage;

    /// <summary>A missing second ship is -1, so that not even the first ship alone reads as an empty record.</summary>
    [FieldOffset(26)] public InlineArray2<sbyte> m_player_type;
    [FieldOffset(28)] public InlineArray4<sbyte> m_sp_type;

    public readonly bool IsValid() => m_player_type[0] != 0 || m_player_type[1] != 0;

    internal readonly bool IsInRange()
    {
        foreach (sbyte type in m_player_type)
        {
            if (type is < -1 or > 5) return false;
        }
        foreach (sbyte type in m_sp_type)
        {
            if (type is < -1 or > 5) return false;
        }
        return IsFinite(m_score_multi) && IsFinite(m_time) && m_dest_rate is >= 0 and <= 100
            && m_stage is >= 0 and <= (short)ApStage.kAllChallenge or kCleared;
    }

    private static bool IsFinite(float value) => value >= 0 && float.IsFinite(value);
}
