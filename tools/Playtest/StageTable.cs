/*
 * Gathers the reports of many plays by stage and prints them as a text table with one column a
 * difficulty. Add only stores; Write does all the reckoning, first from plays to the means of a
 * stage, then from stages to the means of their chapter, against which each stage is marked. Every
 * stage added needs at least one play at each of the difficulties given, because an average over
 * no plays throws.
 */
using Quorvane.App;

namespace Quorvane.Playtest;

/// <summary>
/// Many plays of many stages, one row a stage and one a chapter: how often each hits and how dense it is. Marked are stages
/// that fall out of their chapter: + with more than twice its mean, - with less than a quarter.
/// </summary>
public sealed class StageTable(int[] difficulties)
{
    private const double kFramesPerMinute = 3600;
    private const double kSecond = 60;
    /// <summary>
    /// Both limits are compared strictly: with a chapter mean of 2, a stage at 4 or at 0.5 stays
    /// unmarked, while 4.1 gets a plus and 0.4 a minus.
    /// </summary>
    private const double kMost = 2;
    private const double kLeast = 0.25;
    /// <summary>
    /// Width of a cell with its mark: 8 characters for the number and 1 for the mark. Titles and
    /// names are padded to the same width, so a change here moves all of them together.
    /// </summary>
    private const int kColumn = 9;

    /// <summary>
    /// Sorted by stage number, which also sets the order of the rows and of the chapters.
    /// </summary>
    private readonly SortedDictionary<int, List<(int Difficulty, PlaytestReport Report)>> m_plays = [];

    public void Add(int stage, int difficulty, PlaytestReport report)
    {
        if (!m_plays.TryGetValue(stage, out var plays)) m_plays.Add(stage, plays = []);
        plays.Add((difficulty, report));
    }

    public void Write(TextWriter output)
    {
        // The range drops the first letter of the enum name, the k prefix, so kNormal is printed
        // as Normal.
        string names = string.Concat(difficulties.Select(static difficulty => $"{((ApDifficulty)difficulty).ToString()[1..],kColumn - 1} "));
        output.WriteLine($"{"",-9} {"",7} | {Title("hits a minute")} | {Title("shots, median")} |");
        output.WriteLine($"{"stage",-9} {"seconds",7} | {names} | {names} | not cleared");
        // Groups come in the order in which their first stage appears, and the keys are sorted, so
        // the chapter with the lowest stage number is written first.
        foreach (var chapter in m_plays.Keys.GroupBy(static stage => GetChapter((ApStage)stage)))
        {
            // The means of the chapter must be known before its first row is written, since each
            // row is marked against them.
            Means[] means = [.. difficulties.Select(difficulty => Means.OfStages(chapter.Select(stage => GetMeans(stage, difficulty))))];
            foreach (int stage in chapter) WriteStage(output, stage, means);
            WriteChapter(output, chapter.Key, means);
        }
    }

    /// <summary>How a stage compares with the mean of its chapter.</summary>
    public static char Mark(double value, double mean) => value > kMost * mean ? '+' : value < kLeast * mean ? '-' : ' ';

    private void WriteStage(TextWriter output, int stage, Means[] chapter)
    {
        Means[] means = [.. difficulties.Select(difficulty => GetMeans(stage, difficulty))];
        string hits = string.Concat(means.Zip(chapter, static (own, all) => Cell(own.Hits, "F1", Mark(own.Hits, all.Hits))));
        string shots = string.Concat(means.Zip(chapter, static (own, all) => Cell(own.Shots, "F0", Mark(own.Shots, all.Shots))));
        // Seconds and lost plays are taken over the plays of all difficulties together, unlike the
        // cells, which have one difficulty each.
        var plays = m_plays[stage];
        int lost = plays.Count(static play => play.Report.End != PlaytestReport.kClear);
        string name = $"{stage} {ApDefinition.GetStageName((ApStage)stage)}";
        double seconds = plays.Average(static play => play.Report.Frames) / kSecond;
        output.WriteLine($"{name,-9} {seconds,7:F0} | {hits} | {shots} | {(lost == 0 ? "" : $"{lost} of {plays.Count}")}");
    }

    private static void WriteChapter(TextWriter output, string chapter, Means[] means)
    {
        string hits = string.Concat(means.Select(static mean => Cell(mean.Hits, "F2")));
        string shots = string.Concat(means.Select(static mean => Cell(mean.Shots, "F0")));
        string young = string.Join(", ", means.Select(static mean => $"{mean.YoungShare:P0}"));
        // The name takes 17 characters, as much as the 9 of the stage, the space and the 7 of the
        // seconds above it, so that the bars line up.
        output.WriteLine($"{chapter,-17} | {hits} | {shots} | hits by shots younger than {ShipHit.kYoung} frames: {young}");
        output.WriteLine();
    }

    private Means GetMeans(int stage, int difficulty) =>
        Means.OfPlays([.. m_plays[stage].Where(play => play.Difficulty == difficulty).Select(static play => play.Report)]);

    private static string GetChapter(ApStage stage)
    {
        ApGameMode mode = ApDefinition.GetGameModeFromStage(stage);
        string name = ApDefinition.GetGameModeStringInEnglish(mode).ToLowerInvariant();
        return ApDefinition.IsChapterModeSeries(mode) ? $"{name} {ApDefinition.GetChapterFromStage(stage) + 1}" : name;
    }

    private string Title(string title) => title.PadRight(difficulties.Length * kColumn);

    private static string Cell(double value, string format, char mark = ' ') => value.ToString(format).PadLeft(kColumn - 1) + mark;

    /// <summary>
    /// The two counts are kept beside the rates so that the share of young hits can be formed anew
    /// from sums. A stage with 1 young hit of 2 and one with 1 of 8 give 2 of 10, not the mean of
    /// their shares.
    /// </summary>
    private readonly record struct Means(double Hits, double Shots, int AllHits, int YoungHits)
    {
        public double YoungShare => AllHits == 0 ? 0 : (double)YoungHits / AllHits;

        /// <summary>A play that ends early counts for as long as it went on.</summary>
        public static Means OfPlays(PlaytestReport[] plays)
        {
            int hits = plays.Sum(static play => play.Hits.Count);
            // Frames are summed before dividing, so long plays weigh more: 2 hits in 1800 frames
            // and 4 in 5400 give 6 hits in 2 minutes, hence 3 a minute, not the mean of 4 and
            // 2.67.
            double minutes = plays.Sum(static play => play.Frames) / kFramesPerMinute;
            return new Means(
                minutes > 0 ? hits / minutes : 0, plays.Average(static play => play.ShotsMedian), hits,
                plays.Sum(static play => play.Hits.Count(static hit => hit.IsYoungShot())));
        }

        /// <summary>Each stage counts the same, however long it is.</summary>
        public static Means OfStages(IEnumerable<Means> stages)
        {
            // The sequence is lazy and is gone through four times below; the array keeps each
            // stage from being reckoned again each time.
            Means[] all = [.. stages];
            return new Means(
                all.Average(static stage => stage.Hits), all.Average(static stage => stage.Shots),
                all.Sum(static stage => stage.AllHits), all.Sum(static stage => stage.YoungHits));
        }
    }
}
