using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>A ball that drives the one below it into the core when it breaks. It burns where it is.</summary>
public sealed class GmBoss01ReBehaviorCrashParts : GmBossPartsBehavior
{
    public GmBoss01ReBehaviorCrashParts(StgObject obj) : base(obj)
    {
        IsDrawHexMaskOnVanishBullet = true;
        DeadExplosionTime1 = 90f;
        DeadExplosionTime2 = 120f;
        DisappearExplosionTime1 = 90f;
        DisappearExplosionTime2 = 120f;
    }
}
