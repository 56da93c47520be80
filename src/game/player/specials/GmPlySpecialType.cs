namespace Quorvane.Game;

public enum GmPlySpecialType
{
    kDecoy = 0,
    kTime = 1,
    kBarrier = 2,
    kHomingLaser = 3,
    kBlade = 4,
    kHyper = 5,
    kNone = -1,
    kNum = 6,
}
