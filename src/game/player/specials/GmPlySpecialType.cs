/*
 * Numbers the special weapons from 0, so that kNum is their count.
 */
namespace Quorvane.Game;

public enum GmPlySpecialType
{
    kNone = -1,
    kDecoy = 0,
    kTime = 1,
    kBarrier = 2,
    kHomingLaser = 3,
    kBlade = 4,
    kHyper = 5,
    kNum = 6,
}
