using Quorvane.Game;

namespace Quorvane.App;

public sealed partial class StgReplay
{
    /// <summary>Selects a stage of the loaded replay, the last one for a number beyond, and hands out its seed.</summary>
    public void StartPlaying(int stageIndex, Action<int> onSeed)
    {
        m_stageIndex = ClampStage(stageIndex);
        onSeed(CurrentStage.m_seed);
    }

    /// <summary>The record of the stage that was selected.</summary>
    public ref readonly RPL_STAGE PlayingStage => ref m_stages[m_stageIndex];

    /// <summary>
    /// The input of a frame. The index is the caller's place in the records: -1 at the start of a stage, then only handed
    /// back, so that no frame searches from the beginning. False when the frame had no record of its own.
    /// </summary>
    public bool GetFrame(int frame, ref int index, out RPL_FRAME record)
    {
        int[] numbers = m_frameNumbers[m_stageIndex]!;
        while (index + 1 < numbers.Length && numbers[index + 1] <= frame) index++;
        record = index >= 0 ? CurrentFrames[index] : default;
        if (index >= 0 && numbers[index] == frame) return true;
        record.frame = (ushort)frame;
        record.move_x = record.move_y = 0;
        return false;
    }

    /// <summary>What the recorded play started from, except for what its stage alone decides.</summary>
    public GmSpec CreateSpec(int stageIndex)
    {
        stageIndex = ClampStage(stageIndex);
        ref readonly RPL_STAGE stage = ref m_stages[stageIndex];
        var spec = new GmSpec
        {
            m_replay_mode = StgReplayMode.kPlaying,
            m_replay = this,
            m_is_use_auto_bomb = m_head.m_is_use_auto_bomb != 0,
            m_stage = (ApStage)stage.m_stage,
            m_start_stage = (ApStage)m_head.m_start_stage,
            m_difficulty = (ApDifficulty)m_head.m_difficulty,
            m_game_mode = (ApGameMode)m_head.m_game_mode,
            m_is_all = m_head.m_is_all != 0,
            m_stage_index = stageIndex,
            InitialScore = stage.m_start_score,
            m_initial_rest = stage.m_start_rest,
            m_initial_bomb = stage.m_start_bomb,
            m_initial_shield = stage.m_start_shield != 0,
            m_initial_ply_type_index = stage.m_start_ply_type_index,
            m_initial_rank = m_head.m_initial_rank,
        };
        for (int i = 0; i < spec.m_player_type.Length; i++) spec.m_player_type[i] = (ApPlayerType)m_head.m_player_type[i];
        for (int i = 0; i < spec.m_sp_type.Length; i++) spec.m_sp_type[i] = (GmPlySpecialType)m_head.m_sp_type[i];
        return spec;
    }

    private int ClampStage(int stageIndex) => VclMath.Clamp(stageIndex, 0, Math.Max(m_head.m_stage_count - 1, 0));
}
