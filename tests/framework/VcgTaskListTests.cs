/*
 * Checks in which order a VcgTaskList runs its tasks, and what becomes of tasks that are added,
 * killed, paused or changed while it is in use. Tests register tasks through Add, whose callbacks
 * write their names into a shared log, and RunFrame turns one run of the list into a string. xUnit
 * makes a new instance for each test, so list and log start out empty.
 */
using Quorvane.Framework;

namespace Quorvane.Tests.Framework;

public class VcgTaskListTests
{
    private readonly VcgTaskList m_tasks = new();
    private readonly List<string> m_log = [];

    /// <summary>
    /// The name is logged before the extra action runs, so a task that kills others or throws has
    /// already left its trace.
    /// </summary>
    private VcgTaskSimple Add(string name, uint priority, Action? also = null, VcgTaskAttr attr = VcgTaskAttr.kUpdate)
    {
        var task = new VcgTaskSimple(priority, attr, name, () => { m_log.Add(name); also?.Invoke(); });
        m_tasks.Add(task);
        return task;
    }

    private string RunFrame()
    {
        m_log.Clear();
        m_tasks.Run();
        return string.Join(" ", m_log);
    }

    [Fact]
    public void LowerPrioritiesRunFirstAndEqualsInOrderOfArrival()
    {
        Add("last", 0xefffffff); // above int.MaxValue: priorities are unsigned
        VcgTask first = Add("A", 5);
        Add("B", 3);
        Add("C", 5);
        m_tasks.Add(first); // twice is once

        Assert.Equal("B A C last", RunFrame());
    }

    [Fact]
    public void TaskAddedWhileRunningJoinsThisFrameOnlyBehindTheRunningOne()
    {
        // The adder runs in both frames; without this flag it would add its three tasks again in
        // the second.
        bool isFirst = true;
        Add("adder", 5, () =>
        {
            if (!isFirst) return;
            isFirst = false;
            Add("before", 2);
            Add("equal", 5);
            Add("after", 9);
        });

        Assert.Equal("adder equal after", RunFrame());
        Assert.Equal("before adder equal after", RunFrame());
    }

    [Fact]
    public void KillingAllSparesTheSystemAndStopsLaterTasksOfTheSameFrame()
    {
        Add("system", 1, attr: VcgTaskAttr.kSystem);
        Add("killer", 2, m_tasks.KillAll);
        Add("victim", 3);
        Add("system late", 4, attr: VcgTaskAttr.kSystem | VcgTaskAttr.kDraw);

        Assert.Equal("system killer system late", RunFrame());
        Assert.Equal(2, m_tasks.Count);
    }

    [Fact]
    public void PausedTaskStaysInTheListAndExchangedMethodRunsFromTheNextFrame()
    {
        // The callback captures the variable, not its value, so it may name the task before Add
        // has returned it.
        VcgTaskSimple task = null!;
        task = Add("phase 1", 1, () => task.SetMethod(() => m_log.Add("phase 2")));

        Assert.Equal("phase 1", RunFrame());
        task.State = VcgTaskState.kPause;
        Assert.Equal("", RunFrame());
        task.State = 0;
        Assert.Equal("phase 2", RunFrame());
        task.SetMethod(null);
        Assert.Equal("", RunFrame());
    }

    [Fact]
    public void FailingTaskDoesNotHoldUpTheNextFrame()
    {
        VcgTask failing = Add("failing", 1, () => throw new InvalidOperationException());
        Add("other", 2);

        Assert.Throws<InvalidOperationException>(m_tasks.Run);
        // Still in the list after the throw, the task would throw again in the next run if it were
        // not marked dead.
        failing.State = VcgTaskState.kDead;
        Assert.Equal("other", RunFrame());
    }
}
