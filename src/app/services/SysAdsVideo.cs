using Quorvane.Host;

namespace Quorvane.App;

/// <summary>Reward videos, with the player's consent to them. Main thread.</summary>
public static class SysAdsVideo
{
    private const string kPrefEnabled = "Quorvane.AdEnabled";

    /// <summary>Whether there are videos at all. Nothing that is about them is shown otherwise.</summary>
    public static bool IsSupported => HostVideos.Service != null;

    /// <summary>Whether the player agreed to videos when the service was set up.</summary>
    public static bool EnableVideoAd { get; private set; }

    public static SysAdsVideoDelegate? DelegateObject { get; set; }

    /// <summary>No frame runs while it is true.</summary>
    public static bool IsPlaying { get; private set; }

    public static void Setup(bool isEnabled) => EnableVideoAd = isEnabled;

    public static bool GetAdEnabledConsent() => SysPreference.GetInt(kPrefEnabled, 0) == 1;

    public static void SaveAdEnabledConsent(bool isEnabled)
    {
        SysPreference.SetInt(kPrefEnabled, isEnabled ? 1 : 0);
        SysPreference.Save();
    }

    public static bool CanShow() => HostVideos.Service is { IsReady: true };

    /// <summary>Without a service it ends at once, unseen.</summary>
    public static void Show()
    {
        if (HostVideos.Service is not { } service)
        {
            Finish(false);
            return;
        }
        IsPlaying = true;
        service.Show(Finish);
    }

    private static void Finish(bool isCompleted)
    {
        IsPlaying = false;
        DelegateObject?.DidFinish(isCompleted);
    }
}
