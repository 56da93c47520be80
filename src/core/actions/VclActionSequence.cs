namespace Quorvane.Core;

/// <summary>Runs its members one after another. Members that take no time run in the frame in which their turn comes.</summary>
public sealed class VclActionSequence : VclActionComposition<VclActionSequence>
{
    private int m_current;

    public override void Setup(float duration)
    {
        base.Setup(duration);
        m_current = 0;
    }

    public override void Restart()
    {
        base.Restart();
        m_current = 0;
    }

    public override bool IsEnd() => m_current >= m_members.Count;

    protected override bool Run(float elapsed)
    {
        if (IsEnd()) return true;
        m_time += elapsed;
        float frames = elapsed;
        do
        {
            if (!UpdateMember(m_members[m_current], ref frames) || IsAbandoned) return false;
            m_current++;
        }
        while (!IsEnd());
        m_duration = SumDurations();
        return true;
    }

    private float SumDurations()
    {
        float sum = 0f;
        for (int i = 0; i < m_members.Count; i++) sum += m_members[i].Duration;
        return sum;
    }
}
