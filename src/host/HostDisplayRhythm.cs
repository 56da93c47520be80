namespace Quorvane.Host;

/// <summary>
/// Whether a display can give the beat to the steps: each is then shown for the same number of pictures, which no
/// clock achieves. Watches whether the display really does, since some drivers don't wait and some report nonsense.
/// </summary>
public sealed class HostDisplayRhythm(double step)
{
    private const double kTolerance = 0.01;
    private const double kTrustedDeviation = 0.05;
    private const int kWatchedSteps = 61;

    private readonly double[] m_intervals = new double[kWatchedSteps];
    private int m_count;
    private double m_last = double.NaN;

    /// <summary>Pictures of the display for each step; 0 when they don't fit.</summary>
    public static int PicturesPerStep(int refreshRate, int stepsPerSecond)
    {
        // Some systems cut the 59.94 and 119.88 of television to the whole number below.
        int pictures = (refreshRate + 1) / stepsPerSecond;
        int ideal = pictures * stepsPerSecond;
        return pictures > 0 && (refreshRate + 1 == ideal || refreshRate - ideal <= ideal * kTolerance) ? pictures : 0;
    }

    public void Restart()
    {
        m_count = 0;
        m_last = double.NaN;
    }

    /// <summary>Notes a step; false when the display has proved not to keep the beat.</summary>
    public bool Keeps(double now)
    {
        if (!double.IsNaN(m_last)) m_intervals[m_count++] = now - m_last;
        m_last = now;
        if (m_count < kWatchedSteps) return true;

        m_count = 0;
        Array.Sort(m_intervals); // the middle one: single hitches say nothing about the display
        return Math.Abs(m_intervals[kWatchedSteps / 2] - step) <= step * kTrustedDeviation;
    }
}
