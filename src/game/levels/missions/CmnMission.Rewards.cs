using Quorvane.App;

namespace Quorvane.Game;

// What a play pays. Products are single-precision and lose their fraction at every step, which decides whether 900 items
// pay 9 AP or 8.
public static partial class CmnMission
{
    private const float kTrueChapterFactor = 1.5f;
    private const int kApMax = 99;
    private const float kApPerDestRate = 0.1f;
    private const float kApPerItem = 0.01f;

    private const float kHighMulti = 500f;
    private const int kApByHighMulti = 20;
    private const float kApPerFurtherMulti = 0.02f;

    private const ulong kChallengeScore = 10_000_000;
    private const int kChallengeApMax = 999;
    private const int kChallenges = 5;

    /// <summary>By difficulty.</summary>
    private static readonly float[] kApFactor = [0.85f, 0.85f, 1f, 1f, 1f];

    /// <summary>By how often a mission has been achieved, from the first time on.</summary>
    private static readonly float[] kSuccessApRatio = [1f, 0.9f, 0.85f, 0.8f, 0.75f];

    private static readonly int[] kApMax_ByScoreOnChallengeMode = [300, 300, 500, 600, 700];
    private static readonly ulong[] kApDiv_ByScoreOnChallengeMode = [50_000, 50_000, 50_000, 50_000, 50_000];

    /// <summary>What an achieved mission pays. Each time it pays a little less, but never nothing.</summary>
    /// <param name="ap">The mission's own AP.</param>
    /// <param name="count">How often it has been achieved, this time included.</param>
    /// <param name="difficulty">Of the play.</param>
    /// <param name="mode">Of the play; the pre-chapters are for beginners and pay in full.</param>
    public static int GetSuccessAp(int ap, int count, ApDifficulty difficulty, ApGameMode mode)
    {
        if (ap < 0 || count < 1) return 1;
        int paid = (int)(kSuccessApRatio[Math.Min(count, kSuccessApRatio.Length) - 1] * ap);
        if (mode != ApGameMode.kPreChapter) paid = (int)(kApFactor[(int)difficulty] * paid);
        return Math.Max(paid, 1);
    }

    public static int CalcApByScore(ulong score, ApDifficulty difficulty, ApGameMode mode)
    {
        int ap = score switch
        {
            < 1_000 => 0,
            < 10_000 => 3,
            < 100_000 => 5,
            < 500_000 => 10,
            < 1_000_000 => 15,
            < 5_000_000 => 20,
            _ => 30,
        };
        return ApplyFactors(ap, difficulty, mode);
    }

    public static int CalcApByScoreMulti(float multi, ApDifficulty difficulty, ApGameMode mode)
    {
        int ap = multi switch
        {
            < 50f => 0,
            < 100f => 3,
            < 250f => 5,
            < kHighMulti => 10,
            _ => (int)((multi - kHighMulti) * kApPerFurtherMulti + kApByHighMulti),
        };
        return Math.Min(ApplyFactors(ap, difficulty, mode), kApMax);
    }

    /// <param name="dest_rate">In percent.</param>
    /// <param name="difficulty">Of the play.</param>
    /// <param name="mode">Makes no difference here.</param>
    public static int CalcApByDestRate(float dest_rate, ApDifficulty difficulty, ApGameMode mode) =>
        (int)(dest_rate * kApPerDestRate * kApFactor[(int)difficulty]);

    public static int CalcApByItems(uint items, ApDifficulty difficulty, ApGameMode mode)
    {
        float ap = items * kApPerItem * kApFactor[(int)difficulty];
        if (mode == ApGameMode.kTrueChapter) ap *= kTrueChapterFactor;
        return (int)MathF.Min(ap, kApMax);
    }

    /// <summary>The endless modes pay nothing.</summary>
    public static int CalcApByScoreOnExtraMode(ulong score, int extra_index) => 0;

    /// <param name="score">Rises fast at first, then steadily up to a limit.</param>
    /// <param name="difficulty">Sets the limit.</param>
    /// <param name="is_challenge_all">All challenges in one run, which raises the limit by each one that was reached.</param>
    /// <param name="all_index">How many were reached.</param>
    /// <param name="is_cleared">The whole run.</param>
    public static int CalcApByScoreOnChallengeMode(
        ulong score, ApDifficulty difficulty, bool is_challenge_all, int all_index, bool is_cleared)
    {
        ulong scorePerAp = kApDiv_ByScoreOnChallengeMode[(int)difficulty];
        if (score < kChallengeScore)
        {
            double missing = 1.0 - (double)score / kChallengeScore;
            return (int)((1.0 - missing * missing) * (kChallengeScore / scorePerAp));
        }
        int limit = kApMax_ByScoreOnChallengeMode[(int)difficulty];
        if (is_challenge_all) limit *= is_cleared ? kChallenges : Math.Max(all_index, 1);
        int ap = (int)MathF.Min(score / scorePerAp, limit);
        return is_challenge_all ? ap : Math.Min(ap, kChallengeApMax);
    }

    private static int ApplyFactors(int ap, ApDifficulty difficulty, ApGameMode mode)
    {
        ap = (int)(ap * kApFactor[(int)difficulty]);
        return mode == ApGameMode.kTrueChapter ? (int)(ap * kTrueChapterFactor) : ap;
    }
}
