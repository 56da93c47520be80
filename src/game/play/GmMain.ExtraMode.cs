using Quorvane.App;

namespace Quorvane.Game;

// The extra modes grow harder with the player's success; the result screen shows how.
public sealed partial class GmMain
{
    private const int kHistoryNum = 100;
    private const float kRankUpdateInterval = 120f;

    private readonly float[] m_rank_history = new float[kHistoryNum];
    private readonly float[] m_game_speed_history = new float[kHistoryNum];
    private float m_rank_update_wait = kRankUpdateInterval;

    // 99 samples, then the value of now

    public float[] GetRankHistory() => m_rank_history;

    public float[] GetGameSpeedHistory() => m_game_speed_history;

    /// <summary>The next enemies come as hard as the player has earned by now.</summary>
    public void ApplyEndlessModeDifficultyAndRank()
    {
        if (!m_spec.m_is_extra) return;
        GmEndlessMode.Instance.applyDifficultyAndRank();
        TakeOverRank();
    }

    private void TakeOverRank()
    {
        m_rank = GmEndlessMode.Instance.getRank();
        m_spec.m_difficulty = GmEndlessMode.Instance.getDifficulty();
    }

    private void UpdateHistories()
    {
        TakeOverRank();
        if (--m_rank_update_wait <= 0f)
        {
            Shift(m_rank_history);
            if (m_spec.GameMode == ApGameMode.kAccel) Shift(m_game_speed_history);
            m_rank_update_wait = kRankUpdateInterval;
        }

        GmEndlessMode mode = GmEndlessMode.Instance;
        m_rank_history[^1] = mode.getRankReq();
        if (m_spec.GameMode == ApGameMode.kAccel)
            m_game_speed_history[^1] = (mode.getGameSpeedReq() - 1f) / (mode.getGameSpeedMax() - 1f);
    }

    private static void Shift(float[] history) => Array.Copy(history, 1, history, 0, history.Length - 1);
}
