namespace Quorvane.Forge;

/// <summary>
/// One cycle of a wave, kept once for every half octave with only the overtones that fit below the
/// highest frequency of the file, so that high notes don't fold back into false low ones.
/// </summary>
internal sealed class WaveTable
{
    private const int kSize = 4096;
    private const int kMostOvertones = 720;
    private const double kHighest = 20000;

    public static readonly WaveTable Sine = new(n => n == 1 ? 1 : 0);
    public static readonly WaveTable Saw = new(n => 0.6 / n);
    public static readonly WaveTable Square = new(n => n % 2 == 1 ? 0.9 / n : 0);
    public static readonly WaveTable Triangle = new(n => n % 2 == 1 ? (n % 4 == 1 ? 0.8 : -0.8) / (n * n) : 0);
    public static readonly WaveTable Pulse = new(n => 0.9 * Math.Sin(Math.PI * n * 0.22) / n);
    public static readonly WaveTable Organ = new(n => n switch { 1 => 0.6, 2 => 0.35, 3 => 0.2, 4 => 0.15, 6 => 0.08, 8 => 0.06, _ => 0 });
    public static readonly WaveTable Reed = new(n => 0.75 * Math.Exp(-0.16 * n) * (n % 2 == 1 ? 1 : 0.45));

    private readonly float[][] m_cycles;
    private readonly int[] m_overtones;

    private WaveTable(Func<int, double> strength)
    {
        var count = 2 * (int)Math.Ceiling(Math.Log2(kMostOvertones)) + 1;
        m_cycles = new float[count][];
        m_overtones = new int[count];
        for (int i = 0; i < count; i++)
        {
            m_overtones[i] = Math.Max(1, (int)(kMostOvertones / Math.Pow(2, i / 2.0)));
            m_cycles[i] = Build(strength, m_overtones[i]);
        }
    }

    /// <summary>The cycle to read for this pitch; one value more than its length, for reading between two.</summary>
    public float[] For(double hertz)
    {
        var i = 0;
        while (i < m_cycles.Length - 1 && m_overtones[i] * hertz > kHighest) i++;
        return m_cycles[i];
    }

    public static double Read(float[] cycle, double phase)
    {
        var place = phase * kSize;
        var i = (int)place;
        return cycle[i] + (cycle[i + 1] - cycle[i]) * (place - i);
    }

    private static float[] Build(Func<int, double> strength, int overtones)
    {
        var sines = new double[kSize];
        for (int i = 0; i < kSize; i++) sines[i] = Math.Sin(2 * Math.PI * i / kSize);
        var cycle = new float[kSize + 1];
        for (int n = 1; n <= overtones; n++)
        {
            var amount = strength(n);
            if (amount == 0) continue;
            for (int i = 0; i < kSize; i++) cycle[i] += (float)(amount * sines[i * n % kSize]);
        }
        cycle[kSize] = cycle[0];
        return cycle;
    }
}
