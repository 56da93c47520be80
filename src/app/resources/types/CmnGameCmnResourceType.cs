/*
 * Indices run from 0 to 13 without a gap, so kNum, 14, is also the number of entries.
 */
namespace Quorvane.App;

public enum CmnGameCmnResourceType
{
    kFocusLine0 = 0,
    kFocusLine1 = 1,
    kPolySprite = 2,
    kPolySpriteL = 3,
    kEmyBack1 = 4,
    kEmyBack2 = 5,
    kEmyBack1L = 6,
    kEmyBack2L = 7,
    kEmyBltBack = 8,
    kEmyLaserBack = 9,
    kBombLaser = 10,
    kBombLaserHyper = 11,
    kBombShield = 12,
    kSpNumLine = 13,
    kNum = 14,
}
