/*
 * Recipes for the ship's effects, from single clicks to loops, voices and explosions. Plain ones
 * hand their layers to Effect.Of; those that need a room, an echo, drive or clips added together
 * build a clip in a function that Render calls. Computer makes the voices, and Hyper a loop locked
 * to the length of a bar. Sparkle is public because EnemyEffects uses it as well.
 */
using static Quorvane.Audio.CmnSeType;
using static Quorvane.Forge.Layer;
using static Quorvane.Forge.SystemEffects;
using static Quorvane.Forge.Tone;

namespace Quorvane.Forge;

/// <summary>The player's ship: light, airy and above 1 kHz, except where it hurts.</summary>
internal static class ShipEffects
{
    /// <summary>
    /// A bar is 63000 samples, given in seconds. The hyper loop lasts exactly that long, so the
    /// figure has to match the tempo of the music it runs with.
    /// </summary>
    private const double kBar = 63000.0 / Clip.kRate;
    private const int kUnitsPerBar = 16;

    /// <summary>
    /// The hold loop runs from 0.13 to 1.13 s and blends from 0.03 s, after its rise of 0.02 s. Its
    /// saws at 146, 147 and 293 Hz fit whole cycles into that second. The hyper loop starts two
    /// units in and lasts a bar; its blend takes 1.6 units, so it begins 0.4 units after the start.
    /// </summary>
    public static readonly Effect[] All =
    [
        // Heard thousands of times: a feather.
        Effect.Of(kPlyShotFire, -22, Noise().Strike(0.03, 0.002).HighPass(4000).Gain(2),
            Sine(Curve.Drop(1800, 900, 0.03)).Strike(0.05, 0.003).Gain(-5)),
        Effect.Of(kPlyMissileFire, -16, Noise().Shape((0, 0), (0.03, 1), (0.22, 0)).BandPass(Curve.Glide(1000, 3000, 0.2), 2.5),
            Sine(Curve.Glide(500, 1000, 0.15)).Strike(0.12, 0.01).Gain(-12)),
        Effect.Of(kPlyBlade, -9, Noise().Shape((0, 0), (0.07, 1), (0.2, 0)).Width(0.9).BandPass(Curve.Glides((0, 700), (0.08, 3500), (0.2, 700)), 4)
            .Gain(4),
            Metal(1900).At(0.05).Strike(0.2, 0.01).HighPass(2500).Gain(-16)),
        Effect.Of(kPlyShotHit, -20, Noise().Strike(0.028, 0.001).BandPass(2500, 1.2)),
        Effect.Of(kPlyShotHitHyper, -18, Noise().Strike(0.03, 0.001).BandPass(2500, 1.2),
            Square(Curve.Drop(5000, 3600, 0.04)).Strike(0.05).BandPass(5000, 3).Gain(-5)),
        Effect.Of(kPlyMissileHit, -13, Noise().Strike(0.2, 0.002).LowPass(Curve.Glide(2400, 400, 0.15)),
            Sine(Curve.Drop(420, 140, 0.08)).Strike(0.2)),

        new(kPlyBombUnleash, -2, () => Mix(
            Noise().Swell(0.08, 0.004).Width(1).BandPass(Curve.Glide(900, 7000, 0.08), 1.2).Gain(3),
            Sine(Curve.Drop(190, 36, 0.3)).At(0.08).Strike(0.9).Gain(5),
            Noise().At(0.08).Strike(0.95, 0.003).Width(1).LowPass(Curve.Glides((0, 14000), (0.9, 900))).Gain(2),
            Saw(D4).Unison(5, 16).At(0.08).Key(0.5, 0.02, 0.4, 0.7, 0.45).LowPass(Curve.Glide(6000, 900, 0.9)).Gain(-5),
            Saw(A4).Unison(5, 16).At(0.08).Key(0.5, 0.02, 0.4, 0.7, 0.45).LowPass(Curve.Glide(6000, 900, 0.9)).Gain(-6)).Drive(1.5).InRoom(-13, 0.8)),
        new(kPlyBombEnd, -4, () => Mix([Sine(Curve.Drop(130, 42, 0.16)).Strike(0.6),
            Noise().Strike(0.4, 0.003).LowPass(Curve.Glide(1600, 200, 0.3)).Gain(-2),
            .. Sparkle(14, 0.75, 5200, 1500, -15, 25)]).InRoom(-12, 0.9)),

        new(kPlyBombTimeBegin, -5, () => Mix([.. new[] { D4, A4, D5, E5 }.Select(tone =>
            Saw(Curve.Glide(tone * 2, tone, 0.4)).Unison(3, 14).Shape((0, 0), (0.02, 1), (0.4, 0.8), (0.95, 0))
                .LowPass(Curve.Glide(7000, 900, 0.5), 1.2)),
            Sine(Curve.Glide(220, 55, 0.4)).Strike(0.9).Gain(2),
                Noise().Shape((0, 0), (0.05, 0.7), (0.45, 0)).Width(1).BandPass(Curve.Glide(8000, 500, 0.4), 2)]).InRoom(-9, 1)),
        new(kPlyBombTimeTick, -5, () => Mix( // its body rings on, for a click alone is no louder than it is long
            Noise().Strike(0.012).BandPass(4200, 2).Gain(1), Sine(A6).Strike(0.2), Sine(D7 * 1.5).Strike(0.12).Gain(-5),
            Sine(A5).Strike(0.16).Gain(-5)).InRoom(-15, 0.5)),

        Effect.Of(kPlySpHoldLoop, -16, Saw(146).Shape((0, 0), (0.02, 1), (2, 1)).LowPass(900, 1.5),
            Saw(147).Shape((0, 0), (0.02, 1), (2, 1)).LowPass(900, 1.5).Pan(0.5),
            Saw(293).Shape((0, 0), (0.02, 1), (2, 1)).LowPass(1600).Pan(-0.5).Gain(-10)).Loop(1, 0.13),
        new(kPlySpHoldVoice0, -12, () => Computer("ao", 0.55, Curve.Glides((0, 196), (0.5, 262)))),
        new(kPlySpHoldVoice1, -12, () => Computer("ia", 0.45, Curve.Glides((0, 262), (0.4, 247)))),
        new(kPlySpHoldVoice2, -12, () => Computer("oea", 0.65, Curve.Glides((0, 247), (0.3, 196), (0.6, 262)))),
        new(kPlySpHoldVoice3, -12, () =>
        {
            Clip ha = Mix(Noise().Strike(0.1, 0.02).BandPass(1400, 1.5).Gain(-4));
            Clip voice = Computer("aa", 0.36, Curve.Glides((0, 247), (0.35, 208)));
            // The breath is added after Computer has done its work, so it gets neither the
            // high-pass nor the echo of the voice.
            voice.Add(ha, 0);
            return voice;
        }),
        new(kPlySpHoldVoice4, -12, () => Computer("uie", 0.75, Curve.Glides((0, 208), (0.4, 233), (0.75, 330)))),

        new(kPlySpReady, -8, () => Mix(Chime(A5, 0), Chime(D6, 0.11), Chime(D5, 0.11).Gain(-8)).InRoom(-15, 0.7)),
        Effect.Of(kPlySpLvUp1, -14, Chirp(400, 1200)),
        new(kPlySpUse, -6, () => Mix(Noise().Strike(0.012).Gain(3), Sine(Curve.Drop(900, 110, 0.06)).Strike(0.2),
            Noise().At(0.015).Shape((0, 1), (0.1, 0.6), (0.5, 0)).Width(1).BandPass(Curve.Glide(900, 9000, 0.3), 1),
            Saw(Curve.Glide(A4, A5, 0.07)).Unison(5, 25).At(0.01).Strike(0.45, 0.005).HighPass(500).Gain(-6)).InRoom(-14, 0.6)),
        Effect.Of(kPlySpCouldntUse, -12, Triangle(205).Strike(0.1, 0.006), Triangle(195).At(0.09).Strike(0.13, 0.006)),
        new Effect(kPlySpHyperLoop, -14, Hyper).Loop(kBar, 2 * kBar / kUnitsPerBar),
        new(kPlySpTimeEnd, -9, TimeEnd),

        Effect.Of(kPlyHomingLaserHit, -10, Saw(Curve.Drop(1500, 120, 0.08)).Strike(0.2).LowPass(Curve.Glide(7000, 700, 0.12), 1.5),
            Sine(Curve.Drop(170, 60, 0.06)).Strike(0.24).Gain(1), Noise().Strike(0.02).HighPass(3000).Gain(-6)),
        Effect.Of(kPlyDecoyEnd, -12, [.. new[] { 0, 0.038, 0.082 }.SelectMany((at, i) => new[]
        {
            Noise().At(at).Shape((0, 1), (0.011, 0.8), (0.013, 0)).BandPass(2200 + 1500 * i, 1).Seed(i + 2),
                Square(1180 * (1 + i * 0.335)).At(at).Shape((0, 0.6), (0.011, 0.5), (0.013, 0)).LowPass(6000).Pan(i * 0.6 - 0.6),
        })]),
        Effect.Of(kPlyChargeBegin, -12, Ring(900, 0), Ring(720, 0.14),
            Noise().Shape((0, 0), (0.2, 0.5), (0.48, 0)).Width(1).BandPass(Curve.Glide(4500, 1500, 0.45), 3).Gain(-6)),
        Effect.Of(kPlyChangeType, -10, Noise().Strike(0.012).BandPass(2600, 1.5).Gain(5), Metal(700).Strike(0.03).BandPass(1800, 2),
            Noise().At(0.075).Strike(0.02).BandPass(1400, 1.5).Gain(6), Sine(Curve.Drop(420, 150, 0.03)).At(0.075).Strike(0.09),
            Sine(Curve.Glide(1760, 2640, 0.08)).At(0.08).Strike(0.2, 0.01).Gain(-11)),

        new(kPlyDamaged, -1, () => Mix([Noise().Strike(0.16).HighPass(1500).Gain(4), Sine(Curve.Drop(320, 60, 0.06)).Strike(0.28).Gain(5),
            Metal(880).Strike(0.12).Gain(-2),
            .. Sparkle(12, 0.14, 6500, 2600, -7, 48), Sine(2793).At(0.02).Strike(1.1, 0.03).Gain(-18),
                Sine(2799).At(0.02).Strike(1.1, 0.03).Gain(-19).Pan(0.5)]).Drive(1.6).Cut(0, Clip.Samples(1))),
        new(kPlyDestroyed, -1, () => Mix([Noise().Strike(0.3).HighPass(900).Width(1).Gain(3), Sine(Curve.Drop(260, 32, 0.6)).Strike(1.5).Gain(5),
            Noise().Strike(1.3, 0.005).Width(1).LowPass(Curve.Glides((0, 7000), (0.3, 1400), (1.3, 180))).Gain(3),
            Saw(Curve.Glide(A4, A2 / 2, 0.9)).Unison(5, 40).Strike(1).LowPass(1800).Gain(-7), .. Sparkle(34, 1.2, 6500, 1700, -10, 49)]).Drive(1.8)
                .InRoom(-13, 1.1).Cut(0, Clip.Samples(2)).FadeOut(0.3)),

        new(kPlyShield, -10, () => Mix(Sine(Curve.Glide(A4 * 0.75, A4, 0.16)).Shape((0, 0), (0.1, 1), (0.25, 0.8), (0.65, 0)),
            Sine(Curve.Glide(D5 * 0.75, D5, 0.16)).Shape((0, 0), (0.13, 1), (0.3, 0.8), (0.65, 0)),
            Bell(A6, 0.5).At(0.15).Gain(-15), Noise().Shape((0, 0), (0.16, 0.6), (0.5, 0)).Width(1).BandPass(5600, 6).Gain(-6)).InRoom(-13, 0.6)),
        new(kPlyShieldBroken, -3, () => Mix([
            Noise().Strike(0.14).HighPass(2200).Gain(2), Sine(Curve.Drop(1500, 500, 0.05)).Strike(0.12),
            Sine(Curve.Drop(120, 46, 0.12)).At(0.04).Strike(0.5, 0.01).Gain(4),
            .. Sparkle(20, 0.5, 6000, 2400, -8, 51)]).InRoom(-14, 0.7)),
    ];

    /// <summary>Splinters and crystals: short bells by chance, sinking and thinning out.</summary>
    public static Layer[] Sparkle(int count, double seconds, double from, double to, double decibels, int seed)
    {
        // The same seed gives the same splinters, so each effect passes its own. Every bell draws
        // pitch, start, length and side in that order; another draw in between would change the
        // rest of the shower.
        var chance = new Randomness(seed);
        var bells = new Layer[count];
        for (int i = 0; i < count; i++)
        {
            // The power of 1.4 crowds the bells towards the beginning. With 14 bells over 0.75 s
            // from 5200 to 1500 Hz, bell 7 has a share of 0.38: it starts at about 0.28 s, near
            // 3250 Hz before chance moves it by up to about a third of an octave, and is 2.7 dB
            // softer than the first. The cast keeps i / count from being a whole-number division.
            // Both pitches must be above zero.
            double share = Math.Pow((double)i / count, 1.4), hertz = from * Math.Pow(to / from, share) * Math.Pow(2, chance.NextSigned() * 0.35);
            bells[i] = Fm(hertz, 2.76, 0.8).At(share * seconds + chance.Next() * 0.02).Strike(0.08 + 0.16 * chance.Next())
                .Pan(chance.NextSigned() * 0.9).Gain(decibels - 7 * share);
        }
        return bells;
    }

    private static Layer Chime(double hertz, double at) => Fm(hertz, 2, Curve.Strike(0.3, 0) * 0.7).At(at).Strike(0.7, 0.002);

    private static Layer Chirp(double from, double to) => Triangle(Curve.Glide(from, to, 0.15)).Shape((0, 0), (0.02, 1), (0.13, 0.8), (0.22, 0));

    /// <summary>
    /// The pitch sinks to 0.56 of its start, from 900 to 504 Hz for the first ring of the charge.
    /// </summary>
    private static Layer Ring(double hertz, double at) =>
        Triangle(Curve.Glide(hertz, hertz * 0.56, 0.3)).At(at).Shape((0, 0), (0.08, 1), (0.3, 0)).LowPass(2500);

    private static Clip Computer(string vowels, double seconds, Curve hertz)
    {
        // The vowels are sung twice, the second time a fifth higher, 14 dB softer and to one side:
        // 196 Hz is joined by 294 Hz. The pitch curve should span the same seconds as the singing.
        Clip voice = Layer.Mix([.. Voice.Sing(vowels, seconds, hertz),
            .. Voice.Sing(vowels, seconds, hertz * 1.5).Select(l => l.Gain(-14).Pan(0.6))]);
        // Taking away the lows and repeating after only 17 ms turns the voice thin and metallic;
        // the repeats are too close to be heard as separate echoes.
        return voice.Through(FilterKind.HighPass, 300).Echo(-9, 0.017, 2);
    }

    /// <summary>Exactly a bar of pulses, so that it runs with the music.</summary>
    private static Clip Hyper()
    {
        const double kUnit = kBar / kUnitsPerBar;
        // Each unit starts at 1 and falls to about 0.35 before the next, for the fractional part
        // of t / kUnit begins again at every unit. That makes 16 pulses a bar.
        Curve pulse = new(t => 0.35 + 0.65 * Math.Exp(-5 * (t / kUnit - Math.Floor(t / kUnit))));
        // Pitch is given in cycles per bar. It must be a whole number, or the wave would not meet
        // itself where the loop closes. The same pulse moves level and filter, whose edge falls
        // from 2400 to about 1300 Hz in each unit.
        Layer Drive(double cycles) => Saw(cycles / kBar).Shape((0, 0), (0.02, 1), (2, 1)).Level(pulse)
            .LowPass(new Curve(t => 700 + 1700 * pulse.At(t)), 2);
        // 105, 157 and 210 cycles make a root, nearly a fifth and an octave. The cubed pulse drops
        // to about 0.04 between beats, so the hiss ticks while the saws only throb.
        return Mix(Drive(105), Drive(157).Pan(0.4), Drive(210).Pan(-0.4).Gain(-5),
            Noise().Shape((0, 0), (0.02, 1), (2, 1)).Level(pulse * pulse * pulse).HighPass(6000).Width(1).Gain(-11));
    }

    /// <summary>Ticks that come faster and faster over a swell; all of it breaks off at its loudest.</summary>
    private static Clip TimeEnd()
    {
        const double kSeconds = 2;
        // Both swells last until 0.02 s before the end and have no tail, which gives the sudden
        // stop.
        var layers = new List<Layer>
        {
            Noise().Swell(kSeconds - 0.02).Width(1).BandPass(Curve.Glide(500, 6000, kSeconds), 1.2),
                Saw(Curve.Glide(D3, D4, kSeconds)).Unison(5, 20).Swell(kSeconds - 0.02).LowPass(Curve.Glide(300, 6000, kSeconds)).Gain(-2),
        };
        // Ticks fall at 0, 0.25, 0.47 and 0.66 s, each wait 0.87 of the one before; at is moved on
        // before wait shrinks. The floor of 0.045 s is needed for the loop to end: without it the
        // waits would add up to only 1.92 s and never reach the limit of 1.95 s. The gain rises
        // from -16 to about -7 dB.
        for (double at = 0, wait = 0.25; at < kSeconds - 0.05; at += wait, wait = Math.Max(0.045, wait * 0.87))
            layers.Add(Sine(A6).At(at).Strike(0.05).Gain(-16 + 9 * at / kSeconds));
        return Mix([.. layers]);
    }
}
