using Raylib_cs;

namespace Quorvane.Host;

/// <summary>
/// The one window of the program: a portrait of fixed size, chosen once from the monitor's height.
/// All calls belong to the main thread.
/// </summary>
public static class HostWindow
{
    /// <summary>Overrides the chosen size, written as 640x1136. The nearest size that fits the monitor and can be read is taken.</summary>
    public const string kSizeVariable = "QUORVANE_WINDOW";

    // The view is 320 x 568; every multiple of this step shows it undistorted on even pixels.
    private const int kStepWidth = 80;
    private const int kStepHeight = 142;
    private const int kSmallestSteps = 4;
    private const int kRoomForFrame = 80; // title bar and task bar

    private static readonly Vector2 s_smallest = new Vector2(kStepWidth, kStepHeight) * kSmallestSteps;

    /// <summary>Opens the window. Throws <see cref="HostException"/> with one plain sentence when it cannot.</summary>
    public static void Open(string title, Vector2? size = null, bool visible = true)
    {
        if (IsOpen) throw new InvalidOperationException("The window is open already.");
        HostDisplay.Require();

        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetConfigFlags(ConfigFlags.HiddenWindow);
        Raylib.InitWindow(kStepWidth * kSmallestSteps, kStepHeight * kSmallestSteps, title);
        if (!Raylib.IsWindowReady())
            throw new HostException("Cannot open a window: no display with OpenGL 3.3 was found.");

        Rlgl.SetBlendMode(BlendMode.Alpha); // the library takes the blend of the last window for that of this one
        Raylib.SetExitKey(KeyboardKey.Null); // Escape is the back key
        Vector2 chosen = size ?? SizeFromEnvironment() ?? SizeForMonitor();
        Resize((int)chosen.X, (int)chosen.Y);
        if (visible) Raylib.ClearWindowState(ConfigFlags.HiddenWindow);
    }

    public static void Close()
    {
        if (IsOpen) Raylib.CloseWindow();
    }

    public static bool IsOpen => Raylib.IsWindowReady();

    /// <summary>The window in the system's units, in which the mouse is measured.</summary>
    public static Vector2 Size => new(Raylib.GetScreenWidth(), Raylib.GetScreenHeight());

    /// <summary>The picture in pixels. Larger than <see cref="Size"/> on some high-density displays.</summary>
    public static Vector2 RenderSize => new(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());

    public static int RefreshRate => Raylib.GetMonitorRefreshRate(Raylib.GetCurrentMonitor());

    public static bool IsFocused => Raylib.IsWindowFocused();

    public static bool IsMinimized => Raylib.IsWindowMinimized();

    /// <summary>True once the player asked to close the window; stays true.</summary>
    public static bool IsCloseAsked { get; private set; }

    public static string Clipboard
    {
        get => Raylib.GetClipboardText_();
        set => Raylib.SetClipboardText(value);
    }

    /// <summary>Takes in the system's events; input and focus change only here.</summary>
    public static void Poll()
    {
        Raylib.PollInputEvents();
        IsCloseAsked |= Raylib.WindowShouldClose();
    }

    /// <summary>Shows what was drawn.</summary>
    public static void Swap() => Raylib.SwapScreenBuffer();

    /// <summary>Lets <see cref="Swap"/> wait for the display, or not.</summary>
    public static void SetVerticalSync(bool on)
    {
        if (on) Raylib.SetWindowState(ConfigFlags.VSyncHint);
        else Raylib.ClearWindowState(ConfigFlags.VSyncHint);
    }

    /// <summary>Paths of files dropped on the window since the last call.</summary>
    public static string[] TakeDroppedFiles() => Raylib.IsFileDropped() ? Raylib.GetDroppedFiles() : [];

    private static Vector2 SizeForMonitor()
    {
        int monitor = Raylib.GetCurrentMonitor();
        int steps = Math.Min(
            (Raylib.GetMonitorHeight(monitor) - kRoomForFrame) / kStepHeight,
            Raylib.GetMonitorWidth(monitor) / kStepWidth);
        steps = Math.Max(steps, kSmallestSteps);
        return new Vector2(kStepWidth, kStepHeight) * steps;
    }

    private static Vector2? SizeFromEnvironment()
    {
        string? text = Environment.GetEnvironmentVariable(kSizeVariable);
        if (string.IsNullOrEmpty(text)) return null;
        string[] sides = text.Split('x');
        if (sides.Length == 2 && int.TryParse(sides[0], out int width) && int.TryParse(sides[1], out int height))
        {
            int monitor = Raylib.GetCurrentMonitor();
            var largest = new Vector2(Raylib.GetMonitorWidth(monitor), Raylib.GetMonitorHeight(monitor));
            return Vector2.Max(Vector2.Min(new Vector2(width, height), largest), s_smallest);
        }
        Console.Error.WriteLine($"{kSizeVariable} is written as 640x1136, not {text}: the window takes its usual size.");
        return null;
    }

    private static void Resize(int width, int height)
    {
        int monitor = Raylib.GetCurrentMonitor();
        Vector2 corner = Raylib.GetMonitorPosition(monitor);
        Raylib.SetWindowSize(width, height);
        Raylib.SetWindowPosition(
            (int)corner.X + Math.Max(0, (Raylib.GetMonitorWidth(monitor) - width) / 2),
            (int)corner.Y + Math.Max(0, (Raylib.GetMonitorHeight(monitor) - height) / 2));
        Raylib.PollInputEvents(); // the new size arrives as an event
        Swap(); // some drivers keep a picture of the old size until it has been shown
    }
}
