/*
 * Indices 0 to 5 without a gap, counted by kNum.
 */
namespace Quorvane.App;

public enum CmnItemResourceType
{
    kScore_00 = 0,
    kScore_01 = 1,
    kBomb = 2,
    kSpMax = 3,
    kCore = 4,
    kCoreBonus = 5,
    kNum = 6,
}
