/*
 * Recipes for the sounds of menus, notices and results, built from small helpers. Each helper
 * returns one layer or a few that start at a given time, and an entry spreads several into a
 * figure: two knocks, eight horns, three blooms. Bell is used by ItemEffects and ShipEffects too,
 * so changing it changes their sounds.
 */
using static Quorvane.Audio.CmnSeType;
using static Quorvane.Forge.Layer;
using static Quorvane.Forge.Tone;

namespace Quorvane.Forge;

/// <summary>The sounds of screens, figures and notices: glass and short sines.</summary>
internal static class SystemEffects
{
    /// <summary>
    /// Eight horns at this distance start from 0 to 3.85 s.
    /// </summary>
    private const double kAlarmStep = 0.55;

    public static readonly Effect[] All =
    [
        Effect.Of(kSysOk, -12, Glass(D6, 0.09), Glass(A6, 0.075).At(0.015).Gain(-3), Noise().Strike(0.006).HighPass(5000).Gain(-14)),
        Effect.Of(kSysNG, -10, [.. Knock(0), .. Knock(0.09)]),
        Effect.Of(kSysDialog, -13,
            Noise().Shape((0, 0), (0.06, 1), (0.26, 0)).Width(0.8).BandPass(Curve.Glide(800, 4000, 0.22), 2.5),
            Sine(D5).Shape((0, 0), (0.03, 1), (0.28, 0)).Gain(-15), Sine(A5).Shape((0, 0), (0.09, 1), (0.3, 0)).Gain(-17)),
        Effect.Of(kSysCountUp, -20, Sine(D7).Strike(0.036, 0.0015)),
        new(kSysExtend, -6, () => Mix([.. new[] { D5, A5, D6, A6 }.Select((tone, i) => Bell(tone, 0.75).At(0.06 * i).Pan(i * 0.3 - 0.45)),
            Noise().Shape((0, 0), (0.25, 0.5), (0.8, 0)).Width(1).BandPass(8000, 3).Gain(-20)]).Echo(-11, 0.11, 2).InRoom(-13, 0.8)),
        new(kSysAlarm, -3, () => Mix([.. Enumerable.Range(0, 8).SelectMany(i => Horn(i * kAlarmStep))]).Echo(-10, 0.137, 2)),
        new(kSysUnlock, -6, () => Mix(
            Noise().Strike(0.03).LowPass(700).Gain(3), Sine(Curve.Drop(190, 80, 0.03)).Strike(0.09),
            Metal(Curve.Glide(300, 520, 0.2)).At(0.05).Shape((0, 0), (0.05, 0.5), (0.2, 0)).BandPass(Curve.Glide(1200, 3200, 0.2), 4).Gain(-8),
            Noise().At(0.24).Strike(0.04).BandPass(1500, 1).Gain(2),
            Bloom(D4, 0), Bloom(A4, 0.03), Bloom(D5, 0.06).Gain(-2), Bell(D6, 0.9).At(0.3).Gain(-12)).InRoom(-10, 1.1)),
        Effect.Of(kHudResult, -14, Noise().Strike(0.008).BandPass(3800, 1), Glass(A5, 0.07), Sine(D7).Strike(0.03).Gain(-14)),
        new(kHudStageClear, -8, () => Mix(
            Noise().Shape((0, 0), (0.12, 1), (0.7, 0)).Width(1).BandPass(Curve.Glide(5000, 300, 0.6), 1.4),
            Chord(D3), Chord(A3).Gain(-1), Chord(D4).Gain(-3), Sine(Curve.Drop(110, 55, 0.2)).At(0.1).Strike(0.7)).InRoom(-9, 1)),
        new(kTone, -8, () => Mix(Sine(D4).Strike(4), Sine(D4 * 1.0022).Strike(4).Pan(0.4), Sine(D4 * 0.9981).Strike(3.6).Pan(-0.4).Gain(-3),
            Sine(D4 * 2.004).Strike(2.2).Gain(-13), Sine(D4 * 2.76).Strike(1.1).Gain(-17), Sine(D4 * 5.4).Strike(0.35).Gain(-24)).InRoom(-11, 2.4)
                .Cut(0, Clip.Samples(4)).FadeOut(0.8)),
    ];

    /// <summary>Struck glass: a sine with a breath of a higher, shorter one.</summary>
    public static Layer Glass(double hertz, double seconds) => Fm(hertz, 3.01, Curve.Strike(seconds * 0.4, 0) * 0.5).Strike(seconds, 0.0015);

    /// <summary>
    /// The modulation fades in half the time of the tone, so the strike is bright and the end
    /// nearly a plain sine.
    /// </summary>
    public static Layer Bell(double hertz, double seconds) => Fm(hertz, 3.5, Curve.Strike(seconds * 0.5, 0) * 1.1).Strike(seconds, 0.002);

    /// <summary>
    /// Two squares 9 Hz apart rub against each other, which makes the knock sound wrong. The second
    /// knock comes at 0.09 s, before the first, of 0.13 s, is over.
    /// </summary>
    private static Layer[] Knock(double at) =>
    [
        Square(147).At(at).Strike(0.13, 0.002).LowPass(900), Square(156).At(at).Strike(0.12, 0.002).LowPass(900),
            Noise().At(at).Strike(0.012).LowPass(1400),
    ];

    /// <summary>
    /// The two pitches lie a semitone apart for a harsh clash. The first and last figures of Key
    /// add up to 0.5 s, less than the step between horns.
    /// </summary>
    private static Layer[] Horn(double at) => [.. new double[] { 220, 233.08 }.Select(hertz =>
        Saw(hertz).Unison(3, 14).At(at).Key(0.36, 0.02, 0.5, 0.8, 0.14).LowPass(Curve.Glide(500, 3600, 0.3), 2.2))];

    /// <summary>
    /// The start at 0.26 s follows the click at 0.24 s in the unlock sound; late spreads the three
    /// tones by 0.03 s each.
    /// </summary>
    private static Layer Bloom(double hertz, double late) =>
        Saw(hertz).Unison(5, 12).At(0.26 + late).Shape((0, 0), (0.06, 1), (0.4, 0.6), (1.2, 0))
            .LowPass(Curve.Glides((0, 600), (0.15, 3800), (1.2, 700)));

    /// <summary>
    /// One tone only: the chord comes from calling it for D3, A3 and D4, a fifth and an octave
    /// without a third. It starts at 0.14 s, just after the rush of noise has peaked at 0.12 s.
    /// </summary>
    private static Layer Chord(double hertz) =>
        Saw(hertz).Unison(5, 10).At(0.14).Shape((0, 0), (0.25, 1), (0.6, 0.75), (1.35, 0)).LowPass(Curve.Glides((0, 1600), (1.2, 350)));
}
