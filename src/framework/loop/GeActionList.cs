namespace Quorvane.Framework;

/// <summary>Hooks that run in the order in which they were added. Any thread may add and remove, also while they run.</summary>
public sealed class GeActionList
{
    private readonly Lock m_lock = new();
    private volatile Action[] m_actions = []; // replaced, never changed, so that a run needs no lock

    public void Add(Action action)
    {
        lock (m_lock) m_actions = [.. m_actions, action];
    }

    public void Remove(Action action)
    {
        lock (m_lock)
        {
            var rest = new List<Action>(m_actions);
            rest.Remove(action);
            m_actions = [.. rest];
        }
    }

    public void Clear()
    {
        lock (m_lock) m_actions = [];
    }

    public void Run()
    {
        foreach (Action action in m_actions) action();
    }
}
