/*
 * Selects the condition of a wait, and with it how work_i32_0 is read: as frames, a number of
 * enemies or an id.
 */
namespace Quorvane.Stg;

public enum SLVWaitType
{
    kEnemyClear = 0,
    kEnemyIdClear = 1,
    kEnemyClearOrWait = 2,
    kEnemyNum = 3,
    kEnemyClearRaw = 4,
    kTutorial = 5,
    kNum = 6,
}
