using System.Globalization;

namespace Quorvane.Forge;

/// <summary>Some bars of a piece with their chords; what is written into it repeats until the bars are full.</summary>
internal sealed class Section
{
    private const int kSoft = -7, kHard = 3, kSungOctave = 3;

    private readonly Score m_score;
    private readonly int m_start, m_length;
    private readonly Chord[] m_chords;

    public Section(Score score, int bar, int bars, string chords)
    {
        m_score = score;
        m_start = bar * Score.kUnitsPerBar;
        m_length = bars * Score.kUnitsPerBar;
        var line = new List<Chord>();
        foreach (var (name, length) in Words(chords, Score.kUnitsPerBar)) line.AddRange(Enumerable.Repeat(Chord.Read(name, score.Scale, score.Tonic),
            (int)length));
        m_chords = [.. line];
    }

    /// <summary>
    /// A rhythm on the chords, one sign a unit: 0 to 9 the chord's tones from the root up, x all of them, o softly, X hard,
    /// - holds on, . rests. Drums know x, o and X.
    /// </summary>
    public Section Play(Instrument instrument, string rhythm, int octave = 0, double gain = 0)
    {
        string signs = rhythm.Replace(" ", "");
        for (int at = 0; at < m_length; at++)
        {
            char sign = signs[at % signs.Length];
            if (sign is '.' or '-') continue;
            int length = 1;
            while (at + length < m_length && signs[(at + length) % signs.Length] == '-') length++;
            double loud = gain + Loudness(sign);
            Chord chord = m_chords[at % m_chords.Length];
            int lowest = Math.Max(instrument.Lowest + octave * Scale.kOctave, m_score.LowestBass);
            if (instrument.IsDrum) Add(instrument, at, length, 0, loud);
            else if (char.IsDigit(sign)) Add(instrument, at, length, chord.Climb(sign - '0', lowest), loud);
            else
                foreach (int tone in chord.Gather(lowest)) Add(instrument, at, length, tone, loud);
        }
        return this;
    }

    /// <summary>Drums; the last bar has a rhythm of its own that leads on.</summary>
    public Section Beat(Beat beat, Beat? ending = null)
    {
        int turn = ending == null ? m_length : m_length - Score.kUnitsPerBar;
        var drummer = new Drummer(m_start + m_score.Key.Sum(letter => letter));
        foreach (Note stroke in drummer.Play(beat, 0, turn, isEnding: false)) Add(stroke);
        if (ending != null)
            foreach (Note stroke in drummer.Play(ending, turn, m_length, isEnding: true)) Add(stroke);
        return this;
    }

    /// <summary>
    /// A tune in steps of the scale: ' an octave up, , one down, b and # before the step, "5:6" lasts six units and so do all after it,
    /// "-" rests. It fills whole bars.
    /// </summary>
    public Section Sing(Instrument instrument, string tune, int octave = 0, double gain = 0, int late = 0)
    {
        for (double at = late * Score.kUnitsPerBar; at < m_length;)
        {
            double begin = at;
            foreach (var (name, length) in Words(tune, 4))
            {
                if (name != "-" && at < m_length) Add(instrument, at, length, Pitch(name) + octave * Scale.kOctave, gain);
                at += length;
            }
            if ((at - begin) % Score.kUnitsPerBar != 0) throw new FormatException($"{m_score.Key}: \"{tune}\" lasts {(at - begin) / Score.kUnitsPerBar} bars.");
        }
        return this;
    }

    /// <summary>Two voices talk: the bars of a tune go to one and the other in turn.</summary>
    public Section Talk(Instrument caller, Instrument answerer, string tune)
    {
        string[] bars = tune.Split('|');
        return Sing(caller, Turns(0)).Sing(answerer, Turns(1));

        string Turns(int whose) => string.Join('|', bars.Select((bar, i) => i % 2 == whose ? bar : $" -:{Score.kUnitsPerBar} "));
    }

    /// <summary>A single stroke at the beginning.</summary>
    public Section Hit(params Instrument[] drums)
    {
        foreach (var drum in drums) Add(drum, 0, 1, 0, 0);
        return this;
    }

    /// <summary>A sound that lasts the last bars and ends with the section.</summary>
    public Section Rise(Instrument instrument, int bars = 2)
    {
        int length = bars * Score.kUnitsPerBar;
        Add(instrument, m_length - length, length, 0, 0);
        return this;
    }

    /// <summary>Moves the filter over the instruments from the section's beginning to its end.</summary>
    public Section Open(double from, double to, params Instrument[] instruments)
    {
        foreach (var instrument in instruments) m_score.Sweeps.Add(new(instrument, m_start, m_start + m_length, from, to));
        return this;
    }

    /// <summary>What a sign of a rhythm adds, in decibels.</summary>
    public static double Loudness(char sign) => sign switch { 'o' => kSoft, 'X' => kHard, _ => 0 };

    private void Add(Instrument instrument, double at, double length, int semitone, double gain) =>
        Add(new(instrument, at, length, semitone, gain));

    private void Add(Note note) => m_score.Notes.Add(note with { Start = m_start + note.Start });

    private int Pitch(string name)
    {
        int shift = name[0] switch { 'b' => -1, '#' => 1, _ => 0 }, octaves = name.Count(c => c == '\'') - name.Count(c => c == ',');
        return m_score.Scale.At(name[shift == 0 ? 0 : 1] - '1') + shift + m_score.Tonic + (octaves + kSungOctave) * Scale.kOctave;
    }

    private static IEnumerable<(string Name, double Length)> Words(string text, double length)
    {
        foreach (string word in text.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            if (word == "|") continue;
            string[] parts = word.Split(':');
            if (parts.Length == 2) length = double.Parse(parts[1], CultureInfo.InvariantCulture);
            yield return (parts[0], length);
        }
    }
}
