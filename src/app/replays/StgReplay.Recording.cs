/*
 * Collects a replay in memory while a play runs. SetupRecording stores what the whole run starts
 * from; then each stage goes through StartRecording, AddFrame for its frames, and the setters for
 * its end and result. These all write to the stage chosen by m_stageIndex, so StartRecording must
 * come before them. ToBytes later makes the file from the same fields.
 */
using Quorvane.Game;

namespace Quorvane.App;

public sealed partial class StgReplay
{
    private VclBuffer<RPL_FRAME> CurrentFrames => m_frames[m_stageIndex]!;

    private ref RPL_STAGE CurrentStage => ref m_stages[m_stageIndex];

    /// <summary>Begins a new replay for the play or the run that starts with this spec.</summary>
    public void SetupRecording(GmSpec spec, bool isMoveFilter, bool isShotWithSlow)
    {
        Reset();
        Task.Run(static () => ContentId.Value); // ready when the play is saved
        Mode = StgReplayMode.kRecording;
        for (int i = 0; i < spec.m_player_type.Length; i++) m_head.m_player_type[i] = (sbyte)spec.m_player_type[i];
        for (int i = 0; i < spec.m_sp_type.Length; i++) m_head.m_sp_type[i] = (sbyte)spec.m_sp_type[i];
        m_head.m_game_mode = (sbyte)spec.m_game_mode;
        m_head.m_difficulty = (sbyte)spec.m_difficulty;
        m_head.m_start_stage = (short)spec.m_start_stage;
        m_head.m_is_all = ToByte(spec.m_is_all);
        m_head.m_is_use_auto_bomb = ToByte(spec.m_is_use_auto_bomb);
        m_head.m_is_move_filter = ToByte(isMoveFilter);
        m_head.m_is_shot_with_slow = ToByte(isShotWithSlow);
        m_head.m_initial_rank = spec.m_initial_rank;
    }

    /// <summary>Starts a stage of the replay and forgets what was recorded of it and of later ones.</summary>
    public void StartRecording(int seed, int stageIndex, ApStage stage, ulong startScore, int rest, int bomb, bool shield, int plyTypeIndex)
    {
        Mode = StgReplayMode.kRecording;
        m_stageIndex = VclMath.Clamp(stageIndex, 0, RPL_HEAD.kStageMax - 1);
        // Starting stage index 1 again after index 2 was reached sets the count back to 2, so
        // ToBytes no longer writes the later record.
        m_head.m_stage_count = (byte)(m_stageIndex + 1);
        for (int i = m_stageIndex; i < RPL_HEAD.kStageMax; i++) m_frames[i]?.Clear();
        // The buffer is kept when a stage starts again; only its contents were cleared above.
        m_frames[m_stageIndex] ??= new VclBuffer<RPL_FRAME>(kFrameCapacity);
        m_lastFrame = 0;
        // Replacing the whole record also wipes the end, result and frame count of an earlier
        // attempt.
        CurrentStage = new RPL_STAGE
        {
            m_seed = seed,
            m_stage = (short)stage,
            m_start_score = startScore,
            m_start_rest = (short)rest,
            m_start_bomb = (short)bomb,
            m_start_shield = ToByte(shield),
            m_start_ply_type_index = (byte)plyTypeIndex,
        };
    }

    /// <summary>
    /// Records the input of a frame: movement in 1/1024 units and <see cref="Stg.RPL_FRAME_FLAG"/> bits. Frames that the
    /// playback can tell from the one before are left out.
    /// </summary>
    public void AddFrame(int frame, uint flag, int moveX, int moveY)
    {
        VclBuffer<RPL_FRAME> frames = CurrentFrames;
        // Before the first record the flags count as 0, which is also what GetFrame hands out
        // there.
        uint lastFlag = frames.Count > 0 ? frames[frames.Count - 1].flag : 0u;
        // A moving frame is always recorded, because playback assumes no movement where a record
        // is missing. If flag 1 is held without movement in frames 10 to 12, only frame 10 is
        // stored. A still frame is stored anyway once the gap reaches kMaxGap, since LoadFrames
        // can rebuild numbers only across limited gaps.
        if (moveX == 0 && moveY == 0 && flag == lastFlag && frame - m_lastFrame < kMaxGap) return;
        frames.Add(new RPL_FRAME { frame = (ushort)frame, flag = (ushort)flag, move_x = moveX, move_y = moveY });
        m_lastFrame = frame;
    }

    public void SetGameEnd(byte endType, int endFrame)
    {
        CurrentStage.m_end_type = endType;
        CurrentStage.m_end_frame = (uint)endFrame;
    }

    public void SetMisc(in RPL_MISC misc) => CurrentStage.misc = misc;

    /// <summary>Closes the stage.</summary>
    public void SetResult(ulong totalScore, ulong stageScore, float scoreMulti, int items, int deaths, int bombs, int totalFrame, bool isClear)
    {
        ref RPL_STAGE stage = ref CurrentStage;
        stage.m_total_score = totalScore;
        stage.m_stage_score = stageScore;
        stage.m_score_multi = scoreMulti;
        stage.m_item = (uint)items;
        // Counts above 65535 stay at that value instead of wrapping round to a small one.
        stage.m_death_count = (ushort)Math.Min(deaths, ushort.MaxValue);
        stage.m_bomb_count = (ushort)Math.Min(bombs, ushort.MaxValue);
        stage.m_total_frame = (uint)totalFrame;
        stage.m_is_cleared = ToByte(isClear);
        // ToBytes copies just this many records, so frames added after this call don't reach the
        // file.
        stage.m_frame_num = (uint)CurrentFrames.Count;
    }

    private static byte ToByte(bool value) => value ? (byte)1 : (byte)0;
}
