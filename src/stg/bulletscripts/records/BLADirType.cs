/*
 * Tells how a direction's degrees apply, for shots and turning steps alike.
 */
namespace Quorvane.Stg;

public enum BLADirType
{
    kSequence = 0,
    kAbsolute = 1,
    kAim = 2,
    kAfterSequence = 3,
    kRelative = 4,
    kRotation = 5,
    kNum = 6,
}
