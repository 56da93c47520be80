namespace Quorvane.Forge;

/// <summary>The notes that the effects are tuned to, in hertz: all lie in the keys of the music.</summary>
internal static class Tone
{
    public const double D2 = 73.416, A2 = 110, D3 = 146.832, A3 = 220, D4 = 293.665, E4 = 329.628, A4 = 440;
    public const double D5 = 587.33, E5 = 659.255, A5 = 880, D6 = 1174.66, E6 = 1318.51, A6 = 1760, D7 = 2349.32;
}
