namespace Quorvane.Forge;

/// <summary>
/// A piece of music from bar 0 on, written section by section. From <paramref name="loopStart"/> to the last bar it
/// repeats for ever.
/// </summary>
internal sealed class Score(string key, Scale scale, int loopStart = 1, double tempo = Score.kGameTempo)
{
    public const double kGameTempo = 168;
    public const int kUnitsPerBar = 16, kUnitsPerBeat = 4;

    public readonly List<Note> Notes = [];
    public readonly List<Sweep> Sweeps = [];

    public string Key => key;
    public Scale Scale => scale;
    public double Tempo => tempo;

    /// <summary>One of <see cref="Forge.Tonic"/>.</summary>
    public int Tonic { get; init; }

    /// <summary>No bass goes below it. On a root under D it would lie in the kick, so it starts from B there.</summary>
    public int LowestBass => Tonic < Forge.Tonic.D ? 9 : 0;

    public int LoopStart => loopStart;
    public int BarNum { get; private set; }

    /// <summary>How loud the piece is against the others, in decibels.</summary>
    public double Level { get; init; }

    /// <summary>What stands out in this piece, or back, in decibels against the usual balance.</summary>
    public Dictionary<Instrument, double> Balance { get; init; } = [];

    /// <summary>Every place is rounded once, so that no error adds up over the bars.</summary>
    public int SampleAt(double unit) => (int)Math.Round(unit * 60 * Clip.kRate / (tempo * kUnitsPerBeat));

    /// <summary>Goes on for some bars. One chord a bar; "4:8" lasts eight units. Chords repeat until the bars are full.</summary>
    public Section Section(int bars, string chords)
    {
        var section = new Section(this, BarNum, bars, chords);
        BarNum += bars;
        return section;
    }
}
