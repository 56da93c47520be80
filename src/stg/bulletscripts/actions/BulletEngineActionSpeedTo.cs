/*
 * Points the shared even movement at the engine's speed; the base class reads and writes it
 * through Current.
 */
namespace Quorvane.Stg;

public sealed class BulletEngineActionSpeedTo : BulletEngineActionTo<BulletEngineActionSpeedTo>
{
    protected override ref float Current => ref m_engine.m_speed;

    public BulletEngineActionSpeedTo Setup(BulletEngine engine, BLA_ACTION_SPEED speed)
    {
        Setup(engine, speed.speed, speed.duration);
        return this;
    }
}
