/*
 * Ranks bullets for drawing by shape: a row of kEnemyBulletSpecTable names the rank, and bullets
 * copy it when created.
 */
namespace Quorvane.Game;

public enum GmEmyBltDrawingPriority
{
    k0 = 0,
    k1 = 1,
    k2 = 2,
    k3 = 3,
    k4 = 4,
    k5 = 5,
    k6 = 6,
    kNum = 7,
}
