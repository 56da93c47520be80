/*
 * Passes a sound's number and flags straight to the engine's delegate when the step is called; the
 * engine keeps nothing of it.
 */
namespace Quorvane.Stg;

public sealed class BulletEngineActionSound : VclActionBlockBase<BulletEngineActionSound>
{
    private BulletEngine m_engine = null!;
    private BLA_ACTION_SE m_se = null!;

    public BulletEngineActionSound Setup(BulletEngine engine, BLA_ACTION_SE se)
    {
        Setup(0f);
        m_engine = engine;
        m_se = se;
        return this;
    }

    protected override void Call() => m_engine.Delegate.BE_ExecuteSE(m_se.se_id, m_se.flag);
}
