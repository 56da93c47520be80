namespace Quorvane.Game;

/// <summary>The bars at which the sections of a music begin, and the bars between which it loops.</summary>
public sealed class GmSoundSections(int loopStart, int loopEnd, int[] bars)
{
    private static readonly GmSoundSections s_boss = new(1, 113, EveryBars(4, 113));
    private static readonly GmSoundSections s_01 = new(17, 177, EveryBars(8, 177));

    private static readonly GmSoundSections s_03 = new(26, 182,
        [1, 9, 18, 26, 34, 42, 50, 58, 66, 75, 83, 91, 99, 107, 115, 123, 132, 141, 149, 157, 165, 174, 182]);

    private static readonly GmSoundSections s_04 = new(17, 175,
        [1, 9, 17, 33, 41, 49, 65, 73, 81, 85, 93, 101, 109, 117, 118, 127, 135, 143, 151, 159, 167, 175]);

    public static GmSoundSections Get(string music) => music switch
    {
        "bgm_01" => s_01,
        "bgm_03" => s_03,
        "bgm_04" => s_04,
        _ => s_boss,
    };

    /// <summary>The next section behind a bar, also as a bar counted on beyond the end of the loop.</summary>
    public (int Bar, int UnrolledBar) FindNext(int bar)
    {
        if (bar >= loopEnd)
        {
            (int next, int unrolled) = FindNext(loopStart);
            return (next, unrolled + loopEnd - loopStart);
        }
        int found = Array.Find(bars, start => start > bar);
        return found == loopEnd ? (loopStart, loopEnd) : (found, found);
    }

    private static int[] EveryBars(int step, int last) =>
        Enumerable.Range(0, (last - 1) / step + 1).Select(i => 1 + i * step).ToArray();
}
