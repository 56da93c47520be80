/*
 * Names the user data value that stands for drawing the hex mask.
 */
namespace Quorvane.Game;

public enum GmWorldChangeEnemyBulletIntoItemUserData
{
    kDrawHexMask = 1,
}
