using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Quorvane.Game;

namespace Quorvane.App;

/// <summary>The AP and the level of every levelling item, as they lie in the file.</summary>
[StructLayout(LayoutKind.Explicit, Size = kSize)]
public struct SYS_SAVE_DATA_LVUP_RAW : ISysSaveRecord<SYS_SAVE_DATA_LVUP_RAW>
{
    private const int kSize = 2048;
    private const int kUsedSize = 1028;
    private const uint kApMax = 99999;
    private const byte kFirstOptionNum = 3;

    [FieldOffset(0)] public uint m_ap;
    [FieldOffset(4)] public LevelArray m_levels;

    static string ISysSaveRecord<SYS_SAVE_DATA_LVUP_RAW>.FileName => "sysdata3.dat";

    static string ISysSaveRecord<SYS_SAVE_DATA_LVUP_RAW>.Signature => "SDLV";

    /// <summary>A copy.</summary>
    public readonly byte[] Levels => ((ReadOnlySpan<byte>)m_levels).ToArray();

    public readonly byte GetLevel(CmnLvUpType type) => m_levels[(int)type];

    public void SetLevel(CmnLvUpType type, byte level) => m_levels[(int)type] = level;

    /// <summary>AP only fall when a level is bought, so they tell only where the levels are the same.</summary>
    public readonly bool IsAheadOf(in SYS_SAVE_DATA_LVUP_RAW other)
    {
        ReadOnlySpan<byte> levels = m_levels;
        for (int i = 0; i < levels.Length; i++)
        {
            if (levels[i] > other.m_levels[i]) return true;
        }
        return m_ap > other.m_ap && levels.SequenceEqual(other.m_levels);
    }

    static SYS_SAVE_DATA_LVUP_RAW ISysSaveRecord<SYS_SAVE_DATA_LVUP_RAW>.CreateDefault()
    {
        var r = new SYS_SAVE_DATA_LVUP_RAW();
        r.SetLevel(CmnLvUpType.kShield_Option_OptionNum, kFirstOptionNum);
        r.SetLevel(CmnLvUpType.kLockOn_Option_OptionNum, kFirstOptionNum);
        r.SetLevel(CmnLvUpType.kHoming_Option_OptionNum, kFirstOptionNum);
        r.SetLevel(CmnLvUpType.kSearch_Option_OptionNum, kFirstOptionNum);
        return r;
    }

    // The levels are checked by CmnLvUp, which knows their limits.
    static void ISysSaveRecord<SYS_SAVE_DATA_LVUP_RAW>.Repair(ref SYS_SAVE_DATA_LVUP_RAW r, in SYS_SAVE_DATA_LVUP_RAW defaults)
    {
        SysSaveRepair.Range(ref r.m_ap, 0u, kApMax, defaults.m_ap);
        SysSaveRepair.Padding(ref r, kUsedSize, kSize);
    }

    [InlineArray(1024)]
    public struct LevelArray
    {
        private byte m_0;
    }
}
