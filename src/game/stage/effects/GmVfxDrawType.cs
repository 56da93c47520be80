/*
 * Tells how an effect is drawn; GmVfx.Take copies it from the effect's kind.
 */
namespace Quorvane.Game;

public enum GmVfxDrawType
{
    kCircle = 0,
    kCircleReverse = 1,
    kTexture = 2,
    kFont = 3,
    kPostEffectLv0 = 4,
    kPostEffectLv1 = 5,
    kNum = 6,
}
