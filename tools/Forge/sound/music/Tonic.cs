namespace Quorvane.Forge;

/// <summary>
/// The tones on which pieces stand, in semitones over D. All keys used hold D, E and A, the tones of the pickups; where the
/// leading tone would rub against them, a piece does without it.
/// </summary>
internal static class Tonic
{
    public const int A = -5, B = -3, CSharp = -1, D = 0, E = 2, FSharp = 4, G = 5;
}
