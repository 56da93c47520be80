/*
 * Numbers the kinds of bomb explicitly, running from 0 to 6.
 */
namespace Quorvane.Game;

public enum GmPlyBombType
{
    kLaser = 0,
    kWide = 1,
    kShield = 2,
    kLockOn = 3,
    kHoming = 4,
    kSearch = 5,
    kShieldDamaged = 6,
}
