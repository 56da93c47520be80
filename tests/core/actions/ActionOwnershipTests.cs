/*
 * Checks who owns a VclAction and when it goes back to the pool. UsedCount is taken before each
 * test and compared afterwards, so a forgotten or doubled release shows as a difference. Actions
 * count their holders: TearDown gives up one hold and tells whether it was the last.
 */
using static Quorvane.Core.VclAction;

namespace Quorvane.Tests.Core.Actions;

public class ActionOwnershipTests
{
    private readonly int m_usedBefore = UsedCount;
    private VclAction? m_action;

    [Fact]
    public void AnActionLivesAsLongAsSomebodyHoldsIt()
    {
        VclAction action = Sequence(Wait(0), ActionBlockTarget(_ => { }, this));
        action.AddReference();
        Assert.True(action.Update(1f));
        Assert.False(action.TearDown());
        Assert.True(action.IsEnd()); // whoever still holds it reads its end
        Assert.True(action.TearDown());
        Assert.Equal(m_usedBefore, UsedCount);
    }

    [Fact]
    public void ListsGiveEverythingBack()
    {
        VclBuffer<VclAction> unused = GetLargeBuffer();
        for (int i = 0; i < 300; i++) unused.Add(Wait(i));
        // Releasing a list also releases the 300 actions in it, which never ran.
        ReleaseBuffer(unused);
        VclBuffer<VclAction> single = GetBuffer();
        VclAction wait = Wait(1);
        single.Add(wait);
        // A sequence of one is that action itself without a wrapper, so a single TearDown settles
        // everything.
        Assert.Same(wait, Sequence(single));
        wait.TearDown();
        Assert.Equal(m_usedBefore, UsedCount);
    }

    /// <summary>A callback may close the window, or end the state, whose action it belongs to.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ReleasedByItsOwnCallbackItStopsAndLeavesItsSuccessorAlone(bool isNested)
    {
        bool hasGoneOn = false;
        VclAction next = Wait(10);
        // Releases the running action from inside its own Update and puts the successor into the
        // same field.
        VclAction replace = ActionBlock(() => SafeAssign(ref m_action, next));
        VclAction goOn = ActionBlock(() => hasGoneOn = true);
        m_action = isNested
            ? Group(Repeat(Sequence(replace, goOn)), Wait(5))
            : Sequence(replace, goOn);

        // Update must return false here; true would clear the successor, which already stands in
        // the field.
        if (m_action.Update(1f)) SafeClear(ref m_action);

        Assert.False(hasGoneOn);
        Assert.Same(next, m_action);
        Assert.Equal(m_usedBefore + 1, UsedCount);
        SafeClear(ref m_action);
        Assert.Equal(m_usedBefore, UsedCount);
    }

    [Fact]
    public void WhatHasNotRunHasNotEnded()
    {
        // A wait of zero and a block still need an update before they end, while the float action
        // counts as ended from the start.
        VclAction[] actions = [Wait(0), ActionBlock(() => { }), ActionToFloat(new VclActionFloat(), 1, 0)];
        Assert.Equal([false, false, true], actions.Select(a => a.IsEnd()));
        foreach (VclAction action in actions) action.TearDown();
    }

    [Fact]
    public void RestartArmsEverythingAgain()
    {
        int calls = 0;
        VclAction action = Sequence(ActionBlock(() => calls++), Repeat(ActionBlock(() => calls++), 2));
        action.Update(1f);
        // One Update gets through all three calls, as the one after Restart shows; this second one
        // must add none.
        action.Update(1f);
        Assert.Equal(3, calls);
        action.Restart();
        action.Update(1f);
        Assert.Equal(6, calls);
        action.TearDown();
    }
}
