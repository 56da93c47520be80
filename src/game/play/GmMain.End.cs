using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Stg;

namespace Quorvane.Game;

// How the play ends.
public sealed partial class GmMain
{
    private const int kGameOverFrames = 180;
    private const float kBombGaugePerBomb = 100f;

    /// <summary>
    /// The scene's end handler. It is called in every game step from the first one after the end, so it must act only
    /// once; it reads the end type with <see cref="GetGameEndType"/>.
    /// </summary>
    public Action? OnGameEndProc;

    private GmGameEndType m_end_type;
    private bool m_is_stage_clear;
    private int m_game_over_wait; // frames in a row without lives

    /// <summary>None while the play goes on. Once there is an end type it stays.</summary>
    public GmGameEndType GetGameEndType()
    {
        if (m_end_type != GmGameEndType.kNone) return m_end_type;
        m_end_type = DecideGameEndType();
        if (m_end_type != GmGameEndType.kNone && IsRecording)
            m_spec.m_replay!.SetGameEnd((byte)m_end_type, (int)m_stats.GetFrame());
        return m_end_type;
    }

    /// <summary>No ship is left. The play runs on for a while, so that the player sees it.</summary>
    public bool IsLost => GmWorld.Instance.Player.Rest < 1;

    private GmGameEndType DecideGameEndType()
    {
        if (IsFlag(SysFlag.kQuit)) return GmGameEndType.kQuit;
        if (IsFlag(SysFlag.kRestart)) return GmGameEndType.kRestart;
        if (IsLost) return m_game_over_wait >= kGameOverFrames ? GmGameEndType.kGameOver : GmGameEndType.kNone;
        int enemies = IsTrueBoss ? StgKit.GetEnemyNum() : StgKit.GetEnemyNumWithoutStageObj();
        if (enemies > 0 || !GmWorld.Instance.Level.IsEnd()) return GmGameEndType.kNone;
        return m_spec.m_is_all ? GmGameEndType.kReport : GmGameEndType.kClear;
    }

    public void NotifyQuitGame() => Leave(SysFlag.kQuit);

    public void NotifyRestartGame() => Leave(SysFlag.kRestart);

    private void Leave(SysFlag how)
    {
        if (m_spec.GameMode == ApGameMode.kChallenge) VcgSoundMng.StopBgmAll();
        SetFlag(SysFlag.kQuit | SysFlag.kRestart, false);
        SetFlag(how, true);
        OnGameEndProc?.Invoke();
    }

    /// <summary>For the missions, before the result is made.</summary>
    public void ApplyStatsAtEnd() => m_stats.NotifyBombStockAtEnd(GetBombStock());

    /// <summary>No task of the play runs after this.</summary>
    public void End(ApResultData result)
    {
        KillTasks();
        if (!IsRecording) return;
        StgReplay replay = m_spec.m_replay!;
        replay.SetMisc(m_replay_misc);
        replay.SetResult(
            result.m_score, result.m_stage_score, result.m_score_multi, result.m_items,
            result.m_death_count, result.m_use_bomb_count, (int)m_stats.GetFrame(), result.m_is_clear);
    }

    private static int GetBombStock() => (int)(GmWorld.Instance.Player.BombGauge / kBombGaugePerBomb);
}
