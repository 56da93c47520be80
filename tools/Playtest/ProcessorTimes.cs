using System.Diagnostics;

namespace Quorvane.Playtest;

/// <summary>What the whole process costs, whatever else the machine does: the work of all its threads, and its memory.</summary>
public sealed class ProcessorTimes
{
    private const int kBytesPerMb = 1 << 20;

    private TimeSpan m_before;

    public double StartMs { get; private set; }
    public double StartCpuMs { get; private set; }
    public double CpuMsPerFrame { get; private set; }
    public long MemoryMb { get; private set; }

    /// <summary>Call it when the first picture is shown.</summary>
    public void TakeStart()
    {
        using var process = Process.GetCurrentProcess();
        StartMs = Math.Round((DateTime.Now - process.StartTime).TotalMilliseconds);
        StartCpuMs = Math.Round(process.TotalProcessorTime.TotalMilliseconds);
        MemoryMb = process.WorkingSet64 / kBytesPerMb;
    }

    public void Begin() => m_before = Environment.CpuUsage.TotalTime;

    public void End(int frames) =>
        CpuMsPerFrame = Math.Round((Environment.CpuUsage.TotalTime - m_before).TotalMilliseconds / frames, 2);
}
