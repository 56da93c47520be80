using Quorvane.App;

namespace Quorvane.Game;

/// <summary>What one play of one stage starts from. The application fills it; the play keeps it for its whole life.</summary>
public sealed class GmSpec
{
    private const ulong kKey = 0x5C3A_96E1_0F7B_D248; // keeps the score from being found in memory by its value

    public StgReplayMode m_replay_mode;
    public StgReplay? m_replay;
    public readonly ApPlayerType[] m_player_type = new ApPlayerType[2];

    /// <summary>Slots 2 and 3 are those of the HUD's two buttons.</summary>
    public readonly GmPlySpecialType[] m_sp_type = new GmPlySpecialType[4];
    public bool m_is_use_auto_bomb;
    public ApStage m_stage;

    /// <summary>The first stage of the run that this play belongs to.</summary>
    public ApStage m_start_stage;
    public ApDifficulty m_difficulty;
    public ApGameMode m_game_mode;
    public int m_continue_count;
    public CmnMissionLevelSpec? m_mission_spec;

    /// <summary>One stage of the run through all challenges.</summary>
    public bool m_is_all;
    public int m_stage_index;
    private ulong m_initial_score;

    // -1 keeps the ship's own number.
    public int m_initial_rest;
    public int m_initial_bomb;
    public bool m_initial_shield;
    public int m_initial_ply_type_index;
    public bool m_is_extra;
    public float m_initial_rank;

    public ApGameMode GameMode
    {
        get => m_game_mode;
        set => m_game_mode = value;
    }

    public ulong InitialScore
    {
        get => m_initial_score ^ kKey;
        set => m_initial_score = value ^ kKey;
    }

    public GmSpec() => InitialScore = 0;
}
