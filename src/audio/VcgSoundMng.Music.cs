namespace Quorvane.Audio;

public static partial class VcgSoundMng
{
    public static bool IsExistBgm(string key) => false;
    public static void SetTargetBgm(string key) { }
    public static VcgSound? GetBgm() => null;
    public static VcgMusicSpec? GetMusicSpec() => null;
    public static void GetFnamesBgm(VclBuffer<string> buffer) => buffer.Clear();
    public static void LoadBgmOnBackground(string key) { }
    public static bool IsLoadCompletedBgm() => true;
    public static void PlayBgm(bool isToMusicEngine) { }
    public static void PlayBgm(int loop, bool isToMusicEngine) { }
    public static void PlayBgmWithFadeIn(int frames, float fromVol = 0, int loop = -1, bool isToMusicEngine = false) { }
    public static void SetVolBgm(float vol) { }
    public static void FadeBgm(int frames, float destVol) { }
    public static void CancelFadeBgm() { }
    public static void SetTimeBgm(double seconds) { }
    public static void PauseBgm(bool stopAndPlay) { }
    public static void ResumeBgm() { }
    public static void StopBgm() { }
    public static void StopBgmAll() { }
    public static void StopBgmWithFadeOut(int frames, bool isRelease) { }
    public static void ReleaseBgm() { }
    public static void ReleaseBgmAll() { }
    public static void ReleaseBgmWithoutTarget() { }
    public static bool IsPlayingBgm() => false;
    public static bool IsPausedBgm() => false;
    public static bool IsEndBgm() => true;
}
