/*
 * Tells which shape a GeCollisionData holds; GeCollision.Draw skips circles.
 */
namespace Quorvane.Stg;

public enum GeCollisionType
{
    kRect = 0,
    kCircle = 1,
}
