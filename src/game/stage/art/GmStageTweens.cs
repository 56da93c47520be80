/*
 * Eases float, vector, point and colour holders towards new values. Each Set first ends any action
 * still listed for the same holder, then writes the value at once or lists a new action through
 * Run. The owner has to call Update with the elapsed time, or nothing moves; Update drops the
 * actions that report their end. Every removal goes through RemoveAt, which tears the action down
 * before its entry leaves the list.
 */
namespace Quorvane.Game;

/// <summary>Values that ease to new ones. A new change of a value replaces the one that runs.</summary>
internal sealed class GmStageTweens
{
    private readonly List<(IVclActionCells Holder, VclAction Action)> m_running = new(16);

    // A value that the stage doesn't have stays away. Without a duration it changes at once.

    public void Set(VclActionFloat? holder, float value, float duration)
    {
        if (holder == null) return;
        // Needed before an immediate write too: an older action left in the list would overwrite
        // the value at the next Update.
        Stop(holder);
        if (duration <= 0f) holder.F = value;
        else Run(holder, VclAction.ActionToFloat(holder, value, duration));
    }

    public void Set(VclActionVec2f? holder, Vector2 value, float duration)
    {
        if (holder == null) return;
        Stop(holder);
        if (duration <= 0f) holder.V = value;
        else Run(holder, VclAction.ActionToVec2f(holder, value, duration));
    }

    public void Set(VclActionPoint3f? holder, Point3f value, float duration)
    {
        if (holder == null) return;
        Stop(holder);
        if (duration <= 0f) holder.P3f = value;
        else Run(holder, VclAction.ActionToPoint3f(holder, value, duration));
    }

    public void Set(VclActionColor4f? holder, Color4f value, float duration)
    {
        if (holder == null) return;
        Stop(holder);
        if (duration <= 0f) holder.C = value;
        else Run(holder, VclAction.ActionToColor4f(holder, value, duration));
    }

    public void Update(float elapsed)
    {
        // Runs backwards because RemoveAt moves later entries down; a forward loop would skip the
        // one after each removal.
        for (int i = m_running.Count - 1; i >= 0; i--)
            if (m_running[i].Action.Update(elapsed)) RemoveAt(i);
    }

    public void Clear()
    {
        for (int i = m_running.Count - 1; i >= 0; i--) RemoveAt(i);
    }

    private void Run(IVclActionCells holder, VclAction action)
    {
        action.TimingMode = VclActionTimingMode.kEaseInEaseOut;
        m_running.Add((holder, action));
    }

    private void Stop(IVclActionCells holder)
    {
        for (int i = m_running.Count - 1; i >= 0; i--)
            if (ReferenceEquals(m_running[i].Holder, holder)) RemoveAt(i);
    }

    private void RemoveAt(int index)
    {
        m_running[index].Action.TearDown();
        m_running.RemoveAt(index);
    }
}
