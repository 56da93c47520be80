namespace Quorvane.Forge;

/// <summary>
/// A voice of the band: how it sounds for a pitch and a time, and its place in the mix. <paramref name="Level"/> is how loud it is
/// heard in a piece while it plays, so that the balance holds whatever it plays there.
/// </summary>
internal sealed record Instrument(string Name, double Level, Func<double, double, Layer[]> Note)
{
    /// <summary>Chords are laid out from this many semitones above the D below the bass.</summary>
    public int Lowest { get; init; } = 24;

    /// <summary>Drums are struck: they know neither pitch nor length.</summary>
    public bool IsDrum { get; init; }

    /// <summary>What of it goes to the echo and to the room, in decibels.</summary>
    public double Echo { get; init; } = -60;
    public double Room { get; init; } = -60;

    /// <summary>How far it makes way for each kick: 0 not at all, 1 down to silence.</summary>
    public double Duck { get; init; }
}
