/*
 * Checks how a VcgUpdateThread and the main thread hand over to each other: Release starts one
 * frame of the callback, and Wait returns when it is done or throws what it threw.
 */
using Quorvane.Framework;

namespace Quorvane.Tests.Framework;

public class VcgUpdateThreadTests
{
    [Fact]
    public void MainAndUpdateThreadTakeTurns()
    {
        int shared = 0; // no lock: the hand-over alone must keep the threads apart
        var thread = new VcgUpdateThread(() =>
        {
            for (int i = 0; i < 50; i++) shared++;
        });
        for (int frame = 1; frame <= 20000; frame++)
        {
            thread.Wait();
            shared++;
            thread.Release();
        }
        thread.Stop();
        // Each frame adds 1 here and 50 over there, 1,020,000 in all. No Wait follows the last
        // Release, so Stop has to let that frame finish.
        Assert.Equal(20000 * 51, shared);
    }

    [Fact]
    public void FailureComesOutOnTheMainThreadOnceAndTheNextFrameRuns()
    {
        int frames = 0;
        var thread = new VcgUpdateThread(() =>
        {
            if (++frames == 1) throw new InvalidOperationException("expected by a test");
        });
        thread.Release();
        Assert.Throws<InvalidOperationException>(thread.Wait);
        thread.Release();
        thread.Wait();
        thread.Stop();
        Assert.Equal(2, frames);
    }
}
