/*
 * Selects which of a script's record arrays an entry's id indexes; kEmpty has no array, so
 * GetRecordNum gives 0 for it.
 */
namespace Quorvane.Stg;

public enum SLVObjectType
{
    kEmpty = 0,
    kEnemy = 1,
    kBgm = 2,
    kWait = 3,
    kNotify = 4,
    kLayer = 5,
    kLight = 6,
    kCamera = 7,
    kNum = 8,
}
