/*
 * Gathers what a finished play came to in m_result and hands it on. SetResult lets CopySpec and
 * CopyStats fill in the settings and the figures, adds what the world, the mission and the
 * pictures tell, then ends the play with the result and gives it to ApMain. SetInterimReport takes
 * the score from m_result, so that has to be filled before; the rest it asks of the player.
 */
using Quorvane.App;
using Quorvane.Game;
using Quorvane.Stg;

namespace Quorvane.Menu;

// What the play came to.
public sealed partial class MnGame
{
    private const float kPercentOfOne = 100;

    private void SetResult()
    {
        GmMain play = GmMain.Instance;
        CopySpec(play.GetSpec());
        CopyStats(GmStats.Instance);
        m_result.m_rest = GmWorld.Instance.Player.Rest;
        m_result.m_is_true_boss = play.IsTrueBoss;
        // A missing endless mode counts as 0 levels, as a missing mission below counts as no
        // success.
        m_result.m_levels = (int)(GmEndlessMode.Instance?.getLevels() ?? 0);
        // CopyTo needs room for the whole history in the result's own array, or it throws.
        play.GetRankHistory().CopyTo(m_result.m_rank, 0);
        play.GetGameSpeedHistory().CopyTo(m_result.m_game_speed, 0);
        m_result.m_mission_success = GmMission.Instance?.GetSuccessFlag() ?? 0;
        // An end by report counts as cleared, too; a game over does not.
        m_result.m_is_clear = m_end_type is GmGameEndType.kClear or GmGameEndType.kReport;
        int pictures = CmnResource.Instance.GetScreenShotCount();
        // -1 says that there is no picture to show.
        m_result.m_ss_index = pictures < 1 ? -1 : VclRandom.RandiUniform(pictures);

        // The result has to be complete by now, since both receivers get it here.
        play.End(m_result);
        ApMain.Instance.SetResult(m_result);
    }

    private void CopySpec(GmSpec spec)
    {
        spec.m_player_type.CopyTo(m_result.m_player_type, 0);
        spec.m_sp_type.CopyTo(m_result.m_sp_type, 0);
        m_result.m_stage = spec.m_stage;
        m_result.m_start_stage = spec.m_start_stage;
        m_result.m_difficulty = spec.m_difficulty;
        m_result.m_game_mode = spec.GameMode;
        m_result.m_is_all = spec.m_is_all;
        m_result.m_is_extra = spec.m_is_extra;
        m_result.m_mission_spec = spec.m_mission_spec;
        m_result.m_replay_mode = spec.m_replay_mode;
    }

    private void CopyStats(GmStats stats)
    {
        m_result.m_score = stats.GetScore();
        m_result.m_stage_score = stats.GetStageScore();
        m_result.m_score_multi = stats.GetScoreMulti();
        m_result.m_created_enemy_num = stats.GetCreateCount();
        m_result.m_destruction_num = stats.GetDestructionCount();
        m_result.m_destruction_rate = stats.GetDestructionRate() * kPercentOfOne;
        m_result.m_time = stats.GetElapsedGameTime();
        m_result.m_items = stats.GetItemCountAll();
        m_result.m_death_count = stats.GetPlayerDeadCount();
        m_result.m_use_bomb_count = stats.GetUseBombCount() + stats.GetUseAutoBombCount();
        m_result.m_continue_count = stats.GetStageContinueCount();
    }

    /// <summary>The next stage of the run goes on with the same ship.</summary>
    private void SetInterimReport()
    {
        var player = (GmPlayer)StgKit.GetPlayer();
        // IndexOf gives -1 if the present ship is not in the switch order.
        int slot = Array.IndexOf(player.PlyParam.m_switch_order, player.PlyType);
        ApMain.Instance.SetInterimReport(
            m_result.m_score, player.Rest, player.GetBombStock(), player.IsShield(), slot);
    }
}
