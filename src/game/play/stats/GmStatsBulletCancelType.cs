/*
 * Names what made enemy shots vanish; bombs pass it as an int.
 */
namespace Quorvane.Game;

public enum GmStatsBulletCancelType
{
    kBomb = 0,
    kBarrier = 1,
    kBlade = 2,
    kOthers = 3,
}
