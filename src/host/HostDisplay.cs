using System.Runtime.InteropServices;

namespace Quorvane.Host;

/// <summary>Looks for a display before the window library does, which ends the process when there is none.</summary>
internal static class HostDisplay
{
    private const string kNoDisplay = "No display was found: start the game from a graphical desktop.";
    private const string kNoLibrary = "The X11 library is missing: install the package libx11-6.";

    /// <summary>Throws <see cref="HostException"/> when no window could be opened.</summary>
    public static void Require()
    {
        if (!OperatingSystem.IsLinux()) return;
        try
        {
            // Never closed: a display server that loses its only client may restart just when the window comes.
            if (XOpenDisplay(null) == IntPtr.Zero) throw new HostException(kNoDisplay);
        }
        catch (DllNotFoundException)
        {
            throw new HostException(kNoLibrary);
        }
    }

    [DllImport("libX11.so.6")]
    private static extern IntPtr XOpenDisplay(string? name);
}
