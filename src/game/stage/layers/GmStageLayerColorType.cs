/*
 * Names three colour choices; an unset field means kValue, being 0.
 */
namespace Quorvane.Game;

public enum GmStageLayerColorType
{
    kValue = 0,
    kBgTop = 1,
    kBgBtm = 2,
}
