namespace Quorvane.Audio;

/// <summary>The game's effects and music by name, with the volumes of the user and of the scene.</summary>
public static partial class CmnSound
{
    private const int kVolMax = 100;
    private const int kDefaultGlobalVol = 70;
    private const float kPercent = 100;

    private static int s_applied_local_vol_se = kVolMax;

    /// <summary>While off, effects that are asked for stay silent; those that sound go on.</summary>
    public static bool EnableSe { get; set; } = true;

    /// <summary>The user's settings in percent.</summary>
    public static int GlobalBgmVol { get; private set; } = kDefaultGlobalVol;
    public static int GlobalSeVol { get; private set; } = kDefaultGlobalVol;

    /// <summary>The scene's share in percent.</summary>
    public static int LocalBgmVol { get; private set; } = kVolMax;

    /// <summary>
    /// The scene's share in percent. Set without being applied, it counts for the effects that are asked for from
    /// then on: so the world can be hushed while the figures around it are heard as ever.
    /// </summary>
    public static int LocalSeVol
    {
        get;
        set
        {
            field = value;
            VcgSoundMng.StartVolSe = s_applied_local_vol_se == 0 ? 1 : value / (float)s_applied_local_vol_se;
        }
    } = kVolMax;

    public static void CreateInstance()
    {
        EnableSe = true;
        ResetTranspose();
        SetAndApplyLocalVolBgm(kVolMax);
        SetAndApplyLocalVolSe(kVolMax);
        SetAndApplyGlobalVolBgm(kDefaultGlobalVol);
        SetAndApplyGlobalVolSe(kDefaultGlobalVol);
    }

    public static void ReleaseInstance() => VcgSoundMng.StopAllSe();

    public static void SetAndApplyGlobalVolBgm(int vol)
    {
        GlobalBgmVol = ClampVol(vol);
        ApplyVolBgm();
    }

    public static void SetAndApplyGlobalVolSe(int vol)
    {
        GlobalSeVol = ClampVol(vol);
        ApplyVolSe();
    }

    public static void SetAndApplyLocalVolBgm(int vol)
    {
        LocalBgmVol = ClampVol(vol);
        ApplyVolBgm();
    }

    public static void SetAndApplyLocalVolSe(int vol)
    {
        s_applied_local_vol_se = ClampVol(vol);
        LocalSeVol = s_applied_local_vol_se;
        ApplyVolSe();
    }

    /// <summary>The volume of the effects asked for from now on; those that sound keep theirs.</summary>
    public static void SetGameSeVol(int vol) => LocalSeVol = ClampVol(vol);

    private static int ClampVol(int vol) => VclMath.Clamp(vol, 0, kVolMax);

    private static void ApplyVolBgm() => VcgSoundMng.SetMasterVolBgm(GlobalBgmVol * LocalBgmVol / (kPercent * kPercent));

    private static void ApplyVolSe() =>
        VcgSoundMng.SetMasterVolSe(GlobalSeVol * s_applied_local_vol_se / (kPercent * kPercent));
}
