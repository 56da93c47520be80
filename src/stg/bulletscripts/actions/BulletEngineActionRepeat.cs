namespace Quorvane.Stg;

/// <summary>
/// Runs its body a number of times without a gap: what a pass leaves of its last frame goes to the next. The engine
/// knows how many passes are done.
/// </summary>
public sealed class BulletEngineActionRepeat : VclActionCaller<BulletEngineActionRepeat>
{
    private BulletEngine m_engine = null!;
    private VclAction m_action = null!;
    private BLAValue? m_count_value;
    private int m_count;
    private uint m_cur_count;
    private bool m_need_reset;

    /// <summary>Takes over the caller's reference of the body.</summary>
    public BulletEngineActionRepeat Setup(BulletEngine engine, VclAction body, BLAValue? count)
    {
        Setup(0f);
        m_engine = engine;
        m_action = body;
        m_count_value = count;
        m_count = 0;
        m_cur_count = 0;
        m_need_reset = true;
        return this;
    }

    public override bool TearDown()
    {
        if (!base.TearDown()) return false;
        VclAction body = m_action;
        m_action = null!;
        body.TearDown();
        return true;
    }

    public override void Restart()
    {
        base.Restart();
        m_need_reset = true;
        m_action.Restart();
    }

    public override bool IsEnd() => !m_need_reset && m_count >= 0 && m_cur_count >= (uint)m_count;

    protected override bool Run(float elapsed)
    {
        if (m_need_reset) Begin();
        m_time += elapsed;
        if (IsEnd()) return true;
        float frames = elapsed;
        while (UpdateMember(m_action, ref frames) && !IsAbandoned)
        {
            float pass = m_action.Duration;
            m_duration += pass;
            m_engine.m_repeat_count = ++m_cur_count;
            m_action.Restart();
            if (IsEnd()) return true;
            if (m_count < 0 && pass <= 0f) return false; // it would go round for ever within this frame
        }
        return false;
    }

    internal override void Abandon()
    {
        base.Abandon();
        m_action.Abandon();
    }

    private void Begin()
    {
        m_need_reset = false;
        m_count = (int)m_engine.GetNumber(m_count_value);
        m_cur_count = 0;
        m_engine.m_repeat_count = 0;
        m_duration = 0f;
    }
}
