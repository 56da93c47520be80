namespace Quorvane.App;

/// <summary>
/// Reward videos. No service offers them on a desktop, so none is ever ready, and one that is asked for all the same
/// fails. Main thread.
/// </summary>
public static class SysAdsVideo
{
    private const string kPrefEnabled = "com.plovex.Zel9q2.AdEnabled";

    /// <summary>Whether the player agreed to videos when the service was set up.</summary>
    public static bool EnableVideoAd { get; private set; }

    public static SysAdsVideoDelegate? DelegateObject { get; set; }

    /// <summary>No frame runs while it is true.</summary>
    public static bool IsPlaying => false;

    public static void Setup(bool isEnabled) => EnableVideoAd = isEnabled;

    public static bool GetAdEnabledConsent() => SysPreference.GetInt(kPrefEnabled, 0) == 1;

    public static void SaveAdEnabledConsent(bool isEnabled)
    {
        SysPreference.SetInt(kPrefEnabled, isEnabled ? 1 : 0);
        SysPreference.Save();
    }

    public static bool CanShow() => false;

    public static void Show() => DelegateObject?.DidFinish(false);
}
