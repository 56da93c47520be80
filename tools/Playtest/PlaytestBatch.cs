/*
 * Makes a play of each combination of stage, difficulty and seed and hands the plays to child
 * processes of this same tool. A child reads one line of options from its standard input and
 * answers with one line of JSON. The plays run in parallel, but their reports come back in order
 * to the thread that called Run, which alone writes rows and fills the table. Children between two
 * plays wait in a bag and are dismissed at the end.
 */
using System.Collections.Concurrent;
using System.Diagnostics;

namespace Quorvane.Playtest;

/// <summary>Lets a bot play stages at several difficulties and with several seeds. A few processes share the plays.</summary>
public sealed class PlaytestBatch(PlaytestOptions options)
{
    public const string kName = "batch";

    private const int kMostWorkers = 4;
    private const int kPlaysPerWorker = 8; // for fewer it is not worth to start another
    private const int kSecond = 60;
    private const string kFormat = "{0,5} {1,10} {2,5}  {3,-9} {4,6} {5,5} {6,5} {7,7} {8,6} {9,6} {10,5} {11,5} {12,5} {13,10} {14,9} {15,5} {16,5}  {17}";

    /// <summary>
    /// The usual bot steps in when the input names no skill that BotSkill finds.
    /// </summary>
    private string Player => BotSkill.Find(options.Input) == null ? "bot" : options.Input;

    private readonly record struct Play(int Stage, int Difficulty, int Seed);

    private readonly StageTable m_table = new(options.Difficulties);
    /// <summary>
    /// A worker taken from here belongs to one thread until it is put back, so its pipes carry one
    /// question and one answer at a time.
    /// </summary>
    private readonly ConcurrentBag<Process> m_idleWorkers = [];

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
        if (options.HasPlayRows) Console.WriteLine(kFormat, "stage", "difficulty", "seed", "end", "deaths", "saved", "bombs", "seconds", "median", "most", "quiet", "until", "kills", "score", "cancelled", "items", "multi", "last hash");
        bool isAllClear = true;
        // Whole eights decide: 12 plays get one worker, 24 get three, and 40 would get five but
        // are held at four.
        int atOnce = Math.Clamp(plays.Length / kPlaysPerWorker, 1, kMostWorkers);
        // Without buffering, a row appears as soon as its play and those before it are done,
        // instead of in blocks.
        foreach ((Play play, PlaytestReport report) in plays.AsParallel().AsOrdered().WithDegreeOfParallelism(atOnce)
            .WithMergeOptions(ParallelMergeOptions.NotBuffered).Select(play => (play, Run(play))))
        {
            isAllClear &= report.End == PlaytestReport.kClear;
            if (options.HasPlayRows) WriteRow(play, report);
            else if (report.End is PlaytestReport.kError or PlaytestReport.kFrames)
                Console.WriteLine($"stage {play.Stage}, difficulty {play.Difficulty}, seed {play.Seed} never ended: {report.End} {report.Remaining}");
            m_table.Add(play.Stage, play.Difficulty, report);
        }
        foreach (Process worker in m_idleWorkers) Dismiss(worker);
        if (options.HasPlayRows) Console.WriteLine();
        m_table.Write(Console.Out);
        return isAllClear ? 0 : 1;
    }

    private static void WriteRow(Play play, PlaytestReport report)
    {
        // Frames are divided as whole numbers, so 119 frames show as 1 second. Of the hash only
        // the word after the last space is shown.
        Console.WriteLine(
            kFormat, play.Stage, play.Difficulty, play.Seed, report.End, report.Deaths, report.AutoBombs, report.Bombs,
            report.Frames / kSecond, report.ShotsMedian, report.ShotsMax, report.LongestQuietFrames / kSecond, report.QuietUntil / kSecond,
            report.Kills, report.Score, report.Cancelled, report.Items, report.Multiplier, report.StateHash?.Split(' ')[^1]);
        if (report.Remaining is { } remaining) Console.WriteLine($"      still there: {remaining}");
    }

    /// <summary>
    /// Blocks its thread until the worker answers. A closed output and a line that is no report are
    /// treated alike: the play counts as an error and isn't tried again.
    /// </summary>
    private PlaytestReport Run(Play play)
    {
        string line = $"stage {play.Stage} --input {Player} --difficulty {play.Difficulty} --seed {play.Seed}";
        if (options.Ships.Length > 0) line += $" --ships {string.Join(',', options.Ships)}";
        if (!m_idleWorkers.TryTake(out Process? worker)) worker = StartWorker();
        worker.StandardInput.WriteLine(line);
        if (worker.StandardOutput.ReadLine() is { } answer && PlaytestReport.FromJson(answer) is { } report)
        {
            m_idleWorkers.Add(worker);
            return report;
        }
        Dismiss(worker); // it has broken down, and the next play gets another
        return new PlaytestReport { End = PlaytestReport.kError };
    }

    /// <summary>
    /// Standard error isn't redirected, so what a worker writes there doesn't mix with its answers.
    /// </summary>
    private static Process StartWorker()
    {
        string tool = Path.Combine(AppContext.BaseDirectory, "Playtest.dll");
        return Process.Start(new ProcessStartInfo("dotnet", $"\"{tool}\" {PlaytestWorker.kName}")
        {
            RedirectStandardInput = true, RedirectStandardOutput = true,
        })!;
    }

    /// <summary>
    /// The input must be closed before the wait: its end tells the worker that no more plays come,
    /// and without it both sides would wait for each other.
    /// </summary>
    private static void Dismiss(Process worker)
    {
        worker.StandardInput.Close();
        worker.WaitForExit();
        worker.Dispose();
    }
}
