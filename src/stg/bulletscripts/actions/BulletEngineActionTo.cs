/*
 * Interpolates from the value that Current has when the step begins, so changes made by earlier
 * steps count.
 */
namespace Quorvane.Stg;

/// <summary>Moves a number of the engine evenly to a target.</summary>
public abstract class BulletEngineActionTo<T> : BulletEngineActionTimed<T> where T : BulletEngineActionTo<T>, new()
{
    private BLAValue? m_value;
    private float m_from;
    private float m_to;

    protected abstract ref float Current { get; }

    protected void Setup(BulletEngine engine, BLAValue? to, BLAValue? duration)
    {
        Setup(engine, duration);
        m_value = to;
    }

    protected sealed override void Begin()
    {
        m_from = Current;
        m_to = m_engine.GetNumber(m_value);
    }

    protected sealed override bool Run(float elapsed)
    {
        bool isEnd = base.Run(elapsed);
        // From 2 to 6 in 8 frames, frame 2 gives 3. The last update writes the target itself, free
        // of rounding and of the division.
        Current = isEnd ? m_to : (float)(m_from + (m_to - m_from) * ((double)m_time / m_duration));
        return isEnd;
    }
}
