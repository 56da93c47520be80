namespace Quorvane.Forge;

/// <summary>A resonant filter that stays calm however fast its place moves.</summary>
internal struct Filter
{
    private double m_g, m_k, m_a1, m_band, m_low;

    /// <param name="hertz">Where it acts.</param>
    /// <param name="resonance">0.7 is flat, 10 rings clearly.</param>
    public void Set(double hertz, double resonance)
    {
        m_g = Math.Tan(Math.PI * Math.Clamp(hertz, 10, 20000) / Clip.kRate);
        m_k = 1 / resonance;
        m_a1 = 1 / (1 + m_g * (m_g + m_k));
    }

    public double Next(double x, FilterKind kind)
    {
        var high = (x - (m_g + m_k) * m_band - m_low) * m_a1;
        var band = m_g * high + m_band;
        var low = m_g * band + m_low;
        m_band = m_g * high + band;
        m_low = m_g * band + low;
        return kind switch
        {
            FilterKind.LowPass => low,
            FilterKind.BandPass => band * m_k,
            _ => high,
        };
    }
}
