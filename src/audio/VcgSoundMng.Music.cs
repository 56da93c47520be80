using Quorvane.Host;

namespace Quorvane.Audio;

// Music goes by its key, the name of its file without folder and extension. Most orders are for the current music
// and do nothing when there is none.
public static partial class VcgSoundMng
{
    private static readonly List<VcgMusic> s_musics = [];
    private static VcgMusic? s_bgm;

    /// <summary>Whether it is loaded or being loaded.</summary>
    public static bool IsExistBgm(string key) => FindMusic(key) != null;

    /// <summary>Makes that music current, or none when it isn't loaded.</summary>
    public static void SetTargetBgm(string key) => s_bgm = FindMusic(key);

    public static VcgSound? GetBgm() => GetCurrent();
    public static VcgMusicSpec? GetMusicSpec() => GetCurrent()?.Spec;

    public static void GetFnamesBgm(VclBuffer<string> buffer)
    {
        buffer.Clear();
        foreach (VcgMusic music in s_musics)
            if (!IsGone(music)) buffer.Add(music.GetKeyName());
    }

    /// <summary>Begins to load a music and makes it current; nothing when it is there already.</summary>
    public static void LoadBgmOnBackground(string key)
    {
        if (s_device == null || IsExistBgm(key)) return;
        var music = new VcgMusic(GetKey(key));
        music.LoadOnBackground(s_device);
        s_musics.Add(music);
        s_bgm = music;
    }

    /// <summary>To its end, so that it can start anywhere. From its beginning it plays much sooner.</summary>
    public static bool IsLoadCompletedBgm() => GetCurrent() is not ({ IsLoading: true } or { HasLoader: true });

    public static void PlayBgm(bool isToMusicEngine) => PlayBgm(-1, isToMusicEngine);

    /// <summary>
    /// Plays the loop part that many times and then the rest, or for ever below 1.
    /// A music that is still being loaded starts when it has come.
    /// </summary>
    public static void PlayBgm(int loop, bool isToMusicEngine)
    {
        if (GetCurrent() is not { } music) return;
        music.PlayMusic(loop);
        if (isToMusicEngine) Music.Follow(music);
        else if (Music.IsFollowing(music)) Music.Follow(null);
    }

    public static void PlayBgmWithFadeIn(int frames, float fromVol = 0, int loop = -1, bool isToMusicEngine = false)
    {
        PlayBgm(loop, isToMusicEngine);
        GetCurrent()?.FadeIn(frames, fromVol);
    }

    public static void SetVolBgm(float vol) => GetCurrent()?.SetVol(vol);

    /// <summary>Leads to that volume and plays on.</summary>
    public static void FadeBgm(int frames, float destVol) => GetCurrent()?.Fade(frames, destVol);

    /// <summary>Ends a fade where it stands. One that would have stopped the music stops it.</summary>
    public static void CancelFadeBgm() => GetCurrent()?.CancelFade();

    public static void SetTimeBgm(double seconds) => GetCurrent()?.ApplyTime(seconds);

    /// <summary>Either way the position is kept to the sample.</summary>
    public static void PauseBgm(bool stopAndPlay) => GetCurrent()?.Pause();

    public static void ResumeBgm() => GetCurrent()?.Resume();
    public static void StopBgm() => GetCurrent()?.StopMusic();

    public static void StopBgmAll()
    {
        foreach (VcgMusic music in s_musics) music.StopMusic();
    }

    /// <summary>Fades to silence, then stops and, when asked, releases; at once below 1 frame.</summary>
    public static void StopBgmWithFadeOut(int frames, bool isRelease) => GetCurrent()?.FadeOut(frames, isRelease);

    public static void ReleaseBgm()
    {
        GetCurrent()?.Release();
        s_bgm = null;
    }

    public static void ReleaseBgmAll()
    {
        foreach (VcgMusic music in s_musics) music.Release();
        s_bgm = null;
    }

    public static void ReleaseBgmWithoutTarget()
    {
        VcgMusic? current = GetCurrent();
        foreach (VcgMusic music in s_musics)
            if (music != current) music.Release();
    }

    /// <summary>As of the last frame start. A music that fades to its end no longer counts.</summary>
    public static bool IsPlayingBgm() => GetCurrent() is { IsPlaying: true, IsEnding: false };

    public static bool IsPausedBgm() => GetCurrent() is { IsPaused: true };
    public static bool IsEndBgm() => !IsPlayingBgm() && !IsPausedBgm();

    private static string GetKey(string name) => Path.GetFileNameWithoutExtension(name);

    private static VcgMusic? FindMusic(string name)
    {
        string key = GetKey(name);
        foreach (VcgMusic music in s_musics)
            if (music.GetKeyName() == key && !IsGone(music)) return music;
        return null;
    }

    private static VcgMusic? GetCurrent() => s_bgm != null && !IsGone(s_bgm) ? s_bgm : null;

    private static bool IsGone(VcgMusic music) => music.IsReleased || music.IsFailed;

    private static void ApplyMusic(AudioDevice device)
    {
        for (int i = s_musics.Count - 1; i >= 0; i--)
        {
            VcgMusic music = s_musics[i];
            if (IsGone(music) && !music.HasLoader)
            {
                music.Free();
                s_musics.RemoveAt(i);
                continue;
            }
            music.TakeLoadedClip(device);
            music.Source?.SetLowpass(s_lowpass_cutoff);
            music.Apply(s_master_vol_bgm);
            music.CountPasses();
        }
    }

    private static void TearDownMusic()
    {
        ReleaseBgmAll();
        foreach (VcgMusic music in s_musics) music.Free();
        s_musics.Clear();
    }
}
