using Quorvane.App;

namespace Quorvane.Game;

/// <summary>
/// Everything that is counted in one play: the score, the time, and what happened to the ship, the enemies and the
/// bosses. Missions, results and the HUD read it. It decides nothing about points; <see cref="GmMain"/> does.
/// </summary>
public sealed partial class GmStats : VclSimpleSingleton<GmStats>
{
    private const float kFramesPerSecond = 60f;

    private readonly ApPlayerType[] m_player_type = [ApPlayerType.kNone, ApPlayerType.kNone];
    private int m_continue_count;
    private int m_initial_continue_count;
    private uint m_frame;
    private float m_game_elapsed_sec;

    // A part of a stage that repeats for a given time; in frames left.
    private float m_repeat_time_start;
    private float m_repeat_time_no_miss_no_bomb_frame;
    private bool m_is_repeat_time_no_miss_no_bomb;

    /// <summary>Begins with what earlier stages of the run brought.</summary>
    public void Setup(ulong initialScore, ulong highScore, int continueCount)
    {
        Array.Fill(m_player_type, ApPlayerType.kNone);
        m_initial_continue_count = continueCount;
        ScoreMulti = 0f;
        m_score_multi_total = 0f;
        m_high_score = m_initial_high_score = highScore;
        Score = InitialScore = initialScore;
    }

    public void SetPlayerType(ApPlayerType[] types) => types.CopyTo(m_player_type, 0);

    public ApPlayerType GetPlayerType(int index) => m_player_type[index];

    // Time

    public void NotifyAddFrame() => m_frame++;

    /// <summary>Game steps run.</summary>
    public uint GetFrame() => m_frame;

    public void NotifyElapsedGameTime(float seconds) => m_game_elapsed_sec += seconds;

    /// <summary>Seconds of the game's own time, which slows down and stops with the world.</summary>
    public float GetElapsedGameTime() => m_game_elapsed_sec;

    // Continues

    /// <summary>With <paramref name="isReset"/> the score begins anew.</summary>
    public void NotifyContinue(bool isReset)
    {
        m_continue_count++;
        if (!isReset) return;
        ScoreMulti = 0f;
        m_score_multi_total = 0f;
        m_item_count = m_item_bomb_count = 0;
        Score = InitialScore = 0;
    }

    /// <summary>With those of earlier stages of the run.</summary>
    public int GetContinueCount() => m_initial_continue_count + m_continue_count;

    public int GetStageContinueCount() => m_continue_count;

    // The repeating part

    public void NotifyStartRepeatTime(float frames)
    {
        m_repeat_time_start = m_repeat_time_no_miss_no_bomb_frame = frames;
        m_is_repeat_time_no_miss_no_bomb = true;
    }

    public void NotifyRepeatTime(float frames)
    {
        if (m_is_repeat_time_no_miss_no_bomb) m_repeat_time_no_miss_no_bomb_frame = frames;
    }

    /// <summary>Seconds from its start to the first death or bomb, or to now.</summary>
    public float GetRepeatTimeNoMissNoBombSec() =>
        (m_repeat_time_start - m_repeat_time_no_miss_no_bomb_frame) / kFramesPerSecond;
}
