namespace Quorvane.Core;

/// <summary>
/// Runs its members side by side, also those that have ended: a tween that has ended goes on writing its target, so
/// put what shall win last.
/// </summary>
public sealed class VclActionGroup : VclActionComposition<VclActionGroup>
{
    public override bool IsEnd()
    {
        for (int i = 0; i < m_members.Count; i++)
        {
            if (!m_members[i].IsEnd()) return false;
        }
        return true;
    }

    protected override bool Run(float elapsed)
    {
        m_time += elapsed;
        bool haveAllEnded = true;
        float longest = 0f;
        for (int i = 0; i < m_members.Count; i++)
        {
            VclAction member = m_members[i];
            haveAllEnded &= member.Update(elapsed);
            if (IsAbandoned) return false;
            longest = MathF.Max(longest, member.Duration);
        }
        if (haveAllEnded) m_duration = longest;
        return haveAllEnded;
    }
}
