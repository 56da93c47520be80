/*
 * Finds the file name, start time and volume of a piece of music by the key that level scripts
 * use. The lookups by key go through Find and have a fallback, so an unlisted key still works: it
 * is taken as the file name and starts at 0 with volume 100.
 */
namespace Quorvane.Audio;

public static partial class CmnSound
{
    private const int kDefaultVol = 100;

    /// <summary>
    /// The entries below leave StartSec and Vol out, so they start at 0 with full volume.
    /// </summary>
    private readonly record struct Entry(string Key, string FileName, float StartSec = 0, int Vol = kDefaultVol);

    /// <summary>Readable names for the level scripts. A music that isn't listed goes by its file name.</summary>
    private static readonly Entry[] s_music =
    [
        new("TITLE", "bgm_title"),
        new("CHAPTER_01", "bgm_01"),
        new("CHAPTER_02", "bgm_04"),
        new("CHAPTER_03", "bgm_03"),
        new("CHAPTER_04", "bgm_02"),
        new("CHAPTER_05", "bgm_00"),
        new("BOSS", "bgm_boss"),
        new("BOSS_03", "bgm_boss3_black"),
        new("BOSS_05", "bgm_00_black"),
        new("TRUE_01", "bgm_01_black"),
        new("TRUE_02", "bgm_04_black"),
        new("TRUE_03", "bgm_03_black"),
        new("TRUE_04", "bgm_02_black"),
        new("TRUE_05", "bgm_00_true"),
        new("TRUE_BOSS", "bgm_boss_black"),
        new("PRE_01", "bgm_01_pre"),
        new("PRE_02", "bgm_04_pre"),
        new("PRE_03", "bgm_03_pre"),
    ];

    /// <summary>
    /// False for music that is asked for by its file name.
    /// </summary>
    public static bool HasBgm(string key) => Find(key) != null;

    /// <summary>
    /// "BOSS" gives "bgm_boss", and "bgm_boss" gives itself.
    /// </summary>
    public static string GetBgmFileName(string key) => Find(key) is { } entry ? entry.FileName : key;
    public static float GetBgmStartSec(string key) => Find(key)?.StartSec ?? 0;
    public static int GetBgmDefaultVol(string key) => Find(key)?.Vol ?? kDefaultVol;

    public static int GetBgmDefaultVolFromFname(string fname)
    {
        foreach (Entry entry in s_music)
            if (entry.FileName == fname) return entry.Vol;
        return kDefaultVol;
    }

    /// <summary>
    /// Compares exactly, case included; of two equal keys the first wins.
    /// </summary>
    private static Entry? Find(string key)
    {
        foreach (Entry entry in s_music)
            if (entry.Key == key) return entry;
        return null;
    }
}
