/*
 * Numbers the kinds of background art; a kind's value is the bit position of its namesake in
 * GmStageDrawTypeFlag, so kCube3D, 10, pairs with 0x400.
 */
namespace Quorvane.Game;

public enum GmStageDrawType
{
    kGrid2D = 0,
    kGridBothSide2D = 1,
    kGridLeftSide2D = 2,
    kDummy_03 = 3,
    kDummy_04 = 4,
    kDummy_05 = 5,
    kDummy_06 = 6,
    kDummy_07 = 7,
    kGrid3D = 8,
    kTubeLine3D = 9,
    kCube3D = 10,
    kHexRing3D = 11,
    kDummy_12 = 12,
    kDummy_13 = 13,
    kDummy_14 = 14,
    kDummy_15 = 15,
    kRestore = 16,
    kNum = 17,
}
