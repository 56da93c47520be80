namespace Quorvane.Audio;

/// <summary>How a music is counted and where it loops.</summary>
public sealed record VcgMusicSpec
{
    /// <summary>Offsets are counted at this rate, whatever the rate of the file.</summary>
    public const int kOffsetRate = 22050;

    public static readonly VcgMusicSpec Default = new();

    /// <summary>Beats a minute.</summary>
    public float Tempo { get; init; } = 168;
    public int BeatPerBar { get; init; } = 4;
    public int UnitPerBeat { get; init; } = 4;

    /// <summary>Where bar 0 begins.</summary>
    public int OffsetSamples { get; init; }

    /// <summary>The first sample of the loop part and the one after its last; both 0 when the whole file loops.</summary>
    public int LoopStart { get; init; }
    public int LoopEnd { get; init; }

    public double SecPerBeat => 60 / (double)Tempo;
    public double SecPerUnit => SecPerBeat / UnitPerBeat;
    public double OffsetSeconds => OffsetSamples / (double)kOffsetRate;
}
