/*
 * Feeds the clock that times sounds with even frames and a mixer position that moves in jumps, and
 * checks that the start times stay even and ahead of the mixer.
 */
using Quorvane.Host;

namespace Quorvane.Tests.Host;

public class FrameClockTests
{
    [Fact]
    public void SoundsOfEvenFramesBeginEvenlyAndNeverTooLate()
    {
        const double kBlock = 0.02, kFrame = 1 / 60.0, kTolerance = 0.001;
        var clock = new FrameClock { BlockSeconds = kBlock };
        double last = double.NaN;
        for (int frame = 0; frame < 1200; frame++)
        {
            // Frame 5 gives 0.0833 s, rounded up to 0.10, and frame 6 is 0.10 itself, so the
            // position stands still between them.
            double mixed = Math.Ceiling(frame * kFrame / kBlock) * kBlock; // in whole blocks, always ahead
            clock.Advance(kFrame, mixed);
            if (frame > 300) // it has settled by then
            {
                Assert.Equal(kFrame, clock.Start - last, kTolerance);
                Assert.True(clock.Start > mixed);
            }
            last = clock.Start;
        }
    }
}
