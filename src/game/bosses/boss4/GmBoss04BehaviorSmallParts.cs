using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>A small gun bursts sooner, and only its own shots become items.</summary>
public class GmBoss04BehaviorSmallParts : GmBoss04BehaviorParts
{
    public GmBoss04BehaviorSmallParts(StgObject obj) : base(obj)
    {
        IsAllBulletVanishOnDead = false;
        IsDrawHexMaskOnVanishBullet = false;
        DeadExplosionTime1 = DisappearExplosionTime1 = 40f;
        DeadExplosionTime2 = DisappearExplosionTime2 = 60f;
    }
}
