/*
 * Owns the members of a sequence, group or repeat and passes release, restart and abandonment on
 * to them.
 */
namespace Quorvane.Core;

/// <summary>An action made of others, which it owns together with the list that holds them.</summary>
public abstract class VclActionComposition<T> : VclActionCaller<T> where T : VclActionComposition<T>, new()
{
    protected VclBuffer<VclAction> m_members = null!;

    public T Setup(VclBuffer<VclAction> members)
    {
        Setup(0f);
        m_members = members;
        return (T)this;
    }

    /// <summary>
    /// Members go only with the last reference, each losing the one that the composition took over;
    /// the list then returns to its pool.
    /// </summary>
    public sealed override bool TearDown()
    {
        if (!base.TearDown()) return false;
        VclBuffer<VclAction> members = m_members;
        m_members = null!;
        ReleaseBuffer(members);
        return true;
    }

    public override void Restart()
    {
        base.Restart();
        for (int i = 0; i < m_members.Count; i++) m_members[i].Restart();
    }

    /// <summary>
    /// Reaches nested compositions too, so that a member still running further down also stops.
    /// </summary>
    internal sealed override void Abandon()
    {
        base.Abandon();
        for (int i = 0; i < m_members.Count; i++) m_members[i].Abandon();
    }
}
