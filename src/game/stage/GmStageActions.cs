namespace Quorvane.Game;

/// <summary>Changes of the background that run side by side until each has ended.</summary>
internal sealed class GmStageActions(int capacity)
{
    private readonly List<VclAction> m_actions = new(capacity);

    public int Count => m_actions.Count;

    public void Add(VclAction action) => m_actions.Add(action);

    public void Update(float elapsed)
    {
        for (int i = m_actions.Count - 1; i >= 0; i--)
        {
            if (!m_actions[i].Update(elapsed)) continue;
            m_actions[i].TearDown();
            m_actions.RemoveAt(i);
        }
    }

    public void Clear()
    {
        foreach (VclAction action in m_actions) action.TearDown();
        m_actions.Clear();
    }

    /// <summary>Without a wait the change replaces those that run; a later one joins them.</summary>
    public void Start(VclAction change, float wait)
    {
        if (wait <= 0f) Clear();
        Add(wait > 0f ? VclAction.Sequence(VclAction.Wait(wait), change) : change);
    }
}
