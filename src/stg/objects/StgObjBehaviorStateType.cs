/*
 * Numbers the states that StgObjBehavior steps through: kAppear, kNormal, kDisappear and
 * kWaitRemove in turn, while kDead and the two auto-collect states are side paths that also end in
 * kWaitRemove.
 */
namespace Quorvane.Stg;

public enum StgObjBehaviorStateType
{
    kNone = 0,
    kWaitAppear = 1,
    kAppear = 2,
    kNormal = 3,
    kDisappear = 4,
    kDead = 5,
    kAutoCollectStart = 6,
    kAutoCollectNormal = 7,
    kWaitRemove = 8,
    kNum = 9,
}
