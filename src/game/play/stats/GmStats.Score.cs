/*
 * Score, multiplier and item counts of the play live here. The score, its initial value and the
 * whole part of the multiplier are stored XORed with a key, so all access must go through the
 * properties, which apply the same key when reading and writing.
 */
namespace Quorvane.Game;

public sealed partial class GmStats
{
    private const float kScoreMultiMax = 9999.9f;

    // They keep the values from being found in memory.
    private const ulong kKey_Score = 0xA7D1_3C58_62E9_0BF4;
    private const ulong kKey_InitScore = 0x39F6_81AE_D470_5C2B;
    private const uint kKey_ScoreMulti = 0x5E93_C71A;

    private ulong m_high_score;
    private ulong m_initial_high_score;
    /// <summary>
    /// A field that holds just its key reads as 0, which is why these don't start at zero.
    /// </summary>
    private ulong m_score = kKey_Score;
    private ulong m_initial_score = kKey_InitScore;
    private uint m_score_multi_int = kKey_ScoreMulti;
    private float m_score_multi_decimal;
    private float m_score_multi_total;
    private int m_item_count;
    private int m_item_bomb_count;

    public ulong Score
    {
        get => m_score ^ kKey_Score;
        set => m_score = value ^ kKey_Score;
    }

    /// <summary>What the stage began with.</summary>
    public ulong InitialScore
    {
        get => m_initial_score ^ kKey_InitScore;
        set => m_initial_score = value ^ kKey_InitScore;
    }

    public float ScoreMulti
    {
        get => m_score_multi_decimal + (m_score_multi_int ^ kKey_ScoreMulti);
        set
        {
            // Splits the value, as 12.75 into 12 and 0.75, since only a whole number can be XORed.
            // The value must not be negative; the cap is applied in NotifyAddScoreMulti, not here.
            uint whole = (uint)value;
            m_score_multi_int = whole ^ kKey_ScoreMulti;
            m_score_multi_decimal = value - whole;
        }
    }

    public void NotifyAddScore(ulong points) => Score += points;

    public ulong GetScore() => Score;

    /// <summary>
    /// Unsigned, so InitialScore must not be above Score, or the difference wraps to a huge number.
    /// </summary>
    public ulong GetStageScore() => Score - InitialScore;

    /// <summary>The stored record, or the score once it is higher.</summary>
    public ulong GetHighScore() => m_high_score = Math.Max(m_high_score, Score);

    /// <summary>As of the last <see cref="GetHighScore"/>.</summary>
    public bool IsNewHighScore() => m_high_score > m_initial_high_score;

    public void NotifyAddScoreMulti(float gain)
    {
        // From 9999.5 a gain of 1 stops at 9999.9, while the total below still grows by the full
        // 1.
        ScoreMulti = MathF.Min(ScoreMulti + gain, kScoreMultiMax);
        m_score_multi_total += gain;
    }

    public float GetScoreMulti() => ScoreMulti;

    /// <summary>Everything that was gained, even beyond what the multiplier can hold.</summary>
    public float GetScoreMultiTotal() => m_score_multi_total;

    // Items

    public void NotifyGetItem(GmItemType type)
    {
        const int largeItemCount = 5;
        // One kScore_01, two other items and a bomb make 7 and 1, so GetItemCountAll returns 8.
        if (type == GmItemType.kBomb) m_item_bomb_count++;
        else m_item_count += type == GmItemType.kScore_01 ? largeItemCount : 1;
    }

    public int GetItemCountAll() => m_item_count + m_item_bomb_count;

    public int GetBombItemCount() => m_item_bomb_count;
}
