namespace Quorvane.Forge;

/// <summary>A value that changes over the seconds of a sound: a pitch, a level, the place of a filter.</summary>
internal readonly struct Curve(Func<double, double> at)
{
    private const double kSilence = 6.9078; // natural logarithm of 1000: a fall of 60 dB

    public double At(double seconds) => at(seconds);

    public static implicit operator Curve(double value) => new(_ => value);

    public static Curve operator *(Curve a, Curve b) => new(t => a.At(t) * b.At(t));

    public static Curve operator +(Curve a, Curve b) => new(t => a.At(t) + b.At(t));

    /// <summary>Glides by equal ratios, as the ear hears pitch, and stays at the end.</summary>
    public static Curve Glide(double from, double to, double seconds) =>
        new(t => from * Math.Pow(to / from, Math.Clamp(t / seconds, 0, 1)));

    /// <summary>Falls fast at first and settles on the end, as the pitch of a struck drum does.</summary>
    public static Curve Drop(double from, double to, double seconds) =>
        new(t => to + (from - to) * Math.Exp(-4 * t / seconds));

    /// <summary>Straight lines from point to point.</summary>
    public static Curve Lines(params (double Seconds, double Value)[] points) => new(t =>
    {
        if (t <= points[0].Seconds) return points[0].Value;
        for (int i = 1; i < points.Length; i++)
        {
            if (t >= points[i].Seconds) continue;
            var (from, to) = (points[i - 1], points[i]);
            return from.Value + (to.Value - from.Value) * (t - from.Seconds) / (to.Seconds - from.Seconds);
        }
        return points[^1].Value;
    });

    /// <summary>As <see cref="Lines"/>, but by equal ratios.</summary>
    public static Curve Glides(params (double Seconds, double Value)[] points)
    {
        var logarithms = Lines([.. points.Select(p => (p.Seconds, Math.Log(p.Value)))]);
        return new(t => Math.Exp(logarithms.At(t)));
    }

    /// <summary>The level of something struck: there at once, 60 dB down after the given time.</summary>
    public static Curve Strike(double seconds, double attack) =>
        new(t => t < attack ? t / attack : Math.Exp(-kSilence * (t - attack) / seconds));

    /// <summary>A swing around 1 by the given share: vibrato on a pitch, tremolo on a level.</summary>
    public static Curve Swing(double hertz, double depth, double delay = 0) =>
        new(t => 1 + depth * Math.Clamp((t - delay) / 0.25 + (delay > 0 ? 0 : 1), 0, 1) * Math.Sin(2 * Math.PI * hertz * t));

    /// <summary>A key pressed for a time, then let go.</summary>
    public static Curve Key(double held, double attack, double decay, double sustain, double release)
    {
        double Pressed(double t) => t < attack
            ? t / attack
            : sustain + (1 - sustain) * Math.Exp(-4 * (t - attack) / decay);
        var last = Pressed(held);
        return new(t => t < held ? Pressed(t) : last * Math.Exp(-kSilence * (t - held) / release));
    }
}
