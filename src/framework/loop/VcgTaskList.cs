namespace Quorvane.Framework;

/// <summary>
/// The tasks in the order in which a frame runs them: by rising priority, equals in order of arrival.
/// Tasks may add and kill tasks while the list runs.
/// </summary>
public sealed class VcgTaskList
{
    private const int kNotRunning = -1;

    private readonly List<VcgTask> m_tasks = new(32);
    private int m_running = kNotRunning;

    /// <summary>Tasks of these kinds rest.</summary>
    public VcgTaskAttr Skipped;

    public int Count => m_tasks.Count;

    /// <summary>
    /// Called by a running task, the new one still runs in this frame when it lands behind it.
    /// Adding a task that is in the list already does nothing.
    /// </summary>
    public void Add(VcgTask task)
    {
        if (m_tasks.Contains(task)) return;

        int index = m_tasks.Count;
        while (index > 0 && m_tasks[index - 1].Priority > task.Priority) index--;
        m_tasks.Insert(index, task);
        if (index <= m_running) m_running++;
    }

    /// <summary>Ends every task except those of the system.</summary>
    public void KillAll()
    {
        foreach (VcgTask task in m_tasks)
        {
            if ((task.Attr & VcgTaskAttr.kSystem) == 0) task.State |= VcgTaskState.kDead;
        }
    }

    public void Run()
    {
        try
        {
            for (m_running = 0; m_running < m_tasks.Count; m_running++)
            {
                VcgTask task = m_tasks[m_running];
                if (task.State == 0 && (task.Attr & Skipped) == 0) task.Task();
            }
        }
        finally
        {
            m_running = kNotRunning;
            RemoveDead();
        }
    }

    public void Clear() => m_tasks.Clear();

    private void RemoveDead()
    {
        int alive = 0;
        for (int i = 0; i < m_tasks.Count; i++)
        {
            if ((m_tasks[i].State & VcgTaskState.kDead) == 0) m_tasks[alive++] = m_tasks[i];
        }
        m_tasks.RemoveRange(alive, m_tasks.Count - alive);
    }
}
