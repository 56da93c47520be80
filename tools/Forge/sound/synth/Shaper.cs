namespace Quorvane.Forge;

/// <summary>
/// Soft saturation. It returns the mean of the bent curve between two samples instead of the curve at
/// one sample, which keeps most of the new overtones from folding back.
/// </summary>
internal struct Shaper
{
    private double m_last, m_lastArea;

    public double Next(double x)
    {
        var area = Area(x);
        var step = x - m_last;
        var y = Math.Abs(step) < 1e-5 ? Math.Tanh((x + m_last) / 2) : (area - m_lastArea) / step;
        (m_last, m_lastArea) = (x, area);
        return y;
    }

    private static double Area(double x)
    {
        var size = Math.Abs(x);
        return size + Math.Log(1 + Math.Exp(-2 * size)) - 0.693147180559945;
    }
}
