/*
 * Decides from the system and its environment whether window tests are skipped: a text is the
 * reason, null lets them run.
 */
namespace Quorvane.Tests.Drawing;

internal static class Display
{
    public static string? WhyNot =>
        OperatingSystem.IsMacOS() ? "Windows belong to the process's first thread here, which the test runner keeps."
        : OperatingSystem.IsLinux() && Environment.GetEnvironmentVariable("DISPLAY") is null or "" ? "There is no display."
        : null;
}
