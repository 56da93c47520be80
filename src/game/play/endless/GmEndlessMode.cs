/*
 * Holds the rank as two values: m_rank_req moves during play, while m_rank and the difficulty
 * follow only when applyDifficultyAndRank is called. Each update raises the request by time, score
 * multiplier and items; bombs, continues and the end of a boss lower it. m_top_rank remembers the
 * highest request and sets the pace of the climb. Gains are differences between the totals in
 * GmStats and those kept from the last update, so update has to run regularly.
 */
using Quorvane.App;

namespace Quorvane.Game;

/// <summary>
/// Steers the extra modes, which have no script of their own: how hard the play is by now, and whether a boss, a bonus
/// or other settings may come next. The player's success raises a request; the play takes it over at the next level.
/// </summary>
public sealed partial class GmEndlessMode : VclSimpleSingleton<GmEndlessMode>
{
    private const double kRankStepByTime = 0.005;
    private const double kRankStepByTimeInBoss = 0.00125;
    private const double kRankRateByBomb = 0.9;
    private const double kRankRateByContinue = 0.75;
    private const double kRankScoreMultiMin = 5;
    private const double kRankScoreMultiMax = 500;
    private const double kRankIncreaseByScoreMultiMin = 0.025;
    private const double kRankIncreaseByScoreMultiMax = 0.05;
    private const double kRankItemMin = 10;
    private const double kRankItemMax = 300;
    private const double kRankIncreaseByScoreItemMin = 0.005;
    private const double kRankIncreaseByScoreItemMax = 0.01;
    private const float kFramesPerSecond = 60f;
    private const float kRankWaitMin = 60f;
    private const float kCatchUpRate = 0.25f;

    private ApDifficulty m_difficulty = ApDifficulty.kEasy;
    private float m_rank;
    private double m_rank_req;
    private float m_top_rank;
    private float m_rank_wait;
    private float m_score_multi;
    private ulong m_items;

    public void setInitialRank(float rank)
    {
        m_rank_req = rank;
        applyDifficultyAndRank();
        // Set outright rather than raised, so that the peak of an earlier play doesn't count. The
        // wait comes after it because CalcRankWait compares the request with this peak.
        m_top_rank = rank;
        m_rank_wait = CalcRankWait();
    }

    public void applyDifficultyAndRank()
    {
        m_rank_req = Math.Min(m_rank_req, 1);
        m_rank = (float)m_rank_req;
        m_difficulty = rankToDifficulty(m_rank);
    }

    /// <summary>
    /// A bound belongs to the step above it: 0.25 is already kNormal and 0.75 kVeryHard.
    /// </summary>
    public static ApDifficulty rankToDifficulty(float rank) => rank switch
    {
        < 0.25f => ApDifficulty.kEasy,
        < 0.5f => ApDifficulty.kNormal,
        < 0.75f => ApDifficulty.kHard,
        _ => ApDifficulty.kVeryHard,
    };

    public ApDifficulty getDifficulty() => m_difficulty;

    public ApDifficulty getDifficultyReq() => rankToDifficulty((float)m_rank_req);

    public float getRank() => m_rank;

    public float getRankReq() => (float)m_rank_req;

    public void addRankReq(double amount)
    {
        m_rank_req = Math.Clamp(m_rank_req + amount, 0, 1);
        m_top_rank = MathF.Max(m_top_rank, (float)m_rank_req);
    }

    /// <summary>Once for each update of the running world.</summary>
    public void update(float elapsed)
    {
        m_top_rank = MathF.Max(m_top_rank, (float)m_rank_req);
        UpdateBossWait(elapsed);
        UpdateRankByTime(elapsed);
        SlowDown(elapsed);
        CountScoreMulti();
        CountItems();
        LimitGameSpeed();
    }

    public void notifyUseBomb()
    {
        m_rank_req = Math.Clamp(m_rank_req * kRankRateByBomb, 0, 1);
        // The cut grows with the speed: 2 falls to 1.8, 1.5 to 1.425, and 1 is the floor.
        m_game_speed = Math.Max(m_game_speed * Lerp(1, kSpeedRateByBomb, m_game_speed - 1), 1);
    }

    public void notifyDidContinue()
    {
        m_rank_req *= kRankRateByContinue;
        // Takes away half of what lies above 1, so 1.8 becomes 1.4.
        m_game_speed = Math.Clamp(m_game_speed - (m_game_speed - 1) * 0.5, 1, kGameSpeedMax);
    }

    /// <summary>What a play is worth that ends without another continue.</summary>
    public int getContinueAp()
    {
        const float apPerSecond = 3.5f;
        const float scoreMultiPerAp = 10f;
        const int min = 10;
        const int max = 1500;
        // Each part is cut to a whole number before the sum: 100 seconds and a multiplier of 250
        // give 350 + 25 = 375.
        int ap = (int)(GmStats.Instance.GetElapsedGameTime() * apPerSecond) + (int)(m_score_multi / scoreMultiPerAp);
        return Math.Clamp(ap, min, max);
    }

    /// <summary>
    /// The same gain counts for less as the request rises: a fifth at 0, but only 1/500 at 1.
    /// </summary>
    public double getRankRateForScoreMulti() => 1 / Lerp(kRankScoreMultiMin, kRankScoreMultiMax, EaseOut(m_rank_req));

    public double getRankRateForItem() => 1 / Lerp(kRankItemMin, kRankItemMax, EaseOut(m_rank_req));

    private void UpdateRankByTime(float elapsed)
    {
        m_rank_wait -= elapsed;
        // At most one step is made per update, however large elapsed is, and the overshoot is
        // dropped. The new wait is worked out after the step, since it depends on the raised
        // request.
        if (m_rank_wait >= 0f) return;
        addRankReq(m_is_boss ? kRankStepByTimeInBoss : kRankStepByTime);
        m_rank_wait = CalcRankWait();
    }

    /// <summary>After a fall the rank comes back faster than it rose.</summary>
    private float CalcRankWait()
    {
        const double slowest = 5;
        const double fastest = 1;
        // A top rank of 0.5 gives 5 - 4 * 0.25 = 4 seconds, or 240 frames, and 60 while the
        // request is below that peak. At a top rank of 1 catching up would take 15 frames, which
        // the minimum lifts to 60.
        float frames = (float)Lerp(slowest, fastest, m_top_rank * m_top_rank) * kFramesPerSecond;
        if (m_rank_req < m_top_rank) frames *= kCatchUpRate;
        return MathF.Max(frames, kRankWaitMin);
    }

    private void CountScoreMulti()
    {
        float total = GmStats.Instance.GetScoreMultiTotal();
        float gain = total - m_score_multi;
        // Stored even when the total has fallen, so that later gains count from the lower value.
        m_score_multi = total;
        if (gain <= 0f) return;
        // With request and top rank at 0, a gain of 10 adds 0.025 * 10 / 5 = 0.05.
        addRankReq(Lerp(kRankIncreaseByScoreMultiMin, kRankIncreaseByScoreMultiMax, m_top_rank) * gain * getRankRateForScoreMulti());
    }

    private void CountItems()
    {
        ulong total = (ulong)GmStats.Instance.GetItemCountAll();
        // Subtracted as double because a fall in ulong would wrap round to a huge gain; here it is
        // negative and ends the method below.
        double count = (double)total - m_items; // a continue takes the items away
        m_items = total;
        if (count <= 0) return;
        addRankReq(Lerp(kRankIncreaseByScoreItemMin, kRankIncreaseByScoreItemMax, m_top_rank) * count * getRankRateForItem());
        SpeedUp(count);
    }

    /// <summary>
    /// Rises quickly at first and flattens towards 1: 0.5 gives 0.75.
    /// </summary>
    private static double EaseOut(double x) => x * (2 - x);

    private static double Lerp(double from, double to, double rate) => from + (to - from) * rate;
}
