namespace Quorvane.Audio;

/// <summary>Musical arithmetic.</summary>
public static class VcgSoundMisc
{
    private const int kSemitoneMax = 12;

    /// <summary>Pitch factors of -12 to +12 semitones; the index is semitones + 12.</summary>
    public static readonly float[] kPitchTable = MakePitchTable();

    public static double CalcSeconds(double bpm, double beats) => beats * 60 / bpm;

    /// <summary>The pitch factor of a shift; what lies beyond an octave sounds as the octave.</summary>
    public static float GetPitch(int semitones) =>
        kPitchTable[VclMath.Clamp(semitones, -kSemitoneMax, kSemitoneMax) + kSemitoneMax];

    private static float[] MakePitchTable()
    {
        var table = new float[2 * kSemitoneMax + 1];
        for (int i = 0; i < table.Length; i++) table[i] = (float)Math.Pow(2, (i - kSemitoneMax) / 12.0);
        return table;
    }
}
