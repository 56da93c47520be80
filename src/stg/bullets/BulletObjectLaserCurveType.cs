/*
 * Tells curved lasers apart by kind; kNum is the count of kinds, not one of them.
 */
namespace Quorvane.Stg;

public enum BulletObjectLaserCurveType
{
    kConnection = 0,
    kBeads = 1,
    kNum = 2,
}
