/*
 * Numbers the balls from zero; kNum ends loops over them.
 */
namespace Quorvane.Game;

public enum GmBoss03PartsType
{
    kBall00 = 0,
    kBall01 = 1,
    kBall02 = 2,
    kBall03 = 3,
    kNum = 4,
}
