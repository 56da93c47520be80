using Quorvane.App;

namespace Quorvane.Game;

/// <summary>The repeating textures of the ground and of the layers over it, as stages count them.</summary>
public static class GmStageTexture
{
    public const byte kClouds = CmnStageResourceType.kCloudLoop - CmnStageResourceType.kLoopHead;
    public const byte kPlain = CmnStageResourceType.kDummyLoop - CmnStageResourceType.kLoopHead;
    public const byte kWarning = CmnStageResourceType.kWarningLoop - CmnStageResourceType.kLoopHead;
    public const byte kMosaic = CmnStageResourceType.kRectMosaicLoop - CmnStageResourceType.kLoopHead;
    public const byte kNoise = CmnStageResourceType.kNoiseLoop - CmnStageResourceType.kLoopHead;
    public const byte kGreyMosaic = CmnStageResourceType.kRectMosaicMonoLoop - CmnStageResourceType.kLoopHead;

    /// <summary>Only for a floor: plain glass.</summary>
    public const int kNone = -1;
}
