namespace Quorvane.Stg;

/// <summary>An object that emitters can fire from.</summary>
public abstract class StgObjectBulletEmitterOwner : StgObject, IBulletEmitterOwner
{
    public virtual int GetBulletEmitterRotation() => m_rotation;

    public virtual Vector2 GetBulletEmitterPos() => m_pos.P2f;
}
