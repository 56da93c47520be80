namespace Quorvane.Forge;

/// <summary>Seven steps above a root. A tune written in steps turns dark or bright with the scale it is sung in.</summary>
internal sealed class Scale(params int[] semitones)
{
    public const int kOctave = 12;
    private const int kStepNum = 7;

    public static readonly Scale Major = new(0, 2, 4, 5, 7, 9, 11), Minor = new(0, 2, 3, 5, 7, 8, 10), Dorian = new(0, 2, 3, 5, 7, 9, 10),
        Phrygian = new(0, 1, 3, 5, 7, 8, 10), Harmonic = new(0, 2, 3, 5, 7, 8, 11);

    /// <summary>Semitones above step 0, the root; any step up or down may be asked for.</summary>
    public int At(int step)
    {
        int octave = (int)Math.Floor((double)step / kStepNum);
        return semitones[step - octave * kStepNum] + octave * kOctave;
    }
}
