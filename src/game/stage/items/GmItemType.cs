/*
 * Numbers four kinds of item from 0; kNum is their count.
 */
namespace Quorvane.Game;

public enum GmItemType
{
    kScore_00 = 0,
    kScore_01 = 1,
    kBomb = 2,
    kSpMax = 3,
    kNum = 4,
}
