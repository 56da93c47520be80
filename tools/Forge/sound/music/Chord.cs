namespace Quorvane.Forge;

/// <summary>
/// A chord above a step of the scale, in semitones over D, whatever its key. It is written as that step, 1 to 7, with: M major, m minor,
/// s fourth for third, 7 and 9 with those added; b or # before it moves its root.
/// </summary>
internal sealed class Chord
{
    private const int kMajorThird = 4, kMinorThird = 3, kFifth = 7;

    private readonly List<int> m_tones;

    private Chord(List<int> tones) => m_tones = tones;

    public static Chord Read(string text, Scale scale, int tonic)
    {
        int shift = text[0] switch { 'b' => -1, '#' => 1, _ => 0 }, at = shift == 0 ? 0 : 1, step = text[at] - '1';
        int root = scale.At(step) + shift;
        List<int> tones = [root, scale.At(step + 2) + shift, scale.At(step + 4) + shift];
        foreach (char mark in text[(at + 1)..])
        {
            switch (mark)
            {
                case 'M': (tones[1], tones[2]) = (root + kMajorThird, root + kFifth); break;
                case 'm': (tones[1], tones[2]) = (root + kMinorThird, root + kFifth); break;
                case 's': tones[1] = scale.At(step + 3) + shift; break;
                case '7': tones.Add(scale.At(step + 6) + shift); break;
                case '9': tones.Add(scale.At(step + 8) + shift); break;
                default: throw new FormatException($"No chord is written \"{text}\".");
            }
        }
        return new(tones.ConvertAll(tone => tone + tonic));
    }

    /// <summary>The tones one after another from the root up, and on into the next octaves; the root is the first at or above <paramref name="lowest"/>.</summary>
    public int Climb(int number, int lowest) => Fold(m_tones[0], lowest) + m_tones[number % 3] - m_tones[0] + number / 3 * Scale.kOctave;

    /// <summary>All tones within one octave, so that chords follow one another without leaps.</summary>
    public IEnumerable<int> Gather(int lowest) => m_tones.Select(tone => Fold(tone, lowest)).Distinct();

    private static int Fold(int tone, int lowest) => lowest + ((tone - lowest) % Scale.kOctave + Scale.kOctave) % Scale.kOctave;
}
