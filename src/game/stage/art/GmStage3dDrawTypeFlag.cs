/*
 * One bit per art, 1 shifted by its GmStage3dDrawType value.
 */
namespace Quorvane.Game;

[Flags]
public enum GmStage3dDrawTypeFlag : uint
{
    kNone = 0,
    kGridArt = 1,
    kTubeArt = 2,
    kCubeArt = 4,
    kHexRingArt = 8,
    kAll = 0xffff,
}
