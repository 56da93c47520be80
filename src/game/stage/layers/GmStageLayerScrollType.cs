/*
 * Chooses whether a layer's scroll runs straight on or swings.
 */
namespace Quorvane.Game;

public enum GmStageLayerScrollType
{
    kNormal = 0,
    kSin = 1,
}
