using Quorvane.App;

namespace Quorvane.Game;

public sealed partial class GmMain
{
    /// <summary>Game steps a frame by <see cref="ApReplaySpeed"/>; -n is one step every n frames.</summary>
    private static readonly int[] kReplayInterval = [-8, -4, -2, 0, 2, 4, 8];

    /// <summary>A playback holds still.</summary>
    public bool IsReplayPause;
    public ApReplaySpeed ReplaySpeed = ApReplaySpeed.kNormal;

    private RPL_MISC m_replay_misc;

    private bool IsRecording => m_spec.m_replay_mode == StgReplayMode.kRecording;

    private bool IsPlayingReplay => m_spec.m_replay_mode == StgReplayMode.kPlaying;
}
