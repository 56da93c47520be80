namespace Quorvane.Stg;

/// <summary>Holds a script until somebody outside sets all the bits. It tells how things are, not how they were.</summary>
public sealed class BulletEngineActionWaitFlag : VclActionPooled<BulletEngineActionWaitFlag>
{
    private BulletEngine m_engine = null!;
    private uint m_flag;

    public BulletEngineActionWaitFlag Setup(BulletEngine engine, BLA_ACTION_WAIT_FLAG wait)
    {
        Setup(0f);
        m_engine = engine;
        m_flag = wait.flag;
        return this;
    }

    public override bool Update(float elapsed) => IsEnd();

    public override bool IsEnd() => (m_engine.WaitFlag & m_flag) == m_flag;
}
