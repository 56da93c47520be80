/*
 * Enters the result of a play in two steps, which MnGame calls in this order. Enter settles
 * statistics and missions right at the end, builds a fresh result from them, stores it in ApMain
 * and has it saved. EndPlay comes once the screen is closed and ends the play with that stored
 * result. The class keeps nothing itself: ApMain carries the result from one step to the other.
 */
using Quorvane.App;
using Quorvane.Game;

namespace Quorvane.Menu;

/// <summary>Enters what a play came to.</summary>
internal static class MnPlayResult
{
    /// <summary>
    /// A rate of 0.75 is entered as 75.
    /// </summary>
    private const float kPercentOfOne = 100;

    /// <summary>
    /// As soon as the play has ended, so that nobody loses it who closes the program then. The play still moves while the screen
    /// closes over it, but nothing that happens there counts.
    /// </summary>
    public static void Enter(GmGameEndType end)
    {
        GmMain play = GmMain.Instance;
        // This and the missions come first, because the figures and the success flag are read
        // right after.
        play.ApplyStatsAtEnd();
        DecideMissions(end);
        var result = new ApResultData
        {
            m_rest = GmWorld.Instance.Player.Rest,
            m_is_true_boss = play.IsTrueBoss,
            m_levels = (int)(GmEndlessMode.Instance?.getLevels() ?? 0),
            m_mission_success = GmMission.Instance?.GetSuccessFlag() ?? 0,
            m_is_clear = end is GmGameEndType.kClear or GmGameEndType.kReport,
        };
        CopySpec(play.GetSpec(), result);
        CopyStats(GmStats.Instance, result);
        play.GetRankHistory().CopyTo(result.m_rank, 0);
        play.GetGameSpeedHistory().CopyTo(result.m_game_speed, 0);
        int pictures = CmnResource.Instance.GetScreenShotCount();
        // MnChapterResult.CreatePictures takes a negative index as "no picture" and makes none.
        result.m_ss_index = pictures < 1 ? -1 : VclRandom.RandiUniform(pictures);

        ApMain.Instance.SetResult(result);
        ApMain.Instance.WriteSaveDataInBackground();
    }

    /// <summary>Behind the closed screen. The recording ends with the play.</summary>
    public static void EndPlay()
    {
        // The stored result is used and not a new one, so figures that moved on while the screen
        // closed stay out of it.
        GmMain.Instance.End(ApMain.Instance.GetResult());
        // After End, with which the recording is complete.
        ApMain.Instance.KeepLatestReplay();
    }

    private static void DecideMissions(GmGameEndType end)
    {
        if (GmMission.Instance is not { } mission) return;
        mission.UpdateOnEnd();
        mission.UpdateOnEndTutorial();
        // An end by report is entered as cleared, but does not count as a clear for the mission.
        if (end == GmGameEndType.kClear) mission.UpdateOnClear();
    }

    private static void CopySpec(GmSpec spec, ApResultData result)
    {
        // The elements are copied, so the result has arrays of its own, which must be long enough.
        spec.m_player_type.CopyTo(result.m_player_type, 0);
        spec.m_sp_type.CopyTo(result.m_sp_type, 0);
        result.m_stage = spec.m_stage;
        result.m_start_stage = spec.m_start_stage;
        result.m_difficulty = spec.m_difficulty;
        result.m_game_mode = spec.GameMode;
        result.m_is_all = spec.m_is_all;
        result.m_is_extra = spec.m_is_extra;
        result.m_mission_spec = spec.m_mission_spec;
        result.m_replay_mode = spec.m_replay_mode;
    }

    private static void CopyStats(GmStats stats, ApResultData result)
    {
        result.m_score = stats.GetScore();
        result.m_stage_score = stats.GetStageScore();
        result.m_score_multi = stats.GetScoreMulti();
        result.m_created_enemy_num = stats.GetCreateCount();
        result.m_destruction_num = stats.GetDestructionCount();
        result.m_destruction_rate = stats.GetDestructionRate() * kPercentOfOne;
        result.m_time = stats.GetElapsedGameTime();
        result.m_items = stats.GetItemCountAll();
        result.m_death_count = stats.GetPlayerDeadCount();
        // Bombs that went off by themselves count as well: 2 by hand and 1 automatic make 3.
        result.m_use_bomb_count = stats.GetUseBombCount() + stats.GetUseAutoBombCount();
        result.m_continue_count = stats.GetStageContinueCount();
    }
}
