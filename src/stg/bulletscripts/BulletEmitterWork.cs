namespace Quorvane.Stg;

/// <summary>
/// Emitters for single volleys, shared by everybody: set one up and fire it before anybody else asks for it.
/// </summary>
public static class BulletEmitterWork
{
    private static readonly BulletEmitterNWay s_emitter_nway = new();
    private static readonly BulletEmitterRotate s_emitter_rotate = new();

    public static BulletEmitterNWay NWay(IBulletEmitterOwner? owner, IBulletEmitterDelegate emitterDelegate)
    {
        s_emitter_nway.Create(owner, emitterDelegate);
        return s_emitter_nway;
    }

    public static BulletEmitterRotate Rotate(IBulletEmitterOwner? owner, IBulletEmitterDelegate emitterDelegate)
    {
        s_emitter_rotate.Create(owner, emitterDelegate);
        return s_emitter_rotate;
    }
}
