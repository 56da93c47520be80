/*
 * Selects the action of a layer record, whose work0 gives its frames and work1 to work3 its
 * values.
 */
namespace Quorvane.Stg;

public enum SLVLayerActionType
{
    kNone = 0,
    kFade = 1,
    kFadeIn = 2,
    kFadeOut = 3,
    kOpenV = 4,
    kOpenH = 5,
    kCloseV = 6,
    kCloseH = 7,
    kRotate = 8,
    kUVBias = 9,
    kResetAction = 10,
    kFadeCube = 11,
    kFadeSurface = 12,
    kNum = 13,
}
