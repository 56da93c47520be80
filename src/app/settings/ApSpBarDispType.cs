/*
 * Numbers the places of the special's bar; kNum counts all three.
 */
namespace Quorvane.App;

public enum ApSpBarDispType
{
    kBothSides = 0,
    kLeftSide = 1,
    kRightSide = 2,
    kNum = 3,
}
