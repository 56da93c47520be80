/*
 * Measures processor time rather than clock time for the frames, so that waiting costs nothing and
 * the work of several threads adds up. Call Begin once, EndFrame after each frame and End last, as
 * each needs the readings left by the earlier calls; TakeStart stands by itself.
 */
using System.Diagnostics;

namespace Quorvane.Playtest;

/// <summary>What the whole process costs, whatever else the machine does: the work of all its threads, and its memory.</summary>
public sealed class ProcessorTimes
{
    private const int kBytesPerMb = 1 << 20;

    private readonly PlaytestTimes m_frames = new();
    private TimeSpan m_before;
    private TimeSpan m_beforeFrame;

    public double StartMs { get; private set; }
    public double StartCpuMs { get; private set; }
    public double CpuMsPerFrame { get; private set; }
    public double CpuMsP50 => m_frames.Percentile(0.5);
    public double CpuMsP99 => m_frames.Percentile(0.99);
    public long MemoryMb { get; private set; }

    /// <summary>Call it when the first picture is shown.</summary>
    public void TakeStart()
    {
        using var process = Process.GetCurrentProcess();
        StartMs = Math.Round((DateTime.Now - process.StartTime).TotalMilliseconds);
        StartCpuMs = Math.Round(process.TotalProcessorTime.TotalMilliseconds);
        MemoryMb = process.WorkingSet64 / kBytesPerMb;
    }

    public void Begin()
    {
        // Both marks take the same reading: one stays for the mean of the run, the other moves on
        // with every frame.
        m_before = m_beforeFrame = Environment.CpuUsage.TotalTime;
        m_frames.Clear();
    }

    public void EndFrame()
    {
        // One reading closes this frame and opens the next, so no time between them is lost.
        TimeSpan now = Environment.CpuUsage.TotalTime;
        m_frames.Add((now - m_beforeFrame).TotalMilliseconds);
        m_beforeFrame = now;
    }

    /// <summary>
    /// Needs frames above zero. 1200 ms over 600 frames give 2.
    /// </summary>
    public void End(int frames) =>
        CpuMsPerFrame = Math.Round((Environment.CpuUsage.TotalTime - m_before).TotalMilliseconds / frames, 2);
}
