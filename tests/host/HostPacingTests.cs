/*
 * Checks the timing of game steps against displays and clocks with made-up times, so no test
 * waits. It covers which refresh rates can carry 60 steps a second, how the step clock handles
 * lateness, and when a display is found not to keep the rhythm.
 */
using Quorvane.Host;

namespace Quorvane.Tests.Host;

public class HostPacingTests
{
    private const double kStep = 1.0 / 60;

    [Theory]
    [InlineData(60, 1)]
    [InlineData(59, 1)] // 59.94, cut by the system
    [InlineData(119, 2)]
    [InlineData(120, 2)]
    [InlineData(240, 4)]
    [InlineData(61, 0)]
    [InlineData(50, 0)]
    [InlineData(75, 0)]
    [InlineData(144, 0)]
    [InlineData(0, 0)] // unknown
    public void DisplayGivesTheBeatOnlyWhenItsRateFits(int refreshRate, int picturesPerStep) =>
        Assert.Equal(picturesPerStep, HostDisplayRhythm.PicturesPerStep(refreshRate, 60));

    [Fact]
    public void ClockKeepsItsGridThroughLateStepsAndDropsADebtItCannotPay()
    {
        var clock = new HostStepClock(kStep);
        clock.Restart(100);
        double now = 100;
        for (int step = 1; step <= 36000; step++)
        {
            double due = clock.TakeNext(now);
            Assert.Equal(100 + step * kStep, due, 6); // ten minutes without drift
            // Every seventh step ends 2.5 steps late. The next two are then already due and are
            // taken without waiting, and the third is on time again, so the grid never moves.
            now = Math.Max(now, due) + (step % 7 == 0 ? 2.5 * kStep : 0.0003);
        }

        // A second is 60 steps of debt. The clock gives it up and starts a new grid at the present
        // moment.
        now += 1; // the machine slept
        Assert.Equal(now, clock.TakeNext(now));
        Assert.Equal(now + kStep, clock.TakeNext(now), 6);
    }

    [Theory]
    [InlineData(1.0, true)]
    [InlineData(0.9, false)] // the driver does not wait
    [InlineData(1.2, false)] // really 50 Hz
    public void RhythmIsJudgedByWhatTheDisplayDoes(double stepsApart, bool expected)
    {
        var rhythm = new HostDisplayRhythm(kStep);
        double now = 0;
        bool keeps = true;
        for (int i = 0; i < 150; i++)
        {
            now += i % 20 == 0 ? 10 * kStep : stepsApart * kStep; // hitches excuse nothing and spoil nothing
            // A single refusal sticks, so the first row passes only if the hitches of ten steps
            // never cause one.
            keeps &= rhythm.Keeps(now);
        }
        Assert.Equal(expected, keeps);
    }
}
