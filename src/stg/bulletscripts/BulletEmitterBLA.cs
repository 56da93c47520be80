namespace Quorvane.Stg;

/// <summary>Fires what a bullet script says.</summary>
public sealed partial class BulletEmitterBLA : BulletEmitter
{
    public const int kEndless = -1;

    public int Repeat; // passes of the script

    public void Create(IBulletEmitterOwner? owner, BLA_HEAD bla, IBulletEmitterDelegate? emitterDelegate)
    {
        Create(owner, emitterDelegate);
        Repeat = 1;
    }

    public override void TearDown() => ReturnToPool();
}
