using Quorvane.App;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>
/// Hands an enemy a bullet script. The emitter exists from the beginning, so that a behaviour can adjust it first; a
/// timeline that repeats gets a fresh one for each further pass.
/// </summary>
public sealed class GmActionEmyBLA : VclActionBlockBase<GmActionEmyBLA>
{
    private GmEnemy m_target = null!;
    private GmBlaType m_type;
    private int m_repeat;
    private int m_appearance;
    private Vector2 m_offset;
    private BulletEmitterBLA? m_emitter; // none once the enemy has it

    /// <summary>Until the action has run.</summary>
    public BulletEmitterBLA EmitterBLA => m_emitter!;

    public GmActionEmyBLA Setup(GmEnemy target, GmBlaType type, int repeat, int appearance, Vector2 offset)
    {
        Setup(0f);
        m_target = target;
        m_type = type;
        m_repeat = repeat;
        m_appearance = appearance;
        m_offset = offset;
        m_emitter = MakeEmitter();
        return this;
    }

    public override bool TearDown()
    {
        if (!base.TearDown()) return false;
        m_emitter?.TearDown();
        m_emitter = null;
        return true;
    }

    protected override void Call()
    {
        BulletEmitterBLA emitter = m_emitter ?? MakeEmitter();
        m_emitter = null;
        m_target.RunBltEmitter(emitter);
    }

    private BulletEmitterBLA MakeEmitter()
    {
        BulletEmitterBLA emitter = CmnPool.EmitterBlaPool.GetObj();
        emitter.Create(m_target, GmBlaCollection.GetBLA(m_type), m_target.EmitterDelegate);
        emitter.Appearance = m_appearance;
        emitter.Repeat = m_repeat;
        emitter.OffsetPos = m_offset;
        return emitter;
    }
}
