/*
 * Hands its fire record to the engine when the step is called; the engine's Fire does the work,
 * and the step takes no time.
 */
namespace Quorvane.Stg;

public sealed class BulletEngineActionFire : VclActionBlockBase<BulletEngineActionFire>
{
    private BulletEngine m_engine = null!;
    private BLA_ACTION_FIRE m_fire = null!;

    public BulletEngineActionFire Setup(BulletEngine engine, BLA_ACTION_FIRE fire)
    {
        Setup(0f);
        m_engine = engine;
        m_fire = fire;
        return this;
    }

    protected override void Call() => m_engine.Fire(m_fire);
}
