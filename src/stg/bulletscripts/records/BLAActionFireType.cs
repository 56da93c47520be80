/*
 * Tells the kinds of shot apart; kNum is their count, not a kind.
 */
namespace Quorvane.Stg;

public enum BLAActionFireType
{
    kNormal = 0,
    kDestroyable = 1,
    kLaser = 2,
    kLaserCurve = 3,
    kBeam = 4,
    kEnemy = 5,
    kNum = 6,
}
