using Quorvane.App;
using Quorvane.Stg;
using Quorvane.Ui;

namespace Quorvane.Game;

/// <summary>
/// A replay holds the player's input of every game step and the seed of the play's chances. Played back at any speed it
/// makes the same play.
/// </summary>
public sealed partial class GmMain
{
    /// <summary>Game steps a frame by <see cref="ApReplaySpeed"/>; -n is one step every n frames, 0 one a frame.</summary>
    private static readonly int[] kReplayInterval = [-8, -4, -2, 0, 2, 4, 8];

    /// <summary>A playback holds still.</summary>
    public bool IsReplayPause;
    public ApReplaySpeed ReplaySpeed = ApReplaySpeed.kNormal;

    private int m_update_interval;
    private int m_update_count; // steps still to run, or below 0 frames still to wait
    private int m_replay_index = -1;
    private RPL_MISC m_replay_misc;

    private bool IsRecording => m_spec.m_replay_mode == StgReplayMode.kRecording;

    private bool IsPlayingReplay => m_spec.m_replay_mode == StgReplayMode.kPlaying;

    private void StartReplay()
    {
        if (IsPlayingReplay) m_spec.m_replay!.StartPlaying(m_spec.m_stage_index, GmRandom.Reset);
        if (!IsRecording) return;

        int seed = GmRandom.GenerateRandomSeed();
        GmRandom.Reset(seed);
        m_spec.m_replay!.StartRecording(
            seed, m_spec.m_stage_index, m_stage, m_spec.InitialScore, GmWorld.Instance.Player.Rest, GetBombStock(),
            m_spec.m_initial_shield, m_spec.m_initial_ply_type_index);
    }

    // Speed of the playback

    private void PrepareReplaySteps()
    {
        if (IsPlayingReplay && m_update_count == 0) m_update_count = m_update_interval = kReplayInterval[(int)ReplaySpeed];
    }

    private void RunReplaySteps()
    {
        if (IsReplayPause)
        {
            m_update_count = 0;
            return;
        }
        if (m_update_count < 0 && ++m_update_count < 0) return;

        int steps = 0;
        do RunStep();
        while (++steps < m_update_count); // the end of the play sets it to 0
        m_update_count = 0;
    }

    private void ResetReplaySpeed()
    {
        if (!IsPlayingReplay) return;
        ReplaySpeed = ApReplaySpeed.kNormal;
        m_update_count = 0;
    }

    // Input

    /// <summary>False behind the end of the recording, where the world stands still.</summary>
    private bool FeedReplay()
    {
        StgReplay replay = m_spec.m_replay!;
        uint frame = m_stats.GetFrame();
        if (frame > replay.PlayingStage.m_total_frame) return false;
        replay.GetFrame((int)frame, ref m_replay_index, out RPL_FRAME input);
        GmWorld.Instance.Player.SetReplayFrame(input.flag, input.move_x, input.move_y);
        return true;
    }

    /// <summary>
    /// A victory or a defeat comes by itself, as it did before. One that should have come but didn't shows that the
    /// recording belongs to another play. Where the player left or began anew, who watches is done.
    /// </summary>
    private void EndReplay()
    {
        ref readonly RPL_STAGE stage = ref m_spec.m_replay!.PlayingStage;
        if (m_stats.GetFrame() < stage.m_end_frame || GetGameEndType() != GmGameEndType.kNone) return;
        m_end_type = GmGameEndType.kQuit;
        if ((GmGameEndType)stage.m_end_type is GmGameEndType.kQuit or GmGameEndType.kRestart) return;
        SysUISystemAlert.ShowAlert(
            CmnLocalization.GetStringMenu("Replay_PlaybackErrorTitle"),
            CmnLocalization.GetStringMenu("Replay_PlaybackErrorText"));
    }

    private void RecordInput()
    {
        if (IsPlayingReplay && m_spec.m_replay!.HasFrameDebugData()) GmRandom.Randi(); // as its recording did
        if (!IsRecording) return;
        var input = GmWorld.Instance.Player.Input;
        input.GetMoveCompressed(out int x, out int y);
        m_spec.m_replay!.AddFrame((int)m_stats.GetFrame(), input.GetReplayFlag() | (uint)GetControlFlags(), x, y);
    }

    /// <summary>The settings that decide what a touch means.</summary>
    private static RPL_FRAME_FLAG GetControlFlags()
    {
        RPL_FRAME_FLAG flags = 0;
        if (ApMain.Instance.BombControlType == ApBombControlType.kButton) flags |= RPL_FRAME_FLAG.kBombControlType_Button;
        flags |= ApMain.Instance.SPControlType switch
        {
            ApSpControlType.kButton => RPL_FRAME_FLAG.kSPControlType_Button,
            ApSpControlType.kBombButton => RPL_FRAME_FLAG.kSPControlType_BombButton,
            _ => 0,
        };
        return flags;
    }
}
