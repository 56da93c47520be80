namespace Quorvane.Audio;

/// <summary>
/// Counts the music that was started for it in bars, beats and units. The values named Safe stand still
/// from one frame start to the next, so that the game may read them while it runs.
/// </summary>
public static class Music
{
    public static bool IsInitialized { get; private set; }
    public static bool IsPlaying { get; private set; }
    public static bool IsPlayingSafe { get; private set; }
    public static string MusicNameSafe { get; private set; } = "";

    /// <summary>Units since bar 0.</summary>
    public static float MusicalTimeSafe { get; private set; }

    public static Timing JustSafe { get; private set; }
    public static bool IsJustChangedSafe { get; private set; }
    public static Timing NearSafe { get; private set; }
    public static bool IsNearChangedSafe { get; private set; }

    public static double SecPerBar => VcgMusicSpec.Default.SecPerBeat * VcgMusicSpec.Default.BeatPerBar;
    public static double SecPerBeat => VcgMusicSpec.Default.SecPerBeat;
    public static float Tempo => VcgMusicSpec.Default.Tempo;
    public static int UnitPerBar => VcgMusicSpec.Default.BeatPerBar * VcgMusicSpec.Default.UnitPerBeat;
}
