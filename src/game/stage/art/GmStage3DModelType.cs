/*
 * Chooses the landscape; from 0 on, values index GmStageCubeArt's table.
 */
namespace Quorvane.Game;

public enum GmStage3DModelType
{
    kNone = -1,
    kCube = 0,
    kHexBelt = 1,
    kPlane = 2,
    kStairs = 3,
    kNum = 4,
}
