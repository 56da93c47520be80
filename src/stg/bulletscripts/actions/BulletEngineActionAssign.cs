/*
 * Stores an expression's result in a variable when the step is called. The engine works out the
 * value and picks the table.
 */
namespace Quorvane.Stg;

public sealed class BulletEngineActionAssign : VclActionBlockBase<BulletEngineActionAssign>
{
    private BulletEngine m_engine = null!;
    private BLA_ACTION_ASSIGN m_assign = null!;

    public BulletEngineActionAssign Setup(BulletEngine engine, BLA_ACTION_ASSIGN assign)
    {
        Setup(0f);
        m_engine = engine;
        m_assign = assign;
        return this;
    }

    protected override void Call() => m_engine.Assign(m_assign);
}
