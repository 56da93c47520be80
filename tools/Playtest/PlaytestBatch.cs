using System.Diagnostics;

namespace Quorvane.Playtest;

/// <summary>Lets a bot play stages at several difficulties and with several seeds, each in a process of its own.</summary>
public sealed class PlaytestBatch(PlaytestOptions options)
{
    public const string kName = "batch";

    private const int kAtOnce = 4;
    private const int kSecond = 60;
    private const string kFormat = "{0,5} {1,10} {2,5}  {3,-9} {4,6} {5,5} {6,5} {7,7} {8,6} {9,6} {10,5} {11,5} {12,5} {13,10}  {14}";

    private string Player => BotSkill.Find(options.Input) == null ? "bot" : options.Input;

    private readonly record struct Play(int Stage, int Difficulty, int Seed);

    private readonly StageTable m_table = new(options.Difficulties);

    /// <summary>0 when every play was cleared.</summary>
    public int Run()
    {
        Play[] plays =
        [
            .. from stage in PlaytestOptions.NumbersAndRanges(kName, options.Argument)
               from difficulty in options.Difficulties
               from seed in options.Seeds
               select new Play(stage, difficulty, seed),
        ];
        Console.WriteLine(kFormat, "stage", "difficulty", "seed", "end", "deaths", "saved", "bombs", "seconds", "median", "most", "quiet", "until", "kills", "score", "last hash");
        bool isAllClear = true;
        foreach ((Play play, PlaytestReport report) in plays.AsParallel().AsOrdered().WithDegreeOfParallelism(kAtOnce)
            .WithMergeOptions(ParallelMergeOptions.NotBuffered).Select(play => (play, RunInProcess(play))))
        {
            isAllClear &= report.End == "kClear";
            Console.WriteLine(
                kFormat, play.Stage, play.Difficulty, play.Seed, report.End, report.Deaths, report.AutoBombs, report.Bombs,
                report.Frames / kSecond, report.ShotsMedian, report.ShotsMax, report.LongestQuietFrames / kSecond, report.QuietUntil / kSecond,
                report.Kills, report.Score, report.StateHash?.Split(' ')[^1]);
            if (report.Remaining is { } remaining) Console.WriteLine($"      still there: {remaining}");
            m_table.Add(play.Stage, play.Difficulty, report);
        }
        m_table.Write();
        return isAllClear ? 0 : 1;
    }

    private PlaytestReport RunInProcess(Play play)
    {
        string arguments = $"stage {play.Stage} --input {Player} --speed blind --difficulty {play.Difficulty} --seed {play.Seed}";
        if (options.Ships.Length > 0) arguments += $" --ships {string.Join(',', options.Ships)}";
        string tool = Path.Combine(AppContext.BaseDirectory, "Playtest.dll");
        using Process process = Process.Start(new ProcessStartInfo("dotnet", $"\"{tool}\" {arguments}")
        {
            RedirectStandardOutput = true,
        })!;
        string output = process.StandardOutput.ReadToEnd();
        process.WaitForExit();
        return PlaytestReport.FromJson(output.TrimEnd().Split('\n')[^1]) ?? new PlaytestReport { End = PlaytestReport.kError };
    }
}
