/*
 * Numbers the arts, as indices into GmStage3D's tween arrays.
 */
namespace Quorvane.Game;

public enum GmStage3dDrawType
{
    kGridArt = 0,
    kTubeArt = 1,
    kCubeArt = 2,
    kHexRingArt = 3,
    kNum = 4,
}
