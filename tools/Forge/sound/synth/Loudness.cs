namespace Quorvane.Forge;

/// <summary>How loud the ear finds a sound, in decibels: highs count more, the deepest bass hardly at all (ITU-R BS.1770).</summary>
internal static class Loudness
{
    private const double kOffset = -0.691, kBlockSeconds = 0.1;

    /// <summary>The loudest tenth of a second; what is shorter counts less, as the ear has it.</summary>
    public static double Most(Clip clip) => Decibels(Blocks(clip).Max());

    /// <summary>The mean over the blocks that are not much softer than the loudest: pauses don't count.</summary>
    public static double Playing(Clip clip, double gate = -14)
    {
        double[] blocks = Blocks(clip);
        double least = blocks.Max() * Math.Pow(10, gate / 10);
        return Decibels(blocks.Where(power => power >= least).Average());
    }

    private static double Decibels(double power) => kOffset + 10 * Math.Log10(Math.Max(power, 1e-12));

    private static double[] Blocks(Clip clip)
    {
        int size = Clip.Samples(kBlockSeconds);
        var powers = new double[clip.Length / size + 1];
        foreach (float[] side in clip.Sides)
        {
            var shelf = new Biquad(1.5308412300498355, -2.6509799951536985, 1.1690790799210682, -1.6636551132560204, 0.7125954280732254);
            var highPass = new Biquad(1, -2, 1, -1.9891696736297957, 0.9891990357870394);
            for (int i = 0; i < side.Length; i++)
            {
                double heard = highPass.Next(shelf.Next(side[i]));
                powers[i / size] += heard * heard / size;
            }
        }
        return powers;
    }

    private struct Biquad(double b0, double b1, double b2, double a1, double a2)
    {
        private double m_first, m_second;

        public double Next(double x)
        {
            double y = b0 * x + m_first;
            m_first = b1 * x - a1 * y + m_second;
            m_second = b2 * x - a2 * y;
            return y;
        }
    }
}
