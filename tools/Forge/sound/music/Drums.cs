/*
 * Defines the unpitched instruments, each a stack of noise, metal or gliding tones shaped by
 * Strike or Swell. Drum wraps layers that are built once, when the class is initialised. Riser and
 * Cymbal are made directly instead, because their swell depends on the length of the note. Drummer
 * compares against these fields to choose how freely a drum is played, and Mixer looks for Kick to
 * time the ducking.
 */
using static Quorvane.Forge.Layer;

namespace Quorvane.Forge;

/// <summary>Everything that is struck or swells without a pitch.</summary>
internal static class Drums
{
    /// <summary>
    /// Kick has a Duck of 0, or it would lower its own strokes. A room of -60 sends nothing, which
    /// keeps Kick and Hat dry. Clap is three bursts of noise, 0, 11 and 23 milliseconds in, with
    /// seeds 3, 4 and 5; only the last gets the long strike of 0.22. Riser needs a note longer than
    /// 0.02 seconds and Cymbal one longer than 0.015, since the swell gets what remains.
    /// </summary>
    public static readonly Instrument
        Kick = Drum("kick", -5, 0, -60, Sine(Curve.Drop(230, 50, 0.045)).Strike(0.42, 0.0008).Gain(3),
            Sine(Curve.Drop(1500, 200, 0.01)).Strike(0.03).Gain(-4), Noise().Strike(0.008).HighPass(2500).Gain(-10)),
        Snare = Drum("snare", -6, 0.1, -15, Triangle(Curve.Drop(330, 195, 0.03)).Strike(0.17, 0.0005).Gain(2),
            Noise().Strike(0.26, 0.0005).HighPass(1100).LowPass(10500).Gain(1), Noise().Strike(0.03).BandPass(3200, 1).Gain(3)),
        Clap = Drum("clap", -12, 0.1, -12,
            [.. new[] { 0, 0.011, 0.023 }.Select((at, i) => Noise().Seed(i + 3).At(at).Strike(i == 2 ? 0.22 : 0.03).Width(0.9).BandPass(1500, 1.1))]),
        Rim = Drum("rim", -11, 0, -14, Triangle(Curve.Drop(900, 480, 0.01)).Strike(0.06, 0.0005), Noise().Strike(0.04).BandPass(2600, 1.5)),
        Hat = Drum("hat", -19, 0.2, -60, Noise().Strike(0.06, 0.0005).HighPass(7500).Pan(0.25),
            Layer.Metal(520).Strike(0.05, 0.0005).HighPass(8000).Pan(0.25).Gain(-3)),
        OpenHat = Drum("open hat", -18, 0.2, -24, Noise().Strike(0.3, 0.0005).HighPass(7000).Pan(0.25),
            Layer.Metal(520).Strike(0.26, 0.0005).HighPass(7500).Pan(0.25).Gain(-2)),
        Ride = Drum("ride", -19, 0.1, -22, Layer.Metal(610).Strike(0.5, 0.0005).HighPass(5500).Pan(-0.35),
            Fm(4900, 1.47, 1.2).Strike(0.25).Pan(-0.35).Gain(-11)),
        Crash = Drum("crash", -12, 0.2, -16, Noise().Strike(1.9, 0.001).Width(1).HighPass(4200),
            Layer.Metal(410).Strike(1.5, 0.001).HighPass(4000).Gain(-2), Layer.Metal(577).Strike(1.2, 0.001).HighPass(5500).Gain(-4)),
        Tom = Drum("tom", -9, 0, -14, Sine(Curve.Drop(210, 98, 0.09)).Strike(0.32, 0.001), Noise().Strike(0.05).LowPass(2200).Gain(-6)),
        Metal = Drum("metal", -14, 0.1, -12, Fm(610, 1.414, Curve.Strike(0.14, 0) * 4).Strike(0.2, 0.0005).HighPass(700).Pan(-0.5)),
        Boom = Drum("boom", -5, 0, -11, Sine(Curve.Drop(120, 36, 0.2)).Strike(1.7, 0.001).Gain(4),
            Noise().Strike(0.5, 0.001).Width(1).LowPass(Curve.Glide(4000, 250, 0.4))),
        Riser = new("riser", -13, (_, seconds) =>
            [Noise().Swell(seconds - 0.02, 0.015).Width(1).BandPass(Curve.Glide(500, 9000, seconds), 1.1)]) { IsDrum = true, Room = -18 },
        Cymbal = new("cymbal", -12, (_, seconds) =>
            [Noise().Swell(seconds - 0.015).Width(1).HighPass(4200),
            Layer.Metal(430).Swell(seconds - 0.015).HighPass(5000).Gain(-3)]) { IsDrum = true, Room = -20 };

    /// <summary>
    /// The function ignores pitch and length and hands out the same array for every stroke, so
    /// rendering mustn't change the layers. Variety comes from the note's Take, which Mixer passes
    /// to Layer.MixTake.
    /// </summary>
    private static Instrument Drum(string name, double level, double duck, double room, params Layer[] layers) =>
        new(name, level, (_, _) => layers) { IsDrum = true, Duck = duck, Room = room };
}
