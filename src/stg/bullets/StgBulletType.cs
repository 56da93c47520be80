/*
 * Tags a bullet object with its kind; kNum is the count of kinds.
 */
namespace Quorvane.Stg;

public enum StgBulletType
{
    kNormal = 0,
    kLaser = 1,
    kLaserCurve = 2,
    kBeam = 3,
    kNum = 4,
}
