/*
 * Collects the player's progress into rows of finished texts that the credits page draws. The
 * constructor reads everything once from ApMain, so Rows is a snapshot that doesn't follow later
 * changes. Clear rates come first, then play time, play count and total score.
 */
using System.Globalization;
using Quorvane.App;
using Quorvane.Framework;

namespace Quorvane.Menu;

/// <summary>How far the player has come in all modes, as lines of texts.</summary>
public sealed class MnPlayStatistics
{
    private const int kDigits = 12;
    private const float kPerfect = 100;

    public MnPlayStatistics()
    {
        ApMain app = ApMain.Instance;
        // Rows are drawn from top to bottom in the order in which they are added here.
        List<Row> rows = [GetClearRate("PRE CHAPTER:", ApGameMode.kPreChapter), GetClearRate("CHAPTER:", ApGameMode.kChapter)];
        if (IsTrueChapterPlayed()) rows.Add(GetClearRate("TRUE CHAPTER:", ApGameMode.kTrueChapter));
        rows.Add(new Row("PLAY TIME:", GetTimeText(app.PlayTime), false));
        rows.Add(GetNumber("TOTAL PLAY COUNT:", (ulong)app.GetTotalPlayCount()));
        // The true chapters count here even while their own row is left out.
        rows.Add(GetNumber("TOTAL SCORE:", GetTotalScore(ApGameMode.kPreChapter) + GetTotalScore(ApGameMode.kChapter) +
            GetTotalScore(ApGameMode.kTrueChapter)));
        Rows = [.. rows];
    }

    public Row[] Rows { get; }

    /// <summary>"05:07:09"</summary>
    internal static string GetTimeText(ulong frames) => GeNumericUtil.GetFrameToHourStrWithSymbol(frames, new VclString(16))
        .ToString().Replace('h', ':').Replace('m', ':').Replace("s", "");

    private static Row GetNumber(string term, ulong number) =>
        new(term, GeNumericUtil.GetGroupingNumber(number, fillZero: false, kDigits), false);

    /// <summary>
    /// One played stage is enough. Just the stages of chapter 0 are looked at.
    /// </summary>
    private static bool IsTrueChapterPlayed()
    {
        for (int i = 0; i < ApDefinition.GetStageNumInChapter(0, ApGameMode.kTrueChapter); i++)
            if (ApMain.Instance.GetPlayCount(ApDefinition.GetStageInChapter(0, i, ApGameMode.kTrueChapter)) > 0) return true;
        return false;
    }

    /// <summary>Of all missions of the mode.</summary>
    private static Row GetClearRate(string term, ApGameMode mode)
    {
        int done = 0;
        int all = 0;
        for (int chapter = 0; chapter < ApDefinition.GetChapterNum(mode); chapter++)
        {
            done += ApMain.Instance.GetMissionClearCountInChapter(chapter, mode);
            all += ApMain.Instance.GetMissionCountInChapter(chapter, mode);
        }
        // Missions are summed over the chapters first, so a long chapter weighs more than a short
        // one: 3 of 8 give 37.5. A mode without missions gives 0 instead of a division by zero.
        float rate = all == 0 ? 0 : (float)done / all * kPerfect;
        // The unrounded rate is compared, and equal counts divide to exactly 1, so a finished mode
        // hits 100 exactly. The invariant culture keeps the point in "37.5%" in every language.
        return new Row(term, rate.ToString("0.0", CultureInfo.InvariantCulture) + "%", rate == kPerfect);
    }

    private static ulong GetTotalScore(ApGameMode mode)
    {
        ulong score = 0;
        // Counts through the enum with the last stage included, so the stages of a mode must have
        // values without gaps.
        for (ApStage stage = ApDefinition.GetFirstStage(mode); stage <= ApDefinition.GetLastStage(mode); stage++)
            score += ApMain.Instance.GetHighScore(stage, ApDifficulty.kNum).m_score;
        return score;
    }

    public sealed record Row(string Term, string Value, bool IsPerfect);
}
