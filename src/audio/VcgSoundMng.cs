using Quorvane.Framework;
using Quorvane.Host;

namespace Quorvane.Audio;

/// <summary>
/// Owns all sounds and passes on at each frame start what was asked of them. The frame loop keeps the game's tasks
/// and the frame start apart, so nothing here needs a lock.
/// </summary>
public static partial class VcgSoundMng
{
    private const string kLowpassCutoff = "LowpassCutoff";
    private const float kLowpassOff = 22000;

    private static AudioDevice? s_device;
    private static float s_master_vol = 1;
    private static float s_master_vol_se = 1;
    private static float s_master_vol_bgm = 1;
    private static float s_lowpass_cutoff = kLowpassOff;

    /// <summary>The output, for those who record what is heard.</summary>
    public static AudioDevice? Device => s_device;

    /// <summary>
    /// Set before the set-up, leaves the loudspeakers alone. The sound then keeps step with the frames, however fast
    /// they come.
    /// </summary>
    public static bool IsSilent { get; set; }

    internal static int FrameCount { get; private set; }

    /// <summary>Joins the frame loop, which must have been set up.</summary>
    public static void SetupSystem()
    {
        s_device = AudioDevice.Open(IsSilent);
        SetupChannels();
        Music.Setup();
        VcgMain.FrameBeginAction.Add(ApplyRequests);
        VcgMain.AfterTasksAction.Add(Update);
    }

    public static void TearDownSystem()
    {
        VcgMain.FrameBeginAction.Remove(ApplyRequests);
        VcgMain.AfterTasksAction.Remove(Update);
        Music.TearDown();
        TearDownMusic();
        TearDownChannels();
        s_device?.Dispose();
        s_device = null;
        s_master_vol = s_master_vol_se = s_master_vol_bgm = 1;
        s_lowpass_cutoff = kLowpassOff;
    }

    /// <summary>Main thread, at the start of each frame: makes heard what was asked for and moves the music's time on.</summary>
    public static void ApplyRequests()
    {
        FrameCount++;
        if (s_device == null) return;
        double elapsed = s_device.Advance();
        s_device.SetVolume(s_master_vol);
        ApplyMusic(s_device);
        ApplyChannels();
        Music.Update(elapsed);
    }

    /// <summary>Update thread, once a frame after the tasks.</summary>
    public static void Update()
    {
        foreach (VcgMusic music in s_musics) music.UpdateFade();
    }

    /// <summary>The volume of everything, 0..1.</summary>
    public static void SetMasterVol(float vol) => s_master_vol = VclMath.Clamp(vol, 0f, 1f);

    /// <summary>Sets a value of the mixer; "LowpassCutoff" in Hz, for the music, is the only one.</summary>
    public static void SetParameter(string name, float value)
    {
        if (name == kLowpassCutoff) s_lowpass_cutoff = Math.Max(value, 0);
    }

    internal static void SetMasterVolSe(float vol) => s_master_vol_se = vol;
    internal static void SetMasterVolBgm(float vol) => s_master_vol_bgm = vol;
}
