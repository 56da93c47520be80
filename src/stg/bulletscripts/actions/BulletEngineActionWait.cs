namespace Quorvane.Stg;

/// <summary>Over when more frames than its duration have passed: shots around a wait of 10 leave 10 frames apart.</summary>
public sealed class BulletEngineActionWait : BulletEngineActionTimed<BulletEngineActionWait>
{
    public BulletEngineActionWait Setup(BulletEngine engine, BLA_ACTION_WAIT wait)
    {
        Setup(engine, wait.duration);
        return this;
    }

    public override bool IsEnd() => m_isEnded || m_duration < m_time;
}
