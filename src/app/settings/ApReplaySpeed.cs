/*
 * Orders the replay speeds, each twice the one before; kNormal is 3.
 */
namespace Quorvane.App;

public enum ApReplaySpeed
{
    kEighth = 0,
    kQuarter = 1,
    kHalf = 2,
    kNormal = 3,
    kTwice = 4,
    kTimes_4 = 5,
    kTimes_8 = 6,
}
