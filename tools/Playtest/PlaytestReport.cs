using System.Text.Json;
using System.Text.Json.Serialization;

namespace Quorvane.Playtest;

/// <summary>The result of a run. Later versions add keys; these stay.</summary>
public sealed record PlaytestReport
{
    private static readonly JsonSerializerOptions s_format = new() { PropertyNamingPolicy = JsonNamingPolicy.SnakeCaseLower };

    public int Frames { get; init; }

    /// <summary>"frames" when the asked ones were run, "error", "quit", or how the subject ended.</summary>
    public required string End { get; init; }

    public long Score { get; init; }
    public int Deaths { get; init; }
    public int Bombs { get; init; }

    /// <summary>Those that went off by themselves and saved the ship.</summary>
    public int AutoBombs { get; init; }

    /// <summary>Each one that cost a life, a bomb or the shield.</summary>
    public IReadOnlyList<ShipHit> Hits { get; init; } = [];

    public int EnemiesMax { get; init; }
    public int ShotsMax { get; init; }

    /// <summary>Of the frames that had enemy shots at all, and the longest time without any.</summary>
    public int ShotsMedian { get; init; }
    public int LongestQuietFrames { get; init; }
    public int QuietUntil { get; init; }

    public int Kills { get; init; }

    // What missions ask for
    public int Cancelled { get; init; }
    public int Items { get; init; }
    public int Multiplier { get; init; }

    public double UpdateMsP50 { get; init; }
    public double UpdateMsP99 { get; init; }
    public double FrameMsP50 { get; init; }
    public double FrameMsP99 { get; init; }
    public long AllocBytesPerFrame { get; init; }
    public int Collections { get; init; }
    public string? StateHash { get; init; }

    /// <summary>The enemies of the last frame.</summary>
    [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingNull)]
    public string? Remaining { get; init; }

    /// <summary>Those of a boss, in the order in which they were fought.</summary>
    [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingNull)]
    public IReadOnlyList<BossGrade>? Grades { get; init; }

    /// <summary>From the start of the process to its first picture: as a clock counts, and as all threads worked.</summary>
    public double StartMs { get; init; }
    public double StartCpuMs { get; init; }
    public double CpuMsPerFrame { get; init; }
    public double CpuMsP50 { get; init; }
    public double CpuMsP99 { get; init; }
    public long MemoryMb { get; init; }

    internal const string kFrames = "frames";
    public const string kClear = "kClear";
    internal const string kError = "error";
    internal const string kQuit = "quit";

    [JsonIgnore]
    public bool HasFailed => End is kError or kQuit;

    /// <summary>What the subject tells about itself. Times and memory are for whoever measures them.</summary>
    internal static PlaytestReport Of(PlaytestSubject subject, ShotDensity shots, int frames, string end) => new()
    {
        Frames = frames,
        End = end,
        Score = subject.Score,
        Deaths = subject.Deaths,
        Bombs = subject.Bombs,
        AutoBombs = subject.AutoBombs,
        Hits = subject.Hits,
        ShotsMax = shots.Most,
        ShotsMedian = shots.Median,
        LongestQuietFrames = shots.LongestQuiet,
        QuietUntil = shots.QuietUntil,
        Kills = subject.Kills,
        Cancelled = subject.Cancelled,
        Items = subject.Items,
        Multiplier = subject.Multiplier,
        StateHash = subject.StateHash,
        Remaining = subject.Remaining,
        Grades = subject.Grades,
    };

    /// <summary>None when the line is no report.</summary>
    public static PlaytestReport? FromJson(string line)
    {
        try
        {
            return JsonSerializer.Deserialize<PlaytestReport>(line, s_format);
        }
        catch (JsonException)
        {
            return null;
        }
    }

    public string ToJson() => JsonSerializer.Serialize(this, s_format);
}
