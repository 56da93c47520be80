namespace Quorvane.Stg;

/// <summary>
/// A step of a bullet script that takes frames. It works out its numbers when it starts, anew in each pass, so that
/// they follow what happened before.
/// </summary>
public abstract class BulletEngineActionTimed<T> : VclActionPooled<T> where T : BulletEngineActionTimed<T>, new()
{
    protected BulletEngine m_engine = null!;

    private BLAValue? m_duration_value;
    private bool m_need_reset;

    public override void Restart()
    {
        base.Restart();
        m_need_reset = true;
    }

    public sealed override bool Update(float elapsed)
    {
        if (m_need_reset)
        {
            m_need_reset = false;
            Begin();
            m_duration = MathF.Max(0f, m_engine.GetNumber(m_duration_value));
        }
        return Run(elapsed);
    }

    protected void Setup(BulletEngine engine, BLAValue? duration)
    {
        Setup(0f);
        m_engine = engine;
        m_duration_value = duration;
        m_need_reset = true;
    }

    /// <summary>Before the duration is worked out: the order in which scripts draw their random numbers is fixed.</summary>
    protected virtual void Begin()
    {
    }

    protected virtual bool Run(float elapsed) => base.Update(elapsed);
}
