using Quorvane.Host;

namespace Quorvane.Core;

/// <summary>The application's version and its addresses. Pages open on the main thread.</summary>
public static class VclAppSpec
{
    private static string s_version = "";
    private static string s_shareUrl = "";
    private static string s_privacyPolicyUrl = "";
    private static string s_storeUrl = "";

    /// <summary>What shows a page; replaceable, so that tests open no browser.</summary>
    public static Action<Uri> OpenHandler { get; set; } = page => HostSystem.OpenInBrowser(page);

    public static void Setup(string version, string shareUrl, string privacyPolicyUrl, string storeUrl)
    {
        s_version = version;
        s_shareUrl = shareUrl;
        s_privacyPolicyUrl = privacyPolicyUrl;
        s_storeUrl = storeUrl;
    }

    public static string GetFullAppVersionName() => s_version;

    public static string GetShareURL() => s_shareUrl.Length > 0 ? s_shareUrl : s_storeUrl;

    public static string GetPrivacyPolicyURL() => s_privacyPolicyUrl;

    public static void OpenMyAppInAppStore() => OpenURL(s_storeUrl);

    /// <summary>
    /// Opens secure web pages only: the system would start a program for any other kind of address.
    /// </summary>
    public static void OpenURL(string? address)
    {
        if (Uri.TryCreate(address, UriKind.Absolute, out Uri? page) && page.Scheme == Uri.UriSchemeHttps)
            OpenHandler(page);
    }
}
