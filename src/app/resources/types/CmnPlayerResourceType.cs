/*
 * Indices 0 to 9 without a gap, counted by kNum, 10.
 */
namespace Quorvane.App;

public enum CmnPlayerResourceType
{
    kLaser = 0,
    kWide = 1,
    kShield = 2,
    kLockOn = 3,
    kHoming = 4,
    kSearch = 5,
    kCore = 6,
    kCoreShield = 7,
    kFiringBase = 8,
    kOption = 9,
    kNum = 10,
}
