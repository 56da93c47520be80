/*
 * Numbers the ways to use the special from 0, with -1 for none.
 */
namespace Quorvane.App;

public enum ApSpControlType
{
    kNone = -1,
    kSecondHold = 0,
    kButton = 1,
    kBombButton = 2,
}
