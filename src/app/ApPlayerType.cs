/*
 * Numbers the player types; a replay head stores them as signed bytes and takes kNone only in its
 * second slot.
 */
namespace Quorvane.App;

public enum ApPlayerType
{
    kNone = -1,
    kLaser = 0,
    kWide = 1,
    kShield = 2,
    kLockOn = 3,
    kHoming = 4,
    kSearch = 5,
}
