/*
 * Numbers the blend modes; each value is its row in VcgBlendTable.
 */
namespace Quorvane.Framework;

public enum VcgBlendMode
{
    kNone = 0,
    kNormal = 1,
    kAdd = 2,
    kMul = 3,
    kSub = 4,
    kSub2 = 5,
    kReverse = 6,
    kScreen = 7,
    kPremultipliedAlpha = 8,
    kVeil = 9,
}
