namespace Quorvane.Host;

/// <summary>
/// Says when the next step is due. The dates lie on a fixed grid, so lateness of one step does not move the others;
/// only who falls far behind starts a new grid instead of racing after the lost time.
/// </summary>
public sealed class HostStepClock(double step)
{
    private const int kMostStepsLate = 4;

    private double m_next = double.NaN;

    /// <summary>Starts the grid anew with a step at this moment.</summary>
    public void Restart(double now) => m_next = now + step;

    /// <summary>The date of the next step, which may have passed already.</summary>
    public double TakeNext(double now)
    {
        if (double.IsNaN(m_next) || now - m_next > kMostStepsLate * step) m_next = now;
        double due = m_next;
        m_next += step;
        return due;
    }
}
