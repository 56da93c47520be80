using System.Diagnostics;

namespace Quorvane.Playtest;

/// <summary>Collects how long something took, frame after frame.</summary>
public sealed class PlaytestTimes
{
    private readonly List<double> m_milliseconds = new(1 << 16);
    private long m_start;

    public void Begin() => m_start = Stopwatch.GetTimestamp();

    public void Add(double milliseconds) => m_milliseconds.Add(milliseconds);

    public void End() => Add(Stopwatch.GetElapsedTime(m_start).TotalMilliseconds);

    /// <summary>Forgets what was measured while the run only got ready.</summary>
    public void Clear() => m_milliseconds.Clear();

    /// <summary>The time that this share of the frames did not exceed.</summary>
    public double Percentile(double share)
    {
        if (m_milliseconds.Count == 0) return 0;
        double[] sorted = [.. m_milliseconds.Order()];
        return Math.Round(sorted[(int)((sorted.Length - 1) * share)], 3);
    }
}
