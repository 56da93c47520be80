namespace Quorvane.Forge;

/// <summary>
/// The echo of a room without an end: eight delays that feed one another, each losing its highs on every pass.
/// </summary>
internal sealed class Room
{
    private const int kLineNum = 8, kSpreaderNum = 4;
    private const double kSpread = 0.6;

    private static readonly int[] s_lengths = [1433, 1601, 1867, 2053, 2251, 2399, 2617, 2797];
    private static readonly int[] s_spreaders = [113, 179, 293, 449];

    private readonly float[][] m_lines = [.. s_lengths.Select(length => new float[length])];
    private readonly float[][] m_spreaders = [.. s_spreaders.Concat(s_spreaders.Select(length => length + 23)).Select(length => new float[length])];
    private readonly int[] m_places = new int[kLineNum], m_spreaderPlaces = new int[2 * kSpreaderNum];
    private readonly double[] m_gains = new double[kLineNum], m_lows = new double[kLineNum], m_out = new double[kLineNum];
    private readonly double m_dullness;

    /// <param name="seconds">Until the echo has fallen by 60 dB.</param>
    /// <param name="dullness">How fast the highs die: 0 never, towards 1 at once.</param>
    public Room(double seconds, double dullness)
    {
        m_dullness = dullness;
        for (int i = 0; i < kLineNum; i++) m_gains[i] = Math.Pow(10, -3 * s_lengths[i] / (seconds * Clip.kRate));
    }

    /// <summary>What the room answers to the clip, of the same length.</summary>
    public Clip Answer(Clip dry)
    {
        var wet = new Clip(dry.Length);
        for (int i = 0; i < dry.Length; i++)
        {
            double left = Spread(dry.Left[i], 0), right = Spread(dry.Right[i], kSpreaderNum), sum = 0;
            for (int l = 0; l < kLineNum; l++)
            {
                double heard = m_lines[l][m_places[l]] * m_gains[l];
                m_lows[l] = heard + (m_lows[l] - heard) * m_dullness;
                m_out[l] = m_lows[l];
                sum += m_out[l];
            }

            for (int l = 0; l < kLineNum; l++)
            {
                m_lines[l][m_places[l]] = (float)((l % 2 == 0 ? left : right) + m_out[l] - sum * 2 / kLineNum);
                if (++m_places[l] == s_lengths[l]) m_places[l] = 0;
            }
            wet.Left[i] = (float)((m_out[0] - m_out[2] + m_out[4] - m_out[6]) / 2);
            wet.Right[i] = (float)((m_out[1] - m_out[3] + m_out[5] - m_out[7]) / 2);
        }
        return wet;
    }

    /// <summary>Smears a click into a cloud, so that the first echoes can't be counted.</summary>
    private double Spread(double x, int first)
    {
        for (int s = first; s < first + kSpreaderNum; s++)
        {
            float[] line = m_spreaders[s];
            double old = line[m_spreaderPlaces[s]], fresh = x - old * kSpread;
            line[m_spreaderPlaces[s]] = (float)fresh;
            if (++m_spreaderPlaces[s] == line.Length) m_spreaderPlaces[s] = 0;
            x = old + fresh * kSpread;
        }
        return x;
    }
}
