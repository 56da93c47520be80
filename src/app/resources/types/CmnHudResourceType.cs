/*
 * Indices run from 0 to 13 without a gap; a new entry goes before kNum, which must then grow.
 */
namespace Quorvane.App;

public enum CmnHudResourceType
{
    kWallPaper00 = 0,
    kWallPaper01 = 1,
    kSpLvMeterBase = 2,
    kSpLvMeterBar = 3,
    kSpLvMeterPin = 4,
    kSpBar = 5,
    kSpBarHead = 6,
    kWarning = 7,
    kSpLabelDecoy = 8,
    kSpLabelTime = 9,
    kSpLabelBarrier = 10,
    kSpLabelHomingLaser = 11,
    kSpLabelBlade = 12,
    kSpLabelHyper = 13,
    kNum = 14,
}
