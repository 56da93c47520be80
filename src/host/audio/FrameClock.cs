namespace Quorvane.Host;

/// <summary>
/// Tells when the sounds of a frame are to begin. The mixer works in blocks longer than a frame, and its clock jumps from
/// one to the next: begun with the next block, steady fire would limp. This clock runs evenly between the jumps.
/// </summary>
internal sealed class FrameClock
{
    /// <summary>Further off than this the mixer has stood still, or another output took over.</summary>
    private const double kJumpSeconds = 0.1;

    private const double kCorrection = 0.01;

    /// <summary>Half a block is what the mixer may be ahead; the rest is for when it comes late.</summary>
    private const double kDelayBlocks = 0.75;

    private double m_seconds = double.NegativeInfinity;

    public double BlockSeconds { private get; set; }

    /// <summary>The frame's own moment and a fixed delay, by the mixer's clock.</summary>
    public double Start => m_seconds + kDelayBlocks * BlockSeconds;

    public void Advance(double elapsed, double mixerSeconds)
    {
        m_seconds += elapsed;
        double error = mixerSeconds - m_seconds;
        m_seconds = Math.Abs(error) > kJumpSeconds ? mixerSeconds : m_seconds + error * kCorrection;
    }
}
