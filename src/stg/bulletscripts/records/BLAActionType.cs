/*
 * Tells which record array of the script a step's id points into; kNum counts the kinds.
 */
namespace Quorvane.Stg;

public enum BLAActionType
{
    kWait = 0,
    kWaitFlag = 1,
    kSpeed = 2,
    kDirection = 3,
    kFire = 4,
    kSE = 5,
    kNotify = 6,
    kAssign = 7,
    kRepeat = 8,
    kGroup = 9,
    kSequence = 10,
    kNum = 11,
}
