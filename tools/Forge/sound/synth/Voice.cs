namespace Quorvane.Forge;

/// <summary>A voice without words: the buzz of vocal cords through the three resonances that tell vowels apart.</summary>
internal static class Voice
{
    private const int kResonanceNum = 3;

    private static readonly double[] s_levels = [0, -7, -14], s_sharpness = [7, 10, 13];

    private static readonly Dictionary<char, double[]> s_vowels = new()
    {
        ['a'] = [800, 1250, 2700], ['e'] = [480, 1900, 2600], ['i'] = [300, 2250, 3000], ['o'] = [460, 850, 2600], ['u'] = [330, 720, 2500],
    };

    /// <summary>Glides evenly through the vowels.</summary>
    public static Layer[] Sing(string vowels, double seconds, Curve hertz) =>
        [.. Enumerable.Range(0, kResonanceNum).Select(i => Layer.Saw(hertz)
            .Shape((0, 0), (0.04, 1), (seconds * 0.7, 0.8), (seconds, 0))
            .BandPass(Resonance(vowels, i, seconds), s_sharpness[i]).Gain(s_levels[i]))];

    private static Curve Resonance(string vowels, int number, double seconds) => Curve.Glides(
        [.. vowels.Select((vowel, i) => (seconds * (i + 0.3) / vowels.Length, s_vowels[vowel][number]))]);
}
