using System.ComponentModel;
using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Quorvane.Host;

/// <summary>What the operating system knows about its user, and the programs it starts for them.</summary>
public static class HostSystem
{
    private const int kPrimaryLanguageMask = 0x3FF;
    private const int kWindowsJapanese = 0x11;

    private static readonly string[] s_languageVariables = ["LC_ALL", "LC_MESSAGES", "LANG"]; // the first one set counts

    // The program runs without the runtime's culture data, which therefore cannot answer this.
    public static bool IsJapanese => OperatingSystem.IsWindows()
        ? (GetUserDefaultUILanguage() & kPrimaryLanguageMask) == kWindowsJapanese
        : IsJapaneseLocale(s_languageVariables.Select(Environment.GetEnvironmentVariable));

    /// <summary>Shows a page in the user's browser. False when none could be started.</summary>
    public static bool OpenInBrowser(Uri page) => Open(page.AbsoluteUri);

    /// <summary>Shows a folder in the user's file manager. False when none could be started.</summary>
    public static bool OpenFolder(string path) => Directory.Exists(path) && Open(path);

    private static bool Open(string address)
    {
        try
        {
            using Process? program = Process.Start(new ProcessStartInfo(address) { UseShellExecute = true });
            return true;
        }
        catch (Exception e) when (e is Win32Exception or InvalidOperationException or PlatformNotSupportedException)
        {
            return false;
        }
    }

    private static bool IsJapaneseLocale(IEnumerable<string?> locales)
    {
        string locale = locales.FirstOrDefault(value => !string.IsNullOrEmpty(value)) ?? "";
        return locale.Split('_', '.', '@')[0] == "ja";
    }

    [DllImport("kernel32.dll")]
    private static extern ushort GetUserDefaultUILanguage();
}
