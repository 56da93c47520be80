/*
 * Combines kinds of background art in one mask, where bit n stands for value n of GmStageDrawType.
 */
namespace Quorvane.Game;

[Flags]
public enum GmStageDrawTypeFlag : uint
{
    kNone = 0,
    kGrid2D = 1,
    kGridBothSide2D = 2,
    kGridLeftSide2D = 4,
    kGrid2DAll = 7,
    kGrid3D = 0x100,
    kTubeLine3D = 0x200,
    kCube3D = 0x400,
    kHexRing3D = 0x800,
    /// <summary>
    /// The four 3D bits together; a new 3D kind has to be added here too.
    /// </summary>
    k3DAll = 0xf00,
    kRestore = 0x10000,
    kAll = 0xffffffff,
}
