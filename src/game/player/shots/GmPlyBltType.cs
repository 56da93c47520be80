/*
 * Numbers the kinds of shot. The values index GmPlyBltSpec.kBltSpec and arrive from scripts as
 * looks, so both must follow any reordering.
 */
namespace Quorvane.Game;

public enum GmPlyBltType
{
    kLaserPly = 0,
    kLaserAura = 1,
    kWide = 2,
    kLockOnPly = 3,
    kLockOnPlyAim = 4,
    kLockOnOpt = 5,
    kShield = 6,
    kHomingPlyHead = 7,
    kHomingPlyTrail = 8,
    kHomingOptHead = 9,
    kSearchPly = 10,
    kSearchOpt = 11,
    kBladeInvisible = 12,
    kBladeImpact = 13,
    kLockOnBomb = 14,
    kHomingBomb = 15,
    kExplosion = 16,
    kExplosionBomb = 17,
    kNum = 18,
}
