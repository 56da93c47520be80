namespace Quorvane.App;

public enum ApPlayerType
{
    kLaser = 0,
    kWide = 1,
    kShield = 2,
    kLockOn = 3,
    kHoming = 4,
    kSearch = 5,
    kNone = -1,
}
