/*
 * Names the ways a layer can scroll, with kNormal as the default value.
 */
namespace Quorvane.Game.Stage;

public enum GmStageLayerScrollType
{
    kNormal = 0,
    kSin = 1,
}
