/*
 * Twelve consecutive values, 0 to 11, tell spread patterns apart; the closing member is their
 * count, no pattern.
 */
namespace Quorvane.Stg;

public enum StgPolySpriteSpreadType
{
    kRandom = 0,
    kOut = 1,
    kOutY = 2,
    kSplitHorizontal = 3,
    kSplitHorizontalRev = 4,
    kSplitVertical = 5,
    kSplitVerticalRev = 6,
    kTearVertical = 7,
    kTearVerticalRev = 8,
    kTearHorizontal = 9,
    kTearHorizontalRev = 10,
    kQuarter = 11,
    kStgPolySpriteSpreadTypeNum = 12,
}
