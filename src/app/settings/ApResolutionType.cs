/*
 * Numbers twelve resolution steps from 0 to 11; five have a second name, so kHalf equals k05.
 */
namespace Quorvane.App;

public enum ApResolutionType
{
    k00 = 0,
    k01 = 1,
    k02 = 2,
    k03 = 3,
    k04 = 4,
    k05 = 5,
    k06 = 6,
    k07 = 7,
    k08 = 8,
    k09 = 9,
    k10 = 10,
    k11 = 11,
    kEighth = 0,
    kQuarter = 2,
    kHalf = 5,
    kThreeQuarters = 8,
    kFull = 11,
}
