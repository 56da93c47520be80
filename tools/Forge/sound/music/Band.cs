/*
 * Defines the pitched instruments as recipes: each pairs a loudness with a function that takes a
 * pitch in hertz and a length in seconds and returns the layers to sound together. Nothing is
 * rendered here. Mixer.Play calls the function once for each new mix of semitone, length and take,
 * and adds the finished clips to one bus per instrument. Mixer.Sum then brings that bus to the
 * instrument's level, lowers it under the kick by Duck and sends it to the echo and the room. Sung
 * and Bowed turn the fixed pitch into a curve for the recipes that need one.
 */
using static Quorvane.Forge.Layer;

namespace Quorvane.Forge;

/// <summary>The instruments that play pitches.</summary>
internal static class Band
{
    /// <summary>
    /// Semitones above the D that Mixer tunes to about 36.7 hertz, each an octave over the one
    /// before: 7, 19 and 31 lie at about 55, 110 and 220 hertz. As Lowest they are the floor for a
    /// chord's tones. Chord.Fold moves a tone by whole octaves into the twelve semitones from that
    /// floor, so with 31 a tone of 2 becomes 31 + 7 = 38. Chord.Gather folds each tone by itself,
    /// so a new floor can turn a chord over instead of just moving it: only the tones left below it
    /// jump up an octave.
    /// </summary>
    private const int kBassRegister = 7, kLowRegister = 19, kMiddleRegister = 31;

    /// <summary>
    /// Level fixes the loudness of the whole bus, so Gain on a layer only sets its weight against
    /// its neighbours. The order of calls matters: Guitar joins its three ratios before Drive,
    /// which distorts them as one, and filters again after it. Its sides are detuned by 0.003 *
    /// 0.85, so 110 hertz becomes about 109.72 and 110.28. Choir's band-pass centres stay put
    /// whatever the pitch, as a vowel's do. Bell, Pluck and Arp ignore seconds, so a longer note
    /// doesn't lengthen them. Where Echo or Room isn't set it stays at -60, and Mixer sends nothing
    /// there.
    /// </summary>
    public static readonly Instrument
        // Tunes
        Lead = new("lead", -4, (hertz, seconds) =>
        [
            Saw(Sung(hertz)).Unison(5, 16, 0.7).Key(seconds, 0.006, 0.4, 0.75, 0.14).LowPass(Curve.Drop(11000, 6500, 0.25)),
            Wave(WaveTable.Pulse, Sung(hertz)).Key(seconds, 0.004, 0.3, 0.7, 0.1).LowPass(7500).Gain(-5),
                Saw(Sung(hertz * 0.5)).Key(seconds, 0.006, 0.4, 0.7, 0.1).LowPass(2400).Gain(-11),
        ]) { Echo = -13, Room = -15, Duck = 0.12 },
        Reed = new("reed", -5, (hertz, seconds) =>
        [
            Wave(WaveTable.Reed, Sung(hertz)).Key(seconds, 0.018, 0.4, 0.85, 0.12),
                Wave(WaveTable.Reed, Sung(hertz * 1.004)).Key(seconds, 0.03, 0.4, 0.8, 0.16).Pan(0.5).Gain(-5),
            Noise().Key(seconds, 0.01, 0.06, 0.12, 0.05).BandPass(hertz * 3, 2).Gain(-17),
        ]) { Echo = -12, Room = -12, Duck = 0.1 },
        Blade = new("blade", -4, (hertz, seconds) =>
        [
            Saw(Sung(hertz)).Unison(5, 26, 0.7).Key(seconds, 0.004, 0.3, 0.85, 0.1).Drive(2.2).LowPass(6500),
                Wave(WaveTable.Pulse, Sung(hertz)).Key(seconds, 0.003, 0.3, 0.8, 0.08).Drive(2).LowPass(5200).Gain(-5),
        ]) { Echo = -14, Room = -16, Duck = 0.12 },
        Siren = new("siren", -5, (hertz, seconds) =>
        [
            Square(Sung(hertz)).Unison(3, 12, 0.6).Key(seconds, 0.008, 0.5, 0.8, 0.12).LowPass(Curve.Glides((0, 1200), (0.07, 7000), (0.5, 2600)), 3.2),
                Saw(Sung(hertz * 2)).Key(seconds, 0.02, 0.4, 0.6, 0.1).LowPass(5200).Gain(-12),
        ]) { Echo = -11, Room = -14, Duck = 0.12 },
        Fiddle = new("fiddle", -5, (hertz, seconds) =>
        [
            Saw(Bowed(hertz)).Key(seconds, 0.05, 0.6, 0.9, 0.16).LowPass(5200).HighPass(200),
                Saw(Bowed(hertz)).Key(seconds, 0.06, 0.6, 0.9, 0.16).BandPass(2700, 3).Gain(-1).Pan(0.25),
                Saw(Bowed(hertz * 1.003)).Key(seconds, 0.08, 0.6, 0.85, 0.2).BandPass(520, 2).Gain(-3).Pan(-0.3),
            Noise().Key(seconds, 0.02, 0.08, 0.2, 0.06).BandPass(hertz * 4, 3).Gain(-19),
        ]) { Echo = -15, Room = -9, Duck = 0.08 },
        Wire = new("wire", -6, (hertz, seconds) =>
        [
            Fm(Sung(hertz), 3, Curve.Strike(0.5, 0) * 2.2 + 0.9).Key(seconds, 0.002, 0.35, 0.6, 0.08).Drive(1.6).LowPass(7000),
                Fm(hertz * 1.005, 2, 1.1).Key(seconds, 0.003, 0.3, 0.5, 0.08).LowPass(4200).Gain(-7).Pan(0.5),
        ]) { Echo = -13, Room = -18, Duck = 0.12 },
        Organ = new("organ", -5, (hertz, seconds) =>
        [
            Wave(WaveTable.Organ, hertz * Curve.Swing(6.6, 0.004)).Key(seconds, 0.003, 0.5, 0.95, 0.05).Level(Curve.Swing(6.6, 0.22)).Drive(1.5).Pan(-0.3),
                Wave(WaveTable.Organ, hertz * 2.002).Key(seconds, 0.003, 0.5, 0.9, 0.05).Level(Curve.Swing(6.1, 0.25)).Gain(-7).Pan(0.4),
            Sine(hertz * 3).Strike(0.12, 0.001).Gain(-8),
        ]) { Echo = -16, Room = -13, Duck = 0.1 },
        Chip = new("chip", -7, (hertz, seconds) =>
            [Wave(WaveTable.Pulse, Sung(hertz)).Key(seconds, 0.002, 0.15, 0.5, 0.06).LowPass(9000)]) { Echo = -11, Room = -18, Duck = 0.1 },
        Bell = new("bell", -9, (hertz, seconds) =>
            [Fm(hertz, 3.5, Curve.Strike(0.7, 0) * 1.2).Strike(1.4, 0.002), Sine(hertz * 2).Strike(0.7, 0.002).Gain(-12).Pan(0.4)]) { Echo = -11,
            Room = -9 },
        Keys = new("keys", -7, (hertz, seconds) =>
        [
            Fm(hertz, 1, Curve.Strike(1.2, 0) * 1.3 + 0.15).Key(seconds, 0.002, 1.6, 0.25, 0.3),
                Fm(hertz, 14, Curve.Strike(0.15, 0) * 0.5).Strike(0.4, 0.001).Gain(-15),
                Fm(hertz * 1.003, 1, 0.6).Key(seconds, 0.003, 1.4, 0.2, 0.3).Pan(0.6).Gain(-6),
        ]) { Echo = -17, Room = -12, Duck = 0.1, Lowest = kMiddleRegister },
        Choir = new("choir", -8, (hertz, seconds) => [.. new[] { (800.0, 0), (1150, -4), (2800, -13), (400, -7) }.Select((r, i) =>
            Saw(hertz * Curve.Swing(4.7 + i * 0.3, 0.005)).Unison(5, 28, 0.9).Seed(i + 1).Key(seconds, 0.12, 0.5, 0.9, 0.4).BandPass(r.Item1, 3)
                .Gain(r.Item2))]) { Room = -7, Duck = 0.15, Lowest = kMiddleRegister },

        Horn = new("horn", -5, (hertz, seconds) =>
        [
            Saw(hertz * Curve.Swing(5, 0.004, 0.3)).Unison(4, 12, 0.8).Key(seconds, 0.05, 0.6, 0.85, 0.2)
                .LowPass(Curve.Glides((0, 500), (0.09, 3600), (0.6, 2300))),
            Saw(hertz * 0.5).Key(seconds, 0.05, 0.6, 0.8, 0.2).LowPass(Curve.Glides((0, 300), (0.1, 1600), (0.6, 1000))).Gain(-6),
        ]) { Echo = -18, Room = -8, Duck = 0.1 },

        // Harmony
        Pad = new("pad", -13, (hertz, seconds) => [Saw(hertz).Unison(5, 22, 1).Key(seconds, 0.15, 1, 0.9, 0.5).LowPass(1900)]) { Room = -10,
            Duck = 0.45, Lowest = kMiddleRegister },
        Strings = new("strings", -10, (hertz, seconds) =>
            [Saw(hertz * Curve.Swing(5.2, 0.004)).Unison(7, 18, 1).Key(seconds, 0.07, 0.8, 0.9, 0.3).LowPass(4200).HighPass(180)]) { Room = -9,
            Duck = 0.25, Lowest = kMiddleRegister },
        Stack = new("stack", -9, (hertz, seconds) =>
            [Saw(hertz).Unison(7, 30, 1).Key(seconds, 0.003, 0.25, 0.7, 0.12).LowPass(Curve.Drop(9500, 3800, 0.2)).HighPass(160)]) { Room = -14,
            Echo = -18, Duck = 0.5, Lowest = kMiddleRegister },
        Pluck = new("pluck", -11, (hertz, seconds) =>
            [Saw(hertz).Unison(3, 12, 0.9).Strike(0.35, 0.002).LowPass(Curve.Drop(6500, 700, 0.12), 1.5)]) { Echo = -9, Room = -14, Duck = 0.3,
            Lowest = kMiddleRegister },
        Arp = new("arp", -14, (hertz, seconds) =>
            [Wave(WaveTable.Pulse, hertz).Strike(0.22, 0.002).LowPass(Curve.Drop(7500, 1500, 0.1)).Pan(-0.45)]) { Echo = -8, Room = -16, Duck = 0.3,
            Lowest = kMiddleRegister + Scale.kOctave },
        Guitar = new("guitar", -8, (hertz, seconds) => [.. new[] { -0.85, 0.85 }.Select((side, i) =>
            Saw(hertz * (1 + 0.003 * side)).Voices([1, 1.498, 2.003]).Seed(i + 5).Key(seconds, 0.003, 0.6, 0.8, 0.05).HighPass(90).Drive(7)
                .LowPass(3900).HighPass(110).Pan(side))]) { Room = -20, Duck = 0.15, Lowest = kBassRegister + Scale.kOctave },

        // Ground
        Bass = new("bass", -7, (hertz, seconds) =>
        [
            Saw(hertz).Key(seconds * 0.92, 0.003, 0.2, 0.7, 0.04).LowPass(Curve.Drop(2600, 520, 0.12), 1.3),
                Sine(hertz).Key(seconds * 0.92, 0.004, 0.3, 0.9, 0.05).Gain(2),
                Square(hertz * 2).Key(seconds * 0.92, 0.003, 0.1, 0.4, 0.04).LowPass(1400).Gain(-12),
        ]) { Duck = 0.5, Lowest = kBassRegister },
        Growl = new("growl", -6, (hertz, seconds) =>
        [
            Fm(hertz, 2, Curve.Drop(4.5, 1.6, 0.15)).Key(seconds * 0.92, 0.003, 0.3, 0.8, 0.04).Drive(3).LowPass(Curve.Drop(4200, 1300, 0.15), 1.2),
                Sine(hertz).Key(seconds * 0.92, 0.003, 0.3, 0.95, 0.05).Gain(3),
        ]) { Duck = 0.45, Lowest = kBassRegister },
        Acid = new("acid", -10, (hertz, seconds) =>
            [Saw(hertz).Key(seconds * 0.9, 0.002, 0.12, 0.5, 0.04).LowPass(Curve.Drop(3600, 380, 0.1), 6).Drive(1.8)]) { Echo = -15, Duck = 0.3,
            Lowest = kLowRegister },
        Deep = new("deep", -9, (hertz, seconds) =>
            [Sine(hertz).Key(seconds, 0.03, 0.5, 0.9, 0.25),
            Triangle(hertz * 2).Key(seconds, 0.04, 0.5, 0.7, 0.2).LowPass(600).Gain(-9)]) { Duck = 0.3, Lowest = kBassRegister };

    /// <summary>A finger that rocks on the string.</summary>
    private static Curve Bowed(double hertz) => hertz * Curve.Swing(6.1, 0.009, 0.12);

    /// <summary>Long notes begin to swing, as a singer's do.</summary>
    private static Curve Sung(double hertz) => hertz * Curve.Swing(5.6, 0.007, 0.22);
}
