using Quorvane.App;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>Fires a bullet script from a place in the air, for nobody. A new script takes the place of the last.</summary>
public struct FreeEmitter
{
    private BulletEmitterBLA? m_emitter;

    public void Fire(GmBlaType script, Vector2 pos)
    {
        Drop();
        m_emitter = CmnPool.EmitterBlaPool.GetObj();
        m_emitter.Create(null, GmBlaCollection.GetBLA(script), GmBulletEmitterDelegate.Instance);
        m_emitter.OffsetPos = pos;
        m_emitter.Start();
    }

    public void Update(float elapsed)
    {
        if (m_emitter != null && m_emitter.Update(elapsed)) Drop();
    }

    public void Drop()
    {
        m_emitter?.TearDown();
        m_emitter = null;
    }
}
