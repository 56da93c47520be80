namespace Quorvane.Audio;

/// <summary>The game's effects and music by name, with the volumes of the user and of the scene.</summary>
public static partial class CmnSound
{
    /// <summary>While off, effects that are asked for stay silent; those that sound go on.</summary>
    public static bool EnableSe { get; set; } = true;

    /// <summary>The user's settings in percent.</summary>
    public static int GlobalBgmVol { get; private set; } = 70;
    public static int GlobalSeVol { get; private set; } = 70;

    /// <summary>The scene's shares in percent.</summary>
    public static int LocalBgmVol { get; private set; } = 100;
    public static int LocalSeVol { get; set; } = 100;

    public static void CreateInstance() { }
    public static void ReleaseInstance() { }

    /// <summary>Reads all effects. Those that are missing stay silent.</summary>
    public static void LoadSe() { }

    public static void SetAndApplyGlobalVolBgm(int vol) => GlobalBgmVol = VclMath.Clamp(vol, 0, 100);
    public static void SetAndApplyGlobalVolSe(int vol) => GlobalSeVol = VclMath.Clamp(vol, 0, 100);
    public static void SetAndApplyLocalVolBgm(int vol) => LocalBgmVol = VclMath.Clamp(vol, 0, 100);
    public static void SetAndApplyLocalVolSe(int vol) => LocalSeVol = VclMath.Clamp(vol, 0, 100);

    /// <summary>The volume of the effects asked for from now on; those that sound keep theirs.</summary>
    public static void SetGameSeVol(int vol) => LocalSeVol = VclMath.Clamp(vol, 0, 100);

    public static void PlaySe(CmnSeType type) { }
    public static void PlaySe(CmnSeType type, float vol) { }

    /// <summary>Waits for the music's next unit or beat, and <paramref name="interval"/> further ones.</summary>
    public static void PlaySe(CmnSeType type, VcgSEPlayType playType, int interval) { }

    /// <summary>Plays only while fewer than <paramref name="limit"/> effects sound.</summary>
    public static void PlaySeWithLimit(CmnSeType type, int limit) { }

    /// <summary>
    /// Raises the effect by semitones. A negative number takes the effect's own step, which rises with each play
    /// until none came for <paramref name="timerMax"/> frames (below 0: for a second).
    /// </summary>
    public static void PlayTransposeSe(CmnSeType type, int transpose, int timerMax = -1) { }

    public static void UpdateTransposeTimer(float elapsed) { }
    public static void ResetTranspose() { }
    public static void StopSe(CmnSeType type) { }

    /// <summary>The effect's own sound, which loops and counted requests use.</summary>
    public static VcgSound GetSound(CmnSeType type) => s_silence;

    private static readonly VcgSound s_silence = new();
}
