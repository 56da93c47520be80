/*
 * Indices 0 to 17, counted by kNum; kLoopHead shares 12 with kCloudLoop and marks where the run of
 * loops, 12 to 17, begins.
 */
namespace Quorvane.App;

public enum CmnStageResourceType
{
    kHex = 0,
    kLine = 1,
    kTriangle = 2,
    kRectangle = 3,
    kBlt00 = 4,
    kBlt01 = 5,
    kBlt02 = 6,
    kBlt03 = 7,
    kBlt04 = 8,
    kCube0 = 9,
    kCube1 = 10,
    kHexRing = 11,
    kCloudLoop = 12,
    kDummyLoop = 13,
    kWarningLoop = 14,
    kRectMosaicLoop = 15,
    kNoiseLoop = 16,
    kRectMosaicMonoLoop = 17,
    kLoopHead = 12,
    kNum = 18,
}
