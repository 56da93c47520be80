/*
 * Finds for each sample the gain that keeps its louder side under the ceiling, then spreads each
 * drop over the 4 ms (176 samples) before it. Apply changes the given clip in place, with one gain
 * for both sides so that the stereo picture doesn't shift.
 */
namespace Quorvane.Forge;

/// <summary>Turns the level down shortly before it would pass the ceiling, and lets it come back slowly.</summary>
internal static class Limiter
{
    private const double kAhead = 0.004, kRelease = 0.09;

    public static Clip Apply(Clip clip, double ceiling)
    {
        int ahead = Clip.Samples(kAhead);
        var needed = new float[clip.Length];
        for (int i = 0; i < needed.Length; i++)
            needed[i] = (float)Math.Min(1, ceiling / Math.Max(1e-9, Math.Max(Math.Abs(clip.Left[i]), Math.Abs(clip.Right[i]))));

        // The lowest of the coming samples, then their mean: a smooth way down that arrives in time.
        float[] lowest = LowestAhead(needed, ahead);
        double back = 1 - Math.Exp(-1 / (kRelease * Clip.kRate)), held = 1, sum = ahead;
        var recent = new double[ahead];
        Array.Fill(recent, 1);
        for (int i = 0; i < clip.Length; i++)
        {
            // Falls at once but climbs slowly: after 0.09 s about 37% of the gap to 1 is left.
            held = Math.Min(lowest[i], held + (1 - held) * back);
            int place = i % ahead;
            sum += held - recent[place];
            recent[place] = held;
            // The mean is already low enough at a peak; the second bound catches rounding.
            float gain = (float)Math.Min(sum / ahead, needed[i]);
            clip.Left[i] *= gain;
            clip.Right[i] *= gain;
        }
        return clip;
    }

    private static float[] LowestAhead(float[] values, int ahead)
    {
        var lowest = new float[values.Length];
        var queue = new int[values.Length];
        int first = 0, end = 0;
        for (int i = 0; i < values.Length + ahead; i++)
        {
            if (i < values.Length)
            {
                while (end > first && values[queue[end - 1]] >= values[i]) end--;
                // Values rise along the queue, so its first place is the window's lowest: 1, 0.5,
                // 0.8 with ahead 1 gives 0.5, 0.5, 0.8.
                queue[end++] = i;
            }
            if (i < ahead) continue;
            while (queue[first] < i - ahead) first++;
            lowest[i - ahead] = values[queue[first]];
        }
        return lowest;
    }
}
