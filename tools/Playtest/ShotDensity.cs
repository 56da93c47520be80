namespace Quorvane.Playtest;

/// <summary>How many enemy shots were on the screen, frame by frame.</summary>
public sealed class ShotDensity
{
    private readonly List<int> m_seen = new(1 << 16); // without the frames that had none
    private int m_frame;
    private int m_quiet;

    public int Most { get; private set; }

    /// <summary>The longest time without any shot, in frames.</summary>
    public int LongestQuiet { get; private set; }

    /// <summary>The frame in which that time ended.</summary>
    public int QuietUntil { get; private set; }

    /// <summary>Of the frames that had shots.</summary>
    public int Median => m_seen.Count == 0 ? 0 : m_seen.Order().ElementAt(m_seen.Count / 2);

    public void Add(int shots)
    {
        m_frame++;
        Most = Math.Max(Most, shots);
        m_quiet = shots == 0 ? m_quiet + 1 : 0;
        if (m_quiet > LongestQuiet) (LongestQuiet, QuietUntil) = (m_quiet, m_frame);
        if (shots > 0) m_seen.Add(shots);
    }
}
