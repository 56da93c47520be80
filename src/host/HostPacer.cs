using System.Diagnostics;
using Raylib_cs;

namespace Quorvane.Host;

/// <summary>
/// Shows the pictures and gives the program its even steps: in step with the display when its rate allows, else by
/// a clock. The processor sleeps while it waits.
/// </summary>
public static class HostPacer
{
    private const double kPollInterval = 0.002;
    private const double kShortestStep = 0.9; // of a step; lets the driver's queue fill up until it makes us wait

    private static readonly HostPictureHold s_hold = new();
    private static int s_stepsPerSecond = 60;
    private static HostStepClock s_clock = new(1.0 / 60);
    private static HostDisplayRhythm s_rhythm = new(1.0 / 60);
    private static int s_pictures; // of the display for each step; 0 while the clock rules
    private static double s_lastStep;

    public static int StepsPerSecond
    {
        get => s_stepsPerSecond;
        set
        {
            s_stepsPerSecond = value;
            s_clock = new HostStepClock(Step);
            s_rhythm = new HostDisplayRhythm(Step);
        }
    }

    private static double Step => 1.0 / s_stepsPerSecond;

    private static double Now => Stopwatch.GetTimestamp() / (double)Stopwatch.Frequency;

    /// <summary>Chooses the rhythm; again whenever the window may have come to another display.</summary>
    public static void Restart()
    {
        int rate = HostWindow.RefreshRate;
        s_pictures = HostDisplayRhythm.PicturesPerStep(rate, s_stepsPerSecond);
        HostWindow.SetVerticalSync(rate >= s_stepsPerSecond - 1); // a slower display would slow the game
        s_rhythm.Restart();
        s_clock.Restart(Now);
        s_lastStep = Now;
    }

    /// <summary>Shows what was drawn and returns when the next step is due.</summary>
    public static void ShowAndWait()
    {
        if (s_pictures > 0) FollowDisplay();
        else FollowClock();
        s_lastStep = Now;
        HostInput.Poll();
    }

    private static void FollowDisplay()
    {
        s_hold.Show(s_pictures);
        WaitUntil(s_lastStep + Step * kShortestStep);
        if (s_rhythm.Keeps(Now)) return;
        s_pictures = 0;
        HostWindow.SetVerticalSync(false);
        s_clock.Restart(Now);
    }

    private static void FollowClock()
    {
        HostWindow.Swap();
        WaitUntil(s_clock.TakeNext(Now));
    }

    private static void WaitUntil(double due)
    {
        for (double left = due - Now; left > 0; left = due - Now)
        {
            Raylib.WaitTime(Math.Min(left, kPollInterval));
            HostInput.Poll();
        }
    }
}
