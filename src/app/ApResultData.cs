using Quorvane.Game;

namespace Quorvane.App;

/// <summary>What one play came to. The scene that ran the play fills it; the result screens read it.</summary>
public sealed class ApResultData
{
    private const int kPlotNum = 100;

    public readonly ApPlayerType[] m_player_type = new ApPlayerType[2];

    /// <summary>Slots 2 and 3 are the chosen specials.</summary>
    public readonly GmPlySpecialType[] m_sp_type = new GmPlySpecialType[4];

    public ApStage m_stage;
    public ApStage m_start_stage;
    public ApDifficulty m_difficulty;
    public ApGameMode m_game_mode;
    public bool m_is_all;
    public bool m_is_true_boss;
    public bool m_is_extra;
    public int m_levels;
    public StgReplayMode m_replay_mode;

    public bool m_is_clear;
    public ulong m_score;
    public ulong m_stage_score;
    public float m_score_multi;
    public int m_created_enemy_num;
    public int m_destruction_num;

    /// <summary>Per cent.</summary>
    public float m_destruction_rate;

    /// <summary>Seconds.</summary>
    public float m_time;

    public int m_items;
    public int m_rest;
    public int m_death_count;
    public int m_use_bomb_count;
    public int m_continue_count;
    public readonly float[] m_rank = new float[kPlotNum];
    public readonly float[] m_game_speed = new float[kPlotNum];

    public CmnMissionLevelSpec? m_mission_spec;

    /// <summary>Bit i: mission i was achieved.</summary>
    public uint m_mission_success;

    /// <summary>The play's screenshot in the resource catalogue; -1 without one.</summary>
    public int m_ss_index;

    // Filled by ApMain.SetResult.
    public bool m_is_high_score;
    public bool m_is_unlock_true_chapter;
    public bool m_is_unlock_challenge;
    public bool m_is_unlock_challenge_all;
    public ApPlayGain m_gain = new();
}
