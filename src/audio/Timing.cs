namespace Quorvane.Audio;

/// <summary>A place in the music: bar, beat within the bar and unit within the beat, all counted from 0.</summary>
public readonly record struct Timing(int Bar, int Beat, int Unit);
