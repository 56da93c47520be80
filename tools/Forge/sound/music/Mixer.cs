/*
 * Turns a score into one stereo clip whose loop can be repeated without a break. Mix appends a
 * second copy of the loop's first bars after the end, and Sum renders everything in one pass: a
 * bus per instrument from Play, then sweeps, loudness, ducking, and the sends to echo and room.
 * Mix then filters, scales and limits the whole, and Close lays the repeated bars over the loop's
 * beginning. Positions are counted in units in the score and in samples in the clips, with
 * score.SampleAt between them.
 */
namespace Quorvane.Forge;

/// <summary>
/// Plays a score and mixes it. Every instrument is brought to its own loudness first, which keeps the balance the same
/// however thick or thin it is written.
/// </summary>
internal static class Mixer
{
    /// <summary>
    /// Loudness is in decibels and the ceiling is an amplitude; kCentre is 1/√2, which gives the
    /// echo's filters no peak at their cutoff.
    /// </summary>
    private const double kLoudness = -16, kCeiling = 0.82, kCentre = 0.7071;
    private const double kEchoUnits = 3, kEchoFeedback = 0.42, kEchoHighest = 3800, kRoomSeconds = 2.1, kRoomDullness = 0.42;
    /// <summary>
    /// The duck's decay is a time constant: after 0.085 seconds about 37 per cent of the dip is
    /// left.
    /// </summary>
    private const double kDuckSeconds = 0.085, kDuckAttack = 0.003, kLowestHertz = 30, kAirHertz = 1600, kAir = 0.18;
    /// <summary>
    /// Hertz of semitone 0, from which Play tunes each note.
    /// </summary>
    private const double kLowestD = 36.7081;
    private const int kOverlapBars = 4, kCodaBars = 1;
    private const double kSeam = 0.008;

    /// <summary>
    /// The piece up to the end of its loop, and a bar more that fades. What rings on at the end rings at the loop's beginning
    /// as well, so the seam can't be heard.
    /// </summary>
    public static Clip Mix(Score score)
    {
        int start = score.LoopStart * Score.kUnitsPerBar, end = score.BarNum * Score.kUnitsPerBar, overlap = kOverlapBars * Score.kUnitsPerBar;
        // A loop from bar 4 to bar 20 gets its bars 4 to 7 again as bars 20 to 23, now under the
        // tails of bar 19.
        Note[] again = [.. score.Notes.Where(n => n.Start >= start && n.Start < start + overlap)
            .Select(n => n with { Start = n.Start + end - start })];
        Sweep[] sweepsAgain = [.. score.Sweeps.Where(s => s.Start >= start && s.Start < start + overlap)
            .Select(s => s with { Start = s.Start + end - start, End = s.End + end - start })];

        // The copies go through the same Sum as the rest, so echo, room and ducking carry on
        // across the loop's end.
        Clip mix = Sum(score, [.. score.Notes, .. again], [.. score.Sweeps, .. sweepsAgain], score.SampleAt(end + overlap));
        mix.Through(FilterKind.HighPass, kLowestHertz);
        // What lies above 1600 hertz is added once more at 0.18, to brighten the mix.
        mix.Add(mix.Cut(0, mix.Length).Through(FilterKind.HighPass, kAirHertz), 0, kAir, kAir);
        // Measured at -20 with a score level of 0, the mix is raised by 4 decibels, about 1.58
        // times. This comes before the limiter, whose ceiling is absolute.
        mix.Scale(Clip.Amplitude(kLoudness + score.Level - Loudness.Playing(mix)));
        Limiter.Apply(mix, kCeiling);
        return Close(mix, score.SampleAt(start), score.SampleAt(end), score.SampleAt(overlap), score.SampleAt(kCodaBars * Score.kUnitsPerBar));
    }

    private static Clip Sum(Score score, Note[] notes, Sweep[] sweeps, int length)
    {
        Clip mix = new(length), echo = new(length), room = new(length);
        float[] ducking = Ducking(score, notes, length);
        foreach (var part in notes.GroupBy(note => note.Instrument))
        {
            Instrument instrument = part.Key;
            Clip bus = Play(score, part, length);
            // Sweeps run before the loudness is measured, so a part darkened by one is still
            // brought to its level.
            foreach (var sweep in sweeps.Where(s => s.Instrument == instrument)) Filter(bus, score.SampleAt(sweep.Start),
                Math.Min(length, score.SampleAt(sweep.End)), sweep);
            // The level is measured before ducking, so the dips aren't made up for. A level of -4
            // and a bus at -10 give 6 decibels, about twice the amplitude.
            double gain = Clip.Amplitude(instrument.Level + score.Balance.GetValueOrDefault(instrument) - Loudness.Playing(bus));
            for (int i = 0; i < length; i++)
            {
                // The ducking peaks near 0.97, so a Duck of 0.5 takes the bus down to about 0.52
                // of its gain.
                float now = (float)(gain * (1 - instrument.Duck * ducking[i]));
                bus.Left[i] *= now;
                bus.Right[i] *= now;
            }
            mix.Add(bus, 0);
            if (instrument.Echo > -60) echo.Add(bus, 0, Clip.Amplitude(instrument.Echo), Clip.Amplitude(instrument.Echo));
            if (instrument.Room > -60) room.Add(bus, 0, Clip.Amplitude(instrument.Room), Clip.Amplitude(instrument.Room));
        }

        Echo(echo, score.SampleAt(kEchoUnits));
        mix.Add(echo, 0);
        // A quarter of the echo feeds the room too, so this must follow Echo, which replaces the
        // dry sound in that clip with its answers.
        room.Add(echo, 0, 0.25, 0.25);
        mix.Add(new Room(kRoomSeconds, kRoomDullness).Answer(room.Through(FilterKind.HighPass, 220)), 0);
        return mix;
    }

    private static Clip Play(Score score, IEnumerable<Note> notes, int length)
    {
        var bus = new Clip(length);
        // Notes alike in pitch, length and take share one clip. Gain is left out of the key
        // because it is applied as the clip is added, and the instrument because a call handles
        // just one.
        var played = new Dictionary<(int Semitone, double Length, int Take), Clip>();
        foreach (var note in notes)
        {
            if (!played.TryGetValue((note.Semitone, note.Length, note.Take), out Clip? clip))
            {
                // The cast keeps the fraction of an octave: semitone 7 gives about 55 hertz and 12
                // gives 73.4.
                double hertz = kLowestD * Math.Pow(2, (double)note.Semitone / Scale.kOctave);
                played[(note.Semitone, note.Length, note.Take)] = clip = Layer.MixTake(note.Take,
                    note.Instrument.Note(hertz, score.SampleAt(note.Length) / (double)Clip.kRate));
            }
            double gain = Clip.Amplitude(note.Gain);
            bus.Add(clip, score.SampleAt(note.Start), gain, gain);
        }
        return bus;
    }

    /// <summary>1 at each stroke of the kick, falling to 0 before the next.</summary>
    private static float[] Ducking(Score score, Note[] notes, int length)
    {
        var ducking = new float[length];
        foreach (var kick in notes.Where(note => note.Instrument == Drums.Kick))
        {
            int at = score.SampleAt(kick.Start);
            // After six time constants the dip is down to about 0.0025, so the rest is skipped.
            for (int i = 0; i < Clip.Samples(kDuckSeconds * 6) && at + i < length; i++)
            {
                double now = (double)i / Clip.kRate;
                // The larger value wins where kicks overlap, which keeps the result within 0 to 1;
                // the short ramp avoids a click.
                ducking[at + i] = Math.Max(ducking[at + i], (float)(Math.Min(1, now / kDuckAttack) * Math.Exp(-now / kDuckSeconds)));
            }
        }
        return ducking;
    }

    private static void Filter(Clip bus, int start, int end, Sweep sweep)
    {
        const int kStep = 32;
        foreach (float[] side in bus.Sides)
        {
            // The filter remembers past samples, so each side needs its own.
            var filter = new Filter();
            for (int i = start; i < end; i++)
            {
                // The cutoff moves by equal ratios: from 200 to 3200 hertz it stands at 800
                // halfway. Both ends must be above 0. Setting it every 32 samples saves work, and
                // the first sample always sets it.
                if ((i - start) % kStep == 0) filter.Set(sweep.From * Math.Pow(sweep.To / sweep.From, (i - start) / (double)(end - start)), 0.9);
                side[i] = (float)filter.Next(side[i], FilterKind.LowPass);
            }
        }
    }

    /// <summary>Answers from side to side, each time softer and duller.</summary>
    private static void Echo(Clip clip, int delay)
    {
        Filter left = new(), right = new();
        left.Set(kEchoHighest, kCentre);
        right.Set(kEchoHighest, kCentre);
        Clip heard = new(clip.Length);
        for (int i = delay; i < clip.Length; i++)
        {
            // The left side hears both inputs as mono plus the right's last answer. Reading heard
            // at i - delay needs a delay above 0 and samples taken in order.
            heard.Left[i] = (float)left.Next((clip.Left[i - delay] + clip.Right[i - delay]) * 0.5 + heard.Right[i - delay] * kEchoFeedback,
                FilterKind.LowPass);
            // The right side hears only the left, at 0.84, so a trip there and back leaves 0.42 *
            // 0.84, about 0.35, before the filters.
            heard.Right[i] = (float)right.Next(heard.Left[i - delay] * kEchoFeedback * 2, FilterKind.LowPass);
        }
        heard.Left.CopyTo(clip.Left, 0);
        heard.Right.CopyTo(clip.Right, 0);
    }

    /// <summary>The loop's first bars are taken from where they come again, with the end still ringing in them.</summary>
    private static Clip Close(Clip mix, int start, int end, int overlap, int coda)
    {
        Clip whole = mix.Cut(0, end + coda).FadeOut((double)coda / Clip.kRate);
        int seam = Clip.Samples(kSeam);
        // The fade starts a seam before the loop, so music has to precede it, and ends a seam
        // early, which keeps the reads from mix inside its length.
        for (int i = start - seam; i < start + overlap - seam; i++)
        {
            // The share climbs from 0 to 1 exactly at start and falls back at the far end. So
            // whole at start equals mix at end, and a jump from the loop's end back to its start
            // carries straight on.
            float share = Math.Clamp(Math.Min(i - start + seam, start + overlap - seam - i) / (float)seam, 0, 1);
            whole.Left[i] += (mix.Left[i + end - start] - whole.Left[i]) * share;
            whole.Right[i] += (mix.Right[i + end - start] - whole.Right[i]) * share;
        }
        return whole;
    }
}
