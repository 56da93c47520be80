/*
 * Numbers the aspect choices from 0; kNum is their count, three.
 */
namespace Quorvane.App;

public enum ApAspectType
{
    kDevice = 0,
    kOriginal = 1,
    kFree = 2,
    kNum = 3,
}
