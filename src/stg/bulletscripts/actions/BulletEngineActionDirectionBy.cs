/*
 * Adds only the change since the last update to the engine's direction, which is why other turns
 * are kept.
 */
namespace Quorvane.Stg;

/// <summary>Turns evenly by an amount, on top of whatever else turns the engine meanwhile.</summary>
public sealed class BulletEngineActionDirectionBy : BulletEngineActionTimed<BulletEngineActionDirectionBy>
{
    private BLAValue? m_value;
    private float m_to;
    private float m_rest;

    public BulletEngineActionDirectionBy Setup(BulletEngine engine, BLA_ACTION_DIR dir)
    {
        Setup(engine, dir.duration);
        m_value = dir.direction;
        return this;
    }

    protected override void Begin() => m_rest = m_to = m_engine.GetNumber(m_value);

    protected override bool Run(float elapsed)
    {
        bool isEnd = base.Run(elapsed);
        // With 90 degrees over 30 frames, 60 remain at frame 10. At the end the rest is exactly 0,
        // so the parts add up to the whole.
        float rest = isEnd ? 0f : (float)(m_to - (double)m_time / m_duration * m_to);
        m_engine.m_direction += m_rest - rest;
        m_rest = rest;
        return isEnd;
    }
}
