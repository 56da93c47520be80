/*
 * Recipes for the enemies' effects, each a type, a level and the layers to mix. Effect.Of takes
 * layers built at once and mixes them on Render; entries made with new hold a function, needed
 * where the finished mix goes on through Drive, InRoom, Cut or Add. Some helpers return layers to
 * be spread into a mix, others a whole clip. Sparkle comes from ShipEffects, so a change there is
 * heard here too.
 */
using static Quorvane.Audio.CmnSeType;
using static Quorvane.Forge.Layer;
using static Quorvane.Forge.ShipEffects;
using static Quorvane.Forge.Tone;

namespace Quorvane.Forge;

/// <summary>Enemies: rough, and with their weight below 1 kHz.</summary>
internal static class EnemyEffects
{
    /// <summary>
    /// A beat is 15750 samples, given in seconds. Four of them make 63000 samples, the same bar
    /// that ShipEffects uses, so both must change together.
    /// </summary>
    private const double kPhraseBeat = 15750.0 / Clip.kRate;
    /// <summary>
    /// The twelfth root of two: twelve such steps double the pitch.
    /// </summary>
    private const double kSemitone = 1.0594631;

    /// <summary>
    /// Bursts can stand below this field because it is a property; a static field declared there
    /// would still be null while this one is filled. Loops need layers that hold steady from a
    /// tenth of the loop before its start until its end. The beam loop runs from 0.13 to 1.13 s and
    /// blends from 0.03 s, just after the rise of 0.02 s. Its saws have whole hertz, so one second
    /// holds whole cycles and the seam fits.
    /// </summary>
    public static readonly Effect[] All =
    [
        .. Bursts,
        Effect.Of(kEnemyLaser, -12, Beam(Curve.Drop(220, 180, 0.2), 0.33)),
        Effect.Of(kEnemyLaser2, -12, Beam(Curve.Drop(220, 180, 0.2) * Curve.Swing(14, 0.09), 0.43)),
        new Effect(kEnemyBeamReady, -5, () => Mix(
            Saw(Curve.Glide(60, 240, 1.5)).Unison(3, 22).Shape((0, 0), (0.1, 0.25), (1.5, 1), (2.2, 1)).LowPass(Curve.Glide(200, 2600, 1.5), 2),
            Noise().Shape((0, 0), (1.5, 0.7), (2.2, 0.7)).Width(1).BandPass(Curve.Glide(300, 2800, 1.5), 2))).Loop(0.5, 1.5),
        new Effect(kEnemyBeamLoop, -9, () => Mix(Noise().Shape((0, 0), (0.02, 1), (2, 1)).Width(1).HighPass(100).LowPass(1500).Gain(2),
            Saw(73).Shape((0, 0), (0.02, 1), (2, 1)).LowPass(700), Saw(75).Shape((0, 0), (0.02, 1), (2, 1)).LowPass(700),
                Saw(147).Shape((0, 0), (0.02, 1), (2, 1)).LowPass(1200).Gain(-5)).Drive(1.3)).Loop(1, 0.13),
        Effect.Of(kEnemyBeamEnd, -10, Noise().Shape((0, 1), (0.85, 0)).Width(1).LowPass(Curve.Glide(2400, 90, 0.8)),
            Saw(Curve.Glide(147, 36, 0.8)).Unison(3, 20).Shape((0, 1), (0.85, 0)).LowPass(Curve.Glide(1500, 150, 0.8))),
        new(kEnemyFireSpecial, -6, () => Mix(
            Sine(Curve.Drop(170, 48, 0.12)).Strike(0.5).Gain(4),
            Noise().Strike(0.6, 0.004).Width(1).BandPass(Curve.Glide(500, 3600, 0.35), 1).Gain(2),
            Saw(Curve.Glide(110, 330, 0.25)).Unison(5, 40).Strike(0.5, 0.006).LowPass(2400)).Drive(2).InRoom(-15, 0.6)),
        Effect.Of(kEnemyFireSpecialLight, -11, Sine(Curve.Drop(260, 90, 0.07)).Strike(0.2),
            Noise().Strike(0.3, 0.004).BandPass(Curve.Glide(600, 2800, 0.2), 1.4),
            Saw(Curve.Glide(165, 440, 0.16)).Strike(0.25, 0.005).LowPass(2000).Gain(-5)),
        Effect.Of(kEnemyAppear, -9, Saw(Curve.Glide(80, 400, 0.9)).Unison(5, 35).Shape((0, 0), (0.55, 1), (1, 0)).Level(Curve.Swing(17, 0.35))
            .LowPass(Curve.Glide(250, 1800, 0.9), 1.4), Noise().Shape((0, 0), (0.6, 0.5), (1, 0)).Width(1).BandPass(Curve.Glide(400, 2500, 0.9), 4)),
        new(kEnemyAppear2, -7, () => Mix(Saw(Curve.Glide(41, 55, 1.8)).Unison(5, 25).Shape((0, 0), (1.3, 1), (2, 0))
            .LowPass(Curve.Glide(150, 700, 1.5)).Gain(4), Sine(Curve.Glide(36, 50, 1.5)).Shape((0, 0), (1.2, 1), (2, 0)),
            Metal(Curve.Glides((0, 90), (0.9, 118), (1.9, 84))).At(0.1).Shape((0, 0), (0.8, 0.6), (1.85, 0))
                .BandPass(Curve.Glides((0, 400), (1, 900), (1.8, 350)), 5), Noise().Shape((0, 0), (1.3, 0.6), (2, 0)).Width(1).LowPass(500))
                .InRoom(-14, 1).Cut(0, Clip.Samples(2.2)).FadeOut(0.4)),
        new(kEnemyAppear2_2, -4, () => Mix(
            Sine(Curve.Drop(110, 50, 0.08)).Strike(1).Gain(4), Noise().Strike(0.08).LowPass(2500).Gain(1),
            Fm(D3, 1.41, Curve.Strike(0.9, 0) * 2.6).Strike(1.1).Gain(-1),
            Fm(D3 * 2.02, 1.73, Curve.Strike(0.5, 0) * 2).Strike(0.6).Gain(-7).Pan(0.4)).InRoom(-13, 1)),
        Effect.Of(kEnemyChargeEnd, -8, Noise().Strike(0.55, 0.004).Width(0.9).BandPass(Curve.Glide(3500, 900, 0.4), 0.9),
            Sine(Curve.Drop(300, 80, 0.14)).Strike(0.4).Gain(3)),
        new(kEnemyImpact, -4, () => Mix(Noise().Strike(0.03, 0.0005).Gain(3), Sine(Curve.Drop(190, 60, 0.04)).Strike(0.45, 0.0008).Gain(5),
            Metal(310).Strike(0.22, 0.0008).BandPass(1300, 0.9).Gain(4)).Drive(2).InRoom(-16, 0.5)),
        new(kVanishedEnemyBlt, -5, () => Mix([
            Noise().Strike(0.9, 0.01).Width(1).BandPass(Curve.Glide(6000, 300, 0.6), 1).Gain(5), Sine(Curve.Drop(220, 60, 0.2)).Strike(0.4),
            .. Sparkle(22, 0.8, 5600, 2200, -8, 64)]).InRoom(-13, 0.7)),

        // The silence or the blow that follows comes exactly where it breaks off.
        new(kRevCymbal, -6, () => Cymbal(1.1, 0.012)),
        new(kRevCymbalShort, -9, () =>
        {
            Clip splash = Cymbal(0.17, 0.02);
            Clip all = splash.Cut(0, Clip.Samples(0.5));
            // The hit starts at 0.17 s, the moment the swell ends, so that the two sound as one.
            // Moving one figure means moving the other.
            all.Add(Mix(Noise().Strike(0.34).HighPass(3500).Width(1).Gain(-4), Metal(430).Strike(0.2).HighPass(4000).Gain(-8)), Clip.Samples(0.17));
            return all;
        }),
        new(kPreTransposePhrase, -6, Phrase),
    ];

    private static Effect[] Bursts =>
    [
        Effect.Of(kEnemyDestroyedS1, -12, Noise().Strike(0.13, 0.001).BandPass(1500, 0.8).Gain(3), Sine(Curve.Drop(600, 150, 0.06)).Strike(0.19)),
        Effect.Of(kEnemyDestroyedS2, -10, Noise().Strike(0.03, 0.0005).HighPass(2500).Gain(3),
            Noise().Strike(0.2).LowPass(Curve.Glide(5000, 600, 0.15)), Sine(Curve.Drop(900, 100, 0.06)).Strike(0.25)),
        new(kEnemyDestroyedH, -8, () =>
        {
            Clip blast = Mix(Noise().Strike(0.12).LowPass(4500).Gain(2), Sine(Curve.Drop(500, 100, 0.06)).Strike(0.14));
            Clip all = blast.Cut(0, Clip.Samples(0.7));
            // The rising part starts at 0.13 s, as the blast dies, and swells for 0.5 s. It ends
            // at 0.63 s, within the 0.7 s asked for above.
            all.Add(Mix(Noise().Swell(0.5).Width(0.8).BandPass(Curve.Glide(400, 2600, 0.5), 1.2).Gain(3),
                Saw(Curve.Glide(90, 420, 0.5)).Unison(3, 20).Swell(0.5).LowPass(2000)), Clip.Samples(0.13), 0.9, 0.9);
            return all;
        }),
        new(kEnemyDestroyedM1, -5, () => Mix(
            Sine(Curve.Drop(180, 45, 0.12)).Strike(0.6).Gain(5),
            Noise().Strike(0.7, 0.001).Width(0.8).LowPass(Curve.Glide(3600, 300, 0.5)).Gain(9), Noise().Strike(0.04).HighPass(2000).Gain(4))
            .Drive(2)),
        new(kEnemyDestroyedM2, -5, () => Mix(
            Noise().Strike(0.05, 0.0005).HighPass(1200).Gain(4), Metal(240).Strike(0.35, 0.0008).BandPass(900, 0.7).Gain(2),
            Sine(Curve.Drop(420, 120, 0.04)).Strike(0.3).Gain(4), Noise().Strike(0.4).LowPass(1800)).Drive(2.2).InRoom(-18, 0.5)),
        // Short and hardly below 90 Hz: a boss fight has dozens of them, and the kick and the bass live down there.
        new(kEnemyDestroyedL, -2, () => Mix([
            Sine(Curve.Drop(170, 45, 0.2)).Strike(0.5).Gain(5), Noise().Strike(0.06).Gain(4),
            Noise().Strike(1.3, 0.001).Width(1).LowPass(Curve.Glides((0, 9000), (0.25, 1800), (1.2, 300))).HighPass(90).Gain(10),
            Noise().Shape((0, 0), (0.25, 1), (2.4, 0)).Width(1).Level(Curve.Swing(11, 0.4) * Curve.Swing(6.3, 0.3))
                .LowPass(Curve.Glide(700, 120, 2.2)).HighPass(90).Gain(7), .. Debris()]).Drive(2.6).InRoom(-13, 1.3).Cut(0, Clip.Samples(2.5)).FadeOut(0.5)),
        Effect.Of(kEnemyExplosionS, -10, Noise().Strike(0.26, 0.002).LowPass(Curve.Glide(1500, 300, 0.2)).Gain(4),
            Sine(Curve.Drop(240, 70, 0.07)).Strike(0.24)),
    ];

    /// <summary>
    /// Both saws follow the same pitch curve, the second 0.7 percent higher, so they beat slowly:
    /// about 1.4 times a second at 200 Hz. The bend in the level lies at 0.6 of the length, 0.198 s
    /// for a beam of 0.33 s, and must stay later than the 0.004 s rise to keep the points in order.
    /// </summary>
    private static Layer[] Beam(Curve hertz, double seconds) =>
    [
        Saw(hertz).Shape((0, 0), (0.004, 1), (seconds * 0.6, 0.55), (seconds, 0)).BandPass(Curve.Glide(2400, 1100, seconds), 2.2).Gain(3),
        Saw(hertz * 1.007).Shape((0, 0), (0.004, 1), (seconds * 0.6, 0.5), (seconds, 0)).LowPass(Curve.Glide(3500, 900, seconds)).Gain(-3).Pan(0.4),
            Noise().Strike(0.025).HighPass(1800).Gain(-5),
    ];

    private static Layer[] Debris()
    {
        // The fixed seed gives the same debris each time. Calls in a chain draw from left to right
        // (start, length, band, side, gain), so adding or moving a draw changes all that follow.
        // If Next lies between 0 and 1, pieces start from 0.35 to 1.85 s, ahead of the cut at 2.5
        // s. Each has its own noise seed, from 20 to 35.
        var chance = new Randomness(14);
        var pieces = new Layer[16];
        for (int i = 0; i < pieces.Length; i++)
            pieces[i] = Noise().Seed(i + 20).At(0.35 + 1.5 * chance.Next()).Strike(0.06 + 0.12 * chance.Next())
                .BandPass(300 + 1300 * chance.Next(), 2).Pan(chance.NextSigned()).Gain(-3 - 7 * chance.Next());
        return pieces;
    }

    /// <summary>
    /// The short release makes the swell break off instead of ringing out, which the effects that
    /// use it depend on.
    /// </summary>
    private static Clip Cymbal(double seconds, double release) => Mix(
        Noise().Swell(seconds, release).Width(1).HighPass(Curve.Glide(2500, 5000, seconds)),
        Metal(430).Swell(seconds, release).HighPass(4200).Gain(-3),
        Metal(587).Swell(seconds, release).HighPass(6000).Gain(-5));

    /// <summary>Two bars that end where the music goes on a semitone higher: pulses tighten, and the last beat climbs.</summary>
    private static Clip Phrase()
    {
        const double kSeconds = 8 * kPhraseBeat, kUnit = kPhraseBeat / 4;
        // Both swells stop 0.01 s early, so they have closed before the cut at the end. The saw
        // stays on D3 for seven beats and reaches the semitone above only at the end of the
        // eighth.
        var layers = new List<Layer>
        {
            Noise().Swell(kSeconds - 0.01).Width(1).BandPass(Curve.Glide(400, 9000, kSeconds), 1.1),
            Saw(Curve.Glides((0, D3), (7 * kPhraseBeat, D3), (kSeconds, D3 * kSemitone))).Unison(5, 24).Swell(kSeconds - 0.01)
                .LowPass(Curve.Glide(300, 7000, kSeconds), 1.5).Gain(-3),
        };
        for (int unit = 0; unit < 32; unit++)
        {
            // Units are quarters of a beat. In the first bar only 0, 4, 8 and 12 sound, then 16,
            // 18, 20 and 22, then all from 24 to 31: one, two and four pulses a beat.
            if (unit < 16 ? unit % 4 != 0 : unit < 24 && unit % 2 != 0) continue;
            // The last beat climbs by three semitones a pulse: factors 1, 1.19, 1.41 and 1.68 for
            // units 28 to 31. Dividing by 12.0 keeps the fraction that whole numbers would drop.
            double climb = unit < 28 ? 1 : Math.Pow(2, (unit - 28) * 3 / 12.0);
            layers.Add(Saw(D4 * climb).Unison(3, 15).At(unit * kUnit).Strike(0.16, 0.002).LowPass(900 + 140 * unit, 2).Gain(-13 + unit * 0.3));
        }
        // Late pulses may ring past the end, so the cut sets the length to eight beats, 126000
        // samples.
        return Mix([.. layers]).Cut(0, Clip.Samples(kSeconds));
    }
}
