/*
 * Numbers the save files by their index in SysSave.GetFiles; kNum ends loops.
 */
namespace Quorvane.App;

public enum SysSaveDataType
{
    kSystem = 0,
    kPlay = 1,
    kLvUp = 2,
    kNum = 3,
}
