using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>
/// No shot comes from nowhere: what would reach the ship before anybody could see it fizzles out at its muzzle, and so does a
/// slow one right beside the ship, which may speed up. The rest of a ring or a fan flies on, so a figure keeps its shape
/// around a ship that has come too close.
/// </summary>
internal static class PointBlank
{
    private const float kFramesToSee = 25f;
    private const float kNearest = 45f;
    private const float kFarthest = 90f; // else a ship before a quick gun would be safe half across the field
    private const float kBesideBurst = 45f;
    private const float kLane = 18f; // to both sides, for a ship on the move

    /// <summary>Right beside the ship the course doesn't matter, since one step is enough to be hit.</summary>
    /// <param name="isBurst">From another shot, which nobody sees turning to the ship.</param>
    public static bool IsTooSudden(Vector2 muzzle, float speed, int angle, bool isBurst)
    {
        float spot = isBurst ? kBesideBurst : GmWorld.Instance.Player.SealBulletRadius;
        Vector2 way = StgKit.CalcToPlayerVector(muzzle);
        float reach = Math.Clamp(speed * kFramesToSee + kLane, kNearest, kFarthest);
        float distance = way.LengthSquared();
        if (distance < spot * spot) return true;
        if (distance >= reach * reach) return false;
        Vector2 course = StgObject.RotationToVec(angle, 1f);
        return Vector2.Dot(course, way) > 0f && MathF.Abs(course.X * way.Y - course.Y * way.X) < kLane;
    }
}
