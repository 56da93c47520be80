namespace Quorvane.Tests.Drawing;

/// <summary>A test that needs a window. The test script brings a display where there is none.</summary>
public sealed class DisplayFactAttribute : FactAttribute
{
    public DisplayFactAttribute() => Skip = Display.WhyNot;
}

public sealed class DisplayTheoryAttribute : TheoryAttribute
{
    public DisplayTheoryAttribute() => Skip = Display.WhyNot;
}

internal static class Display
{
    public static string? WhyNot =>
        OperatingSystem.IsMacOS() ? "Windows belong to the process's first thread here, which the test runner keeps."
        : OperatingSystem.IsLinux() && Environment.GetEnvironmentVariable("DISPLAY") is null or "" ? "There is no display."
        : null;
}
