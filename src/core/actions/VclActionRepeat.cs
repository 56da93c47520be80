namespace Quorvane.Core;

/// <summary>Runs an action a number of times; what a pass leaves of its last frame goes to the next.</summary>
public sealed class VclActionRepeat : VclActionCaller<VclActionRepeat>
{
    public const int kEndless = -1;

    private VclAction m_body = null!;
    private int m_count;
    private int m_passes;

    public VclActionRepeat Setup(VclAction body, int count)
    {
        Setup(0f);
        m_body = body;
        m_count = count;
        m_passes = 0;
        return this;
    }

    public override bool TearDown()
    {
        if (!base.TearDown()) return false;
        VclAction body = m_body;
        m_body = null!;
        body.TearDown();
        return true;
    }

    public override void Restart()
    {
        base.Restart();
        m_duration = 0f;
        m_passes = 0;
        m_body.Restart();
    }

    public override bool IsEnd() => m_count >= 0 && m_passes >= m_count;

    protected override bool Run(float elapsed)
    {
        if (IsEnd()) return true;
        m_time += elapsed;
        float frames = elapsed;
        while (true)
        {
            if (!UpdateMember(m_body, ref frames) || IsAbandoned) return false;
            float bodyDuration = m_body.Duration;
            m_duration += bodyDuration;
            if (m_count >= 0) m_passes++;
            if (IsEnd()) return true;
            m_body.Restart();
            // A body that takes no time would go round for ever within this frame.
            if (m_count < 0 && bodyDuration <= 0f) return false;
        }
    }

    internal override void Abandon()
    {
        base.Abandon();
        m_body.Abandon();
    }
}
