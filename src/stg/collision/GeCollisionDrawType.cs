/*
 * Selects how GeCollision.DrawRect shows a rectangle: outlined, filled or crossed.
 */
namespace Quorvane.Stg;

public enum GeCollisionDrawType
{
    kLine = 0,
    kFill = 1,
    kLineCross = 2,
}
