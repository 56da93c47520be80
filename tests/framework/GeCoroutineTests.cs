/*
 * Checks the order of work that GeCoroutine does before the main loop: hooks, then posted actions,
 * then one step of each routine. All of them append to m_log, and RunFrame returns what a single
 * frame added.
 */
using System.Collections;
using Quorvane.Framework;

namespace Quorvane.Tests.Framework;

public sealed class GeCoroutineTests : IDisposable
{
    private readonly List<string> m_log = [];

    /// <summary>
    /// The queues are static and would otherwise carry over into the next test.
    /// </summary>
    public void Dispose() => GeCoroutine.TearDownSystem();

    private string RunFrame()
    {
        m_log.Clear();
        GeCoroutine.RunPreMainLoop();
        return string.Join(" ", m_log);
    }

    [Fact]
    public void HooksRunFirstAndWorkPostedByWorkWaitsForTheNextFrame()
    {
        Action again = () => m_log.Add("again");
        // The inner post happens while the queue is being worked off, so it shows up in the second
        // frame. The same delegate posted twice also runs twice.
        GeCoroutine.RunOnMainThread(() => { m_log.Add("work"); GeCoroutine.RunOnMainThread(again); });
        GeCoroutine.RunOnMainThread(again);
        GeCoroutine.RunOnMainThread(again);
        GeCoroutine.PreMainLoopAction.Add(() => m_log.Add("hook"));

        Assert.Equal("hook work again again", RunFrame());
        Assert.Equal("hook again", RunFrame());
        Assert.Equal("hook", RunFrame());
    }

    [Fact]
    public void RoutinesAdvanceOneStepAFrameAndAFailureStopsOnlyItself()
    {
        GeCoroutine.RunOnMainThread(() => throw new InvalidOperationException("expected by a test"));
        GeCoroutine.RunOnMainThread(() => m_log.Add("work"));
        GeCoroutine.AddCoroutineForPreMainLoop(Routine("a", 1));
        GeCoroutine.AddCoroutineForPreMainLoop(Routine("b", 2));

        Assert.Equal("work a0 b0", RunFrame());
        Assert.Equal("a-end b1", RunFrame());
        Assert.Equal("b-end", RunFrame());
        Assert.Equal("", RunFrame());
    }

    /// <summary>
    /// Takes steps + 1 frames, as the end is logged on the resume after the last yield.
    /// </summary>
    private IEnumerator Routine(string name, int steps)
    {
        for (int i = 0; i < steps; i++)
        {
            m_log.Add(name + i);
            yield return null;
        }
        m_log.Add(name + "-end");
    }
}
