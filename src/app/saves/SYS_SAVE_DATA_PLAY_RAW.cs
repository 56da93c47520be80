using System.Diagnostics.CodeAnalysis;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Quorvane.App;

/// <summary>The records of all stages, as they lie in the file.</summary>
[StructLayout(LayoutKind.Explicit, Size = 15728)]
public struct SYS_SAVE_DATA_PLAY_RAW : ISysSaveRecord<SYS_SAVE_DATA_PLAY_RAW>
{
    private const int kStageOffset = 48;
    private const int kAllChallengeIndex = 5;

    [FieldOffset(0)] public uint m_total_play_count;

    /// <summary>Indexed by stage number.</summary>
    [FieldOffset(kStageOffset)] public StageArray m_stage;

    /// <summary>For the stages that keep a record a difficulty: five in a row for each.</summary>
    [FieldOffset(10288)] public StageDiffArray m_stage_diff;

    static string ISysSaveRecord<SYS_SAVE_DATA_PLAY_RAW>.FileName => "sysdata2.dat";

    static string ISysSaveRecord<SYS_SAVE_DATA_PLAY_RAW>.Signature => "SDPL";

    static SYS_SAVE_DATA_PLAY_RAW ISysSaveRecord<SYS_SAVE_DATA_PLAY_RAW>.CreateDefault() => default;

    static void ISysSaveRecord<SYS_SAVE_DATA_PLAY_RAW>.Repair(ref SYS_SAVE_DATA_PLAY_RAW r, in SYS_SAVE_DATA_PLAY_RAW defaults)
    {
        foreach (ref SYS_SAVE_DATA_STAGE stage in r.m_stage) SYS_SAVE_DATA_STAGE.Repair(ref stage);
        foreach (ref SYS_SAVE_DATA_STAGE stage in r.m_stage_diff) SYS_SAVE_DATA_STAGE.Repair(ref stage);
        SysSaveRepair.Padding(ref r, sizeof(uint), kStageOffset);
    }

    /// <summary>
    /// <see cref="ApDifficulty.kNum"/> asks for the record kept over all difficulties, which is the only one of most stages.
    /// </summary>
    [UnscopedRef]
    public ref SYS_SAVE_DATA_STAGE GetStage(ApStage stage, ApDifficulty difficulty)
    {
        if (ApDefinition.HasPlayDataOnEachDifficulty(stage) && difficulty is >= 0 and < ApDifficulty.kNum)
        {
            int challenge = ApDefinition.GetChallengeFromStage(stage);
            if (challenge < 0) challenge = kAllChallengeIndex;
            return ref m_stage_diff[challenge * (int)ApDifficulty.kNum + (int)difficulty];
        }
        return ref m_stage[(uint)stage < StageArray.kLength ? (int)stage : 0];
    }

    /// <summary>Stage by stage: who has played less often can still have come further.</summary>
    public readonly bool IsAheadOf(in SYS_SAVE_DATA_PLAY_RAW other) => m_total_play_count > other.m_total_play_count
        || IsAnyAhead(m_stage, other.m_stage) || IsAnyAhead(m_stage_diff, other.m_stage_diff);

    private static bool IsAnyAhead(ReadOnlySpan<SYS_SAVE_DATA_STAGE> stages, ReadOnlySpan<SYS_SAVE_DATA_STAGE> others)
    {
        for (int i = 0; i < stages.Length; i++)
        {
            if (stages[i].IsAheadOf(others[i])) return true;
        }
        return false;
    }

    [InlineArray(kLength)]
    public struct StageArray
    {
        public const int kLength = 160;
        private SYS_SAVE_DATA_STAGE m_0;
    }

    [InlineArray(85)]
    public struct StageDiffArray
    {
        private SYS_SAVE_DATA_STAGE m_0;
    }
}
