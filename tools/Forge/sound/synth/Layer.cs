/*
 * Factory methods choose a source, and the chained setters then change that same layer and return
 * it; nothing is rendered until Mix or MixTake. MixTake makes one clip and has each layer add
 * itself through AddTo, which reads the curves block by block, in seconds from the layer's own
 * start. Each sample passes source, drive, filters, level and pan in that order, whatever the
 * order of the setters. Strike, Shape, Swell and Key replace both level and length, so the last
 * one counts and Level has to come after it.
 */
namespace Quorvane.Forge;

/// <summary>
/// One layer of a sound: a source, its level over time, and the filters behind it. Sounds and
/// instruments are a handful of layers laid over one another.
/// </summary>
internal sealed class Layer
{
    /// <summary>
    /// Pitch, filters, index and ratio hold still for a block of this size, about 0.36 ms; only the
    /// level moves in a line across it.
    /// </summary>
    private const int kControlStep = 16; // samples between two looks at the curves

    /// <summary>
    /// Each take moves the seed on by this much, so different seeds less than 1009 apart never meet
    /// in another take: seed 1 becomes 1010 in take 1.
    /// </summary>
    private const int kTakeSeeds = 1009;
    /// <summary>
    /// Share of the pitch added per take: take 1 turns 440 Hz into 443.52, and a negative take
    /// lowers it.
    /// </summary>
    private const double kTakePitch = 0.008;

    private enum Source { Wave, Noise, Fm }

    private readonly record struct Voice(double Ratio, double Left, double Right);
    private readonly record struct Stage(FilterKind Kind, Curve Hertz, double Resonance);

    private readonly Source m_source;
    private readonly WaveTable m_table;
    private readonly Curve m_pitch;
    private readonly List<Stage> m_stages = [];
    private Voice[] m_voices = [new(1, 1, 1)];
    private Curve m_level = 1;
    private Curve m_index = 0;
    private Curve m_ratio = 1;
    private double m_length = 1, m_start, m_gain = 1, m_pan, m_width = 0.3, m_drive;
    private int m_seed = 1;
    /// <summary>
    /// While true, all phases begin at 0. Unison and Voices clear it, since voices that start
    /// together would pile up into one peak.
    /// </summary>
    private bool m_inPhase = true;

    private Layer(Source source, WaveTable table, Curve pitch) => (m_source, m_table, m_pitch) = (source, table, pitch);

    public static Layer Wave(WaveTable table, Curve hertz) => new(Source.Wave, table, hertz);

    public static Layer Sine(Curve hertz) => Wave(WaveTable.Sine, hertz);

    public static Layer Triangle(Curve hertz) => Wave(WaveTable.Triangle, hertz);

    public static Layer Saw(Curve hertz) => Wave(WaveTable.Saw, hertz);

    public static Layer Square(Curve hertz) => Wave(WaveTable.Square, hertz);

    /// <summary>
    /// Noise uses neither the table's samples nor the pitch, but AddTo still asks the table for a
    /// cycle in every block, so one has to be given.
    /// </summary>
    public static Layer Noise() => new(Source.Noise, WaveTable.Sine, 0);

    /// <summary>A sine whose phase is swung by another one; <paramref name="index"/> is the brightness.</summary>
    public static Layer Fm(Curve hertz, Curve ratio, Curve index) =>
        new(Source.Fm, WaveTable.Sine, hertz) { m_ratio = ratio, m_index = index };

    /// <summary>Struck metal: squares that have no common root.</summary>
    public static Layer Metal(Curve hertz) =>
        Square(hertz).Voices([1, 1.342, 1.2312, 1.6532, 1.9523, 2.1523, 2.687, 3.141]);

    // ---- level ----

    public Layer Strike(double seconds, double attack = 0.001)
    {
        m_level = Curve.Strike(seconds, attack);
        // By then the level has fallen to a thousandth, so little is lost where the layer stops.
        m_length = seconds + attack;
        return this;
    }

    /// <summary>The level from point to point; the last point ends the layer.</summary>
    public Layer Shape(params (double Seconds, double Level)[] points)
    {
        m_level = Curve.Lines(points);
        m_length = points[^1].Seconds;
        return this;
    }

    /// <summary>Grows ever faster to its peak and breaks off, like a recording played backward.</summary>
    public Layer Swell(double seconds, double release = 0.01)
    {
        // The exponential begins near 0.007, so a ramp over the first 0.05 s lifts it from 0
        // without a click. With 1 second it stands at about 0.08 halfway and reaches 1 at the end.
        m_level = new(t => t < seconds ? Math.Exp(-5 * (1 - t / seconds)) * Math.Min(1, t / 0.05) : Math.Max(0, 1 - (t - seconds) / release));
        m_length = seconds + release;
        return this;
    }

    public Layer Key(double held, double attack, double decay, double sustain, double release)
    {
        m_level = Curve.Key(held, attack, decay, sustain, release);
        m_length = held + release;
        return this;
    }

    /// <summary>Shapes the level that was set before, for tremolo, pulses and gates.</summary>
    public Layer Level(Curve factor)
    {
        m_level *= factor;
        return this;
    }

    public Layer At(double seconds)
    {
        // Must not be negative, because AddTo uses it directly as an index into the clip.
        m_start = seconds;
        return this;
    }

    public Layer Gain(double decibels)
    {
        m_gain = Clip.Amplitude(decibels);
        return this;
    }

    // ---- place and breadth ----

    /// <summary>-1 left, 1 right.</summary>
    public Layer Pan(double place)
    {
        m_pan = place;
        return this;
    }

    /// <summary>How different the two sides are, for noise: 0 one sound in the middle, 1 all around.</summary>
    public Layer Width(double width)
    {
        m_width = width;
        return this;
    }

    /// <summary>Several equal voices, slightly out of tune and spread from side to side.</summary>
    public Layer Unison(int count, double cents, double width = 0.8)
    {
        m_voices = new Voice[count];
        for (int i = 0; i < count; i++)
        {
            // Runs from -1 to 1; a single voice sits at 0, which also avoids dividing by zero.
            var place = count == 1 ? 0 : 2.0 * i / (count - 1) - 1;
            // The order of the places isn't that of the pitches, so that neither side is the sharp one.
            var side = width * (i % 2 == 0 ? place : -place);
            // The detuning grows faster towards the outer voices: 5 voices at 10 cents lie at -10,
            // -3.75, 0, 3.75 and 10. The gain keeps the power about equal for any count.
            m_voices[i] = At(Math.Pow(2, place * Math.Abs(place) * 0.5 * cents / 1200 + place * 0.5 * cents / 1200), side, 1 / Math.Sqrt(count));
        }
        m_inPhase = false;
        return this;
    }

    /// <summary>One voice for each ratio to the pitch.</summary>
    public Layer Voices(double[] ratios)
    {
        m_voices = [.. ratios.Select((ratio, i) => At(ratio, i % 2 == 0 ? -0.35 : 0.35, 1 / Math.Sqrt(ratios.Length)))];
        m_inPhase = false;
        return this;
    }

    private static Voice At(double ratio, double place, double gain)
    {
        // A quarter circle from left to right keeps the summed power even: in the middle both
        // sides get the plain gain, at -1 the left gets 1.414 times as much and the right nothing.
        var angle = (place + 1) * Math.PI / 4;
        return new(ratio, gain * Math.Cos(angle) * Math.Sqrt(2), gain * Math.Sin(angle) * Math.Sqrt(2));
    }

    // ---- colour ----

    public Layer LowPass(Curve hertz, double resonance = 0.7) => Through(FilterKind.LowPass, hertz, resonance);

    public Layer HighPass(Curve hertz, double resonance = 0.7) => Through(FilterKind.HighPass, hertz, resonance);

    public Layer BandPass(Curve hertz, double resonance = 2) => Through(FilterKind.BandPass, hertz, resonance);

    private Layer Through(FilterKind kind, Curve hertz, double resonance)
    {
        // Stages run in the order they were added, each fed by the one before.
        m_stages.Add(new(kind, hertz, resonance));
        return this;
    }

    public Layer Drive(double amount)
    {
        // The factor before the tanh curve; at 0, the default, AddTo leaves the shapers out.
        m_drive = amount;
        return this;
    }

    /// <summary>Another number gives another noise and other phases.</summary>
    public Layer Seed(int seed)
    {
        // Each layer draws from its own generator, so two noise layers with equal seeds give the
        // same noise and merely add up louder.
        m_seed = seed;
        return this;
    }

    // ---- rendering ----

    public static Clip Mix(params Layer[] layers) => MixTake(0, layers);

    /// <summary>The same once more: a little higher or lower, and no noise is the same twice.</summary>
    public static Clip MixTake(int take, Layer[] layers)
    {
        // Reaches to the end of the layer that stops last; Max throws when there are no layers.
        var clip = new Clip(layers.Max(layer => Clip.Samples(layer.m_start + layer.m_length)));
        foreach (var layer in layers) layer.AddTo(clip, take);
        return clip;
    }

    /// <summary>
    /// Writes no field of the layer: phases, filters and shapers last for one call, so the same
    /// layers can be rendered for many takes.
    /// </summary>
    private void AddTo(Clip clip, int take)
    {
        var start = Clip.Samples(m_start);
        // Start and length are rounded separately and may pass the clip's end by a sample: 10.6
        // and 10.6 give 11 + 11, but their sum 21.2 gives 21.
        var length = Math.Min(Clip.Samples(m_length), clip.Length - start);
        var chance = new Randomness(m_seed + take * kTakeSeeds);
        var phases = new double[m_voices.Length];
        var swings = new double[m_voices.Length];
        var cycles = new float[m_voices.Length][];
        if (!m_inPhase)
            for (int i = 0; i < phases.Length; i++) phases[i] = chance.Next();

        var filters = new Filter[m_stages.Count * 2]; // left and right by turns
        var (shapeLeft, shapeRight) = (new Shaper(), new Shaper());
        var angle = (m_pan + 1) * Math.PI / 4;
        var (panLeft, panRight) = (Math.Cos(angle) * Math.Sqrt(2), Math.Sin(angle) * Math.Sqrt(2));
        var level = m_level.At(0);

        for (int block = 0; block < length; block += kControlStep)
        {
            var now = (double)block / Clip.kRate;
            var next = (double)(block + kControlStep) / Clip.kRate;
            // Aims from the level actually reached, so rounding errors don't add up from block to
            // block.
            var levelStep = (m_level.At(next) - level) / kControlStep;
            // In cycles per sample: 440 Hz gives about 0.00998.
            var step = m_pitch.At(now) * (1 + take * kTakePitch) / Clip.kRate;
            // Phases count whole cycles, so the index is converted from radians.
            var index = m_index.At(now) / (2 * Math.PI);
            var ratio = m_ratio.At(now);
            for (int v = 0; v < cycles.Length; v++) cycles[v] = m_table.For(step * m_voices[v].Ratio * Clip.kRate);
            Tune(filters, now);

            var count = Math.Min(kControlStep, length - block);
            for (int i = 0; i < count; i++)
            {
                // Passed by reference because Randomness is a struct: a copy would repeat the same
                // numbers for every sample.
                var (left, right) = m_source == Source.Noise
                    ? NextNoise(ref chance)
                    : NextVoices(phases, swings, cycles, step, ratio, index);
                // One shaper for each side, as it remembers the sample before.
                if (m_drive > 0) (left, right) = (shapeLeft.Next(left * m_drive), shapeRight.Next(right * m_drive));
                (left, right) = Filtered(filters, left, right);

                var gain = level * m_gain;
                clip.Left[start + block + i] += (float)(left * gain * panLeft);
                clip.Right[start + block + i] += (float)(right * gain * panRight);
                level += levelStep;
            }
        }
    }

    private void Tune(Filter[] filters, double now)
    {
        for (int s = 0; s < m_stages.Count; s++)
        {
            var hertz = m_stages[s].Hertz.At(now);
            // Set replaces only the coefficients of the element in the array; its memory stays, so
            // the filter runs on across blocks.
            filters[2 * s].Set(hertz, m_stages[s].Resonance);
            filters[2 * s + 1].Set(hertz, m_stages[s].Resonance);
        }
    }

    private (double Left, double Right) Filtered(Filter[] filters, double left, double right)
    {
        for (int s = 0; s < m_stages.Count; s++)
        {
            left = filters[2 * s].Next(left, m_stages[s].Kind);
            right = filters[2 * s + 1].Next(right, m_stages[s].Kind);
        }
        return (left, right);
    }

    private (double Left, double Right) NextNoise(ref Randomness chance)
    {
        var (centre, side) = (chance.NextSigned(), chance.NextSigned());
        // At width 0 both sides are the centre alone; at 1 they are half the sum and half the
        // difference, so centre 0.6 and side 0.2 give 0.4 and 0.2.
        return (centre * (1 - m_width / 2) + side * m_width / 2, centre * (1 - m_width / 2) - side * m_width / 2);
    }

    private (double Left, double Right) NextVoices(
        double[] phases, double[] swings, float[][] cycles, double step, double ratio, double index)
    {
        double left = 0, right = 0;
        for (int v = 0; v < m_voices.Length; v++)
        {
            var value = NextValue(ref phases[v], ref swings[v], cycles[v], step * m_voices[v].Ratio, ratio, index);
            left += value * m_voices[v].Left;
            right += value * m_voices[v].Right;
        }
        return (left, right);
    }

    private double NextValue(ref double phase, ref double swing, float[] cycle, double step, double ratio, double index)
    {
        phase += step;
        // Keeps the phase within one cycle, so it loses no precision in long sounds.
        phase -= Math.Floor(phase);
        if (m_source == Source.Wave) return WaveTable.Read(cycle, phase);

        swing += step * ratio;
        swing -= Math.Floor(swing);
        // May leave the range 0 to 1, which does no harm because the sine repeats with every whole
        // cycle.
        var bent = phase + index * Math.Sin(2 * Math.PI * swing);
        return Math.Sin(2 * Math.PI * bent);
    }
}
