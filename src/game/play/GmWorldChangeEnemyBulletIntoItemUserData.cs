/*
 * Names one option, worth 1; the default 0 has no name.
 */
namespace Quorvane.Game.Play;

public enum GmWorldChangeEnemyBulletIntoItemUserData
{
    kDrawHexMask = 1,
}
