using Quorvane.Stg;

namespace Quorvane.Tests.Stg;

/// <summary>A plain object of a pool with a base behaviour, whose numbers tests may set.</summary>
public sealed class Dummy : StgObjectBulletEmitters
{
    public Dummy() => m_is_update_damage_state = true;

    public State LifeState => m_state;

    public static Dummy Make(VclObjectPool<Dummy>? pool = null, float x = 0f, float y = 0f)
    {
        Dummy dummy = pool?.GetObj() ?? new Dummy();
        dummy.Create(new Point3f(x, y, 0f));
        return dummy;
    }

    public Dummy WithLife(float life, float max)
    {
        (m_life, m_life_max) = (life, max);
        return this;
    }

    /// <summary>Appearing takes 12 frames, and a frame more until the behaviour notices.</summary>
    public Dummy Settle()
    {
        for (int i = 0; i < 14; i++) Update(1f);
        return this;
    }

    protected override StgObjBehavior CreateBehavior() => new(this);

    protected override StgDrawEntity CreateDrawEntity() => new();
}
