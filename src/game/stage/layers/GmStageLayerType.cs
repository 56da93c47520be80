/*
 * Numbers five layers from 0; an unset field means kMap.
 */
namespace Quorvane.Game;

public enum GmStageLayerType
{
    kMap = 0,
    kDummy = 1,
    kNormal0 = 2,
    kNormal1 = 3,
    kTop = 4,
}
