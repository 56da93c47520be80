namespace Quorvane.Stg;

/// <summary>What an emitter fires from.</summary>
public interface IBulletEmitterOwner
{
    int GetBulletEmitterRotation();

    Vector2 GetBulletEmitterPos();
}
