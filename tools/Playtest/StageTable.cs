namespace Quorvane.Playtest;

/// <summary>Many plays of many stages, one row a stage: how long it is, how dense, and how often it hits.</summary>
internal sealed class StageTable(int[] difficulties)
{
    private const int kSecond = 60;

    private readonly SortedDictionary<int, List<(int Difficulty, PlaytestReport Report)>> m_plays = [];

    public void Add(int stage, int difficulty, PlaytestReport report)
    {
        if (!m_plays.TryGetValue(stage, out var plays)) m_plays.Add(stage, plays = []);
        plays.Add((difficulty, report));
    }

    /// <summary>A hit counts whether a life or the automatic bomb paid for it.</summary>
    public void Write()
    {
        Console.WriteLine();
        Console.WriteLine($"means of each stage at difficulty {string.Join(", ", difficulties)}");
        Console.WriteLine($"stage seconds | {Title("shots, median")} | {Title("shots, most")} | {Title("hits")} | not cleared");
        foreach ((int stage, var plays) in m_plays)
        {
            string shots = Row(plays, "F0", report => report.ShotsMedian);
            string most = Row(plays, "F0", report => report.ShotsMax);
            string hits = Row(plays, "F1", report => report.Deaths + report.AutoBombs);
            double seconds = plays.Average(play => play.Report.Frames) / kSecond;
            int lost = plays.Count(play => play.Report.End != "kClear");
            Console.WriteLine($"{stage,5} {seconds,7:F0} | {shots} | {most} | {hits} | {lost} of {plays.Count}");
        }
    }

    private string Title(string title) => title.PadRight(difficulties.Length * 6);

    private string Row(List<(int Difficulty, PlaytestReport Report)> plays, string format, Func<PlaytestReport, double> value) =>
        string.Concat(difficulties.Select(difficulty =>
            plays.Where(play => play.Difficulty == difficulty).Average(play => value(play.Report)).ToString(format).PadLeft(6)));
}
