namespace Quorvane.Stg;

/// <summary>Turns through the degrees in between, never the short way round: 350 to 10 passes 180.</summary>
public sealed class BulletEngineActionDirectionTo : BulletEngineActionTo<BulletEngineActionDirectionTo>
{
    protected override ref float Current => ref m_engine.m_direction;

    public BulletEngineActionDirectionTo Setup(BulletEngine engine, BLA_ACTION_DIR dir)
    {
        Setup(engine, dir.direction, dir.duration);
        return this;
    }
}
