/*
 * Numbers the option modes from 0 without gaps, which makes kNum their count.
 */
namespace Quorvane.Game;

public enum GmPlyOptionMode
{
    kLaser = 0,
    kWide = 1,
    kShield = 2,
    kLockOn = 3,
    kHoming = 4,
    kSearch = 5,
    kHiding = 6,
    kNum = 7,
}
