/*
 * Numbers the bullet shapes in the row order of kEnemyBulletSpecTable, which is indexed by them: a
 * new shape needs its row at the same place.
 */
namespace Quorvane.Game;

public enum GmEmyBltAppearanceType
{
    kNone = -1,
    kTriangle = 0,
    kEllipse = 1,
    kV = 2,
    kCircle = 3,
    kMini = 4,
    kEllipseFat = 5,
    kKome = 6,
    kCircle2 = 7,
    kRectangle = 8,
    kNoTexture = 9,
    kEllipseThin = 10,
    kBigCircle = 11,
    kSign = 12,
    kBigCircleF = 13,
    kRectangle2 = 14,
    kNum = 15,
}
