/*
 * Passes a notification's bits to the engine's delegate when the step is called.
 */
namespace Quorvane.Stg;

public sealed class BulletEngineActionNotify : VclActionBlockBase<BulletEngineActionNotify>
{
    private BulletEngine m_engine = null!;
    private BLA_ACTION_NOTIFY m_notify = null!;

    public BulletEngineActionNotify Setup(BulletEngine engine, BLA_ACTION_NOTIFY notify)
    {
        Setup(0f);
        m_engine = engine;
        m_notify = notify;
        return this;
    }

    protected override void Call()
    {
        // Raised before the delegate is told, so that it already finds the request on the engine.
        if ((m_notify.flag & BLA_ACTION_NOTIFY_FLAG.kKILL) != 0) m_engine.RequestKill = true;
        m_engine.Delegate.BE_ExecuteNotify(m_notify.flag);
    }
}
