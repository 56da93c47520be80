namespace Quorvane.Audio;

/// <summary>How a music is counted and where it loops.</summary>
public sealed record VcgMusicSpec
{
    /// <summary>Offsets are counted at this rate, whatever the rate of the file.</summary>
    public const int kOffsetRate = 22050;

    public static readonly VcgMusicSpec Default = new();

    /// <summary>Beats a minute.</summary>
    public float Tempo { get; private set; } = 168;
    public int BeatPerBar { get; private set; } = 4;
    public int UnitPerBeat { get; private set; } = 4;

    /// <summary>Where bar 0 begins.</summary>
    public int OffsetSamples { get; private set; }

    /// <summary>The first sample of the loop part and the one after its last; both 0 when the whole file loops.</summary>
    public int LoopStart { get; private set; }
    public int LoopEnd { get; private set; }

    public int UnitPerBar => BeatPerBar * UnitPerBeat;
    public double SecPerBeat => 60 / (double)Tempo;
    public double SecPerBar => SecPerBeat * BeatPerBar;
    public double SecPerUnit => SecPerBeat / UnitPerBeat;
    public double OffsetSeconds => OffsetSamples / (double)kOffsetRate;

    /// <summary>Reads lines of the form name=value; throws <see cref="InvalidDataException"/> for values that can't be counted with.</summary>
    public static VcgMusicSpec Read(string path)
    {
        var spec = new VcgMusicSpec();
        foreach (string line in File.ReadLines(path))
        {
            string[] parts = line.Split('=', StringSplitOptions.TrimEntries);
            if (parts.Length == 2 && !spec.Set(parts[0], parts[1]))
                throw new InvalidDataException($"{Path.GetFileName(path)} says {line}.");
        }
        return spec;
    }

    private bool Set(string name, string value)
    {
        if (name == "tempo")
        {
            bool isTempo = float.TryParse(value, out float tempo) && tempo > 0 && float.IsFinite(tempo);
            if (isTempo) Tempo = tempo;
            return isTempo;
        }

        if (!int.TryParse(value, out int number)) return false;
        switch (name)
        {
            case "beats_per_bar": BeatPerBar = number; return number > 0;
            case "units_per_beat": UnitPerBeat = number; return number > 0;
            case "offset_samples": OffsetSamples = number; return true;
            case "loop_start": LoopStart = number; return true;
            case "loop_end": LoopEnd = number; return true;
            default: return true;
        }
    }
}
