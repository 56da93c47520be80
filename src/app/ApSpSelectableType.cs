/*
 * Numbers the specials from 0, so kNum is their count and kNone falls outside it.
 */
namespace Quorvane.App;

public enum ApSpSelectableType
{
    kNone = -1,
    kHyper = 0,
    kTime = 1,
    kDecoy = 2,
    kBarrier = 3,
    kNum = 4,
}
