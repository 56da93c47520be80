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
            IntPtr display = XOpenDisplay(null);
            if (display == IntPtr.Zero) throw new HostException(kNoDisplay);
            XCloseDisplay(display);
        }
        catch (DllNotFoundException)
        {
            throw new HostException(kNoLibrary);
        }
    }

    [DllImport("libX11.so.6")]
    private static extern IntPtr XOpenDisplay(string? name);

    [DllImport("libX11.so.6")]
    private static extern int XCloseDisplay(IntPtr display);
}
