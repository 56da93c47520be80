/*
 * Bright rising figures for items and carriers, and a long crowd scene built person by person.
 * Call and Run lay out short tunes from tones given in hertz, while Cheer adds many small clips
 * into one of fixed length. Bell comes from SystemEffects.
 */
using static Quorvane.Audio.CmnSeType;
using static Quorvane.Forge.Layer;
using static Quorvane.Forge.SystemEffects;
using static Quorvane.Forge.Tone;

namespace Quorvane.Forge;

/// <summary>What comes to help: items, their carriers and the applause at the end.</summary>
internal static class ItemEffects
{
    private const double kCheerSeconds = 12;

    public static readonly Effect[] All =
    [
        new(kBombCarrierAppear, -4, () => Mix(Call(D5, 0, 0.22), Call(A5, 0.2, 0.5),
            Saw(D3).Unison(3, 18).Shape((0, 0), (0.2, 0.7), (0.5, 0.6), (0.95, 0)).LowPass(420).Gain(-5)).Echo(-12, 0.16, 1)),
        new(kBombAppear, -8, () => Mix(Sine(D6).Strike(0.34, 0.005), Sine(D6 * 2).Strike(0.2, 0.005).Gain(-9),
            Sine(A6).At(0.045).Strike(0.2, 0.005).Gain(-12)).Echo(-12, 0.1, 2)),
        Effect.Of(kItemScore, -20, Sine(D7).Strike(0.05, 0.002), Sine(D7 * 2.76).Strike(0.02).Gain(-13)),
        // A second instead of a third: it is at home in major and in minor.
        new(kItemBomb, -8, () => Run(D5, E5, A5).InRoom(-14, 0.5)),
        new(kItemSpMax, -7, () =>
        {
            Clip run = Run(D5, A5, D6, E6, A6);
            // The noise is loudest at 0.35 s, soon after the fifth tone enters at 0.26 s. It is
            // added before the echo so that it is repeated with the tones.
            run.Add(Mix(Noise().Shape((0, 0), (0.35, 0.7), (0.75, 0)).Width(1).BandPass(Curve.Glide(2500, 9000, 0.6), 5).Gain(-11)), 0);
            return run.Echo(-12, 0.09, 2);
        }),
        new(kCheer, -10, Cheer),
    ];

    /// <summary>
    /// The pitch starts 6 percent low and slides up; after 0.05 s it is only 0.8 percent short.
    /// </summary>
    private static Layer Call(double hertz, double at, double seconds) =>
        Triangle(new Curve(t => hertz * (1 - 0.06 * Math.Exp(-40 * t)))).At(at).Key(seconds * 0.5, 0.015, 0.3, 0.7, seconds * 0.7);

    private static Clip Run(params double[] tones) => Mix([.. tones.SelectMany((tone, i) => new[]
    {
        Triangle(tone).At(0.065 * i).Strike(0.42, 0.004), Bell(tone * 2, 0.25).At(0.065 * i).Gain(-13),
            Triangle(tone / 2).At(0.065 * i).Strike(0.3, 0.006).Gain(-7),
    })]);

    /// <summary>Forty people: each calls, sings out or claps for itself.</summary>
    private static Clip Cheer()
    {
        // All people draw from this one sequence in turn, so one more draw changes everybody after
        // it.
        var chance = new Randomness(69);
        var crowd = new Clip(Clip.Samples(kCheerSeconds));
        for (int person = 0; person < 40; person++)
        {
            double side = chance.NextSigned() * 0.8, height = 130 * Math.Pow(2, chance.Next() * 1.5), hands = 1100 + 900 * chance.Next();
            // No call starts in the last two seconds, which leaves room for the longest.
            for (double at = chance.Next() * 2; at < kCheerSeconds - 2; at += 1.2 + 2.6 * chance.Next())
                crowd.Add(Mix([.. Voice.Sing(chance.Next() < 0.5 ? "ea" : "oe", 0.7 + 0.5 * chance.Next(),
                    Curve.Glides((0, height), (0.25, height * 1.35), (1, height * 1.1))).Select(l => l.Pan(side).Gain(-9))]), Clip.Samples(at));
            double pace = 0.19 + 0.06 * chance.Next();
            // Each person's clap is mixed once and added again and again; its seed keeps people
            // from sharing the same noise.
            Clip clap = Mix(Noise().Strike(0.05).BandPass(hands, 1.6).Pan(side).Seed(person));
            for (double at = chance.Next(); at < kCheerSeconds - 0.3; at += pace * (0.93 + 0.14 * chance.Next())) crowd.Add(clap, Clip.Samples(at),
                0.7, 0.7);
        }
        Curve swell = Curve.Lines((0, 0), (0.7, 1), (6, 0.9), (kCheerSeconds, 0));
        // The room comes first, then the cut to the old length, and the swell last, so that the
        // reverberation fades out as well.
        return crowd.InRoom(-5, 1.4).Cut(0, crowd.Length).Follow(swell);
    }
}
