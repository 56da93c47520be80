/*
 * Tests the ship against bullets, straight lasers, curved lasers, beams and enemies, in that
 * order. Each Find method returns the first attacker in its buffer that touches the ship, or null,
 * and RunPlayerVsAttacker passes that one to the matching contact method of the player. Later
 * groups are looked at only when the earlier ones found nothing.
 */
using Quorvane.Stg;

namespace Quorvane.Game;

// Everything that can hurt the ship. The first contact ends the pass: one frame costs one life at most.
public sealed partial class GmHit
{
    private const int kCurveHitPieces = 3; // in its middle, since its ends look thin

    private static void RunPlayerVsAttacker(
        GmPlayer player, VclBuffer<GmEnemy> enemies, VclBuffer<GmEmyBlt> enemyBlt, VclBuffer<GmEmyLaser> enemyLaser,
        VclBuffer<GmEmyLaserCurve> enemyLaserC, VclBuffer<GmEmyBeam> enemyBeam)
    {
        // Has to come first: the shape of the ship is read below without a check for null.
        if (player.IsInvalidUnhitPlayer()) return;
        Vector2 pos = player.GetCollisionBasePos();
        GeCollisionData col = player.UnhittingCol!;
        if (FindBullet(pos, col, enemyBlt) is { } bullet) player.ContactedWithEmyBlt(bullet);
        else if (FindTouching(pos, col, enemyLaser) is { } laser) player.ContactedWithEmyLaser(laser);
        else if (FindLaserCurve(pos, col, enemyLaserC) is { } curve) player.ContactedWithEmyLaserCurve(curve);
        else if (FindBeam(pos, col, enemyBeam) is { } beam) player.ContactedWithEmyBeam(beam);
        else if (!player.IsSpHyper() && FindTouching(pos, col, enemies) is { } enemy) player.ContactedWithEnemy(enemy);
    }

    /// <summary>Bullets are many and small, so that their turning doesn't matter.</summary>
    private static GmEmyBlt? FindBullet(Vector2 pos, GeCollisionData col, VclBuffer<GmEmyBlt> bullets)
    {
        for (int i = 0; i < bullets.Count; i++)
        {
            GmEmyBlt bullet = bullets[i];
            if (bullet.IsInvalidHit()) continue;
            if (GeCollision.IsHitSimpleRect(pos, col, bullet.GetCollisionBasePos(), bullet.HittingCol!)) return bullet;
        }
        return null;
    }

    /// <summary>
    /// Serves straight lasers and enemies, which both need the full shape test. Attackers that
    /// can't hit are skipped before their shape is read.
    /// </summary>
    private static T? FindTouching<T>(Vector2 pos, GeCollisionData col, VclBuffer<T> attackers) where T : StgObject
    {
        for (int i = 0; i < attackers.Count; i++)
        {
            T attacker = attackers[i];
            if (attacker.IsInvalidHit()) continue;
            if (GeCollision.IsHit(pos, col, attacker.GetCollisionBasePos(), attacker.HittingCol!)) return attacker;
        }
        return null;
    }

    private static GmEmyLaserCurve? FindLaserCurve(Vector2 pos, GeCollisionData col, VclBuffer<GmEmyLaserCurve> lasers)
    {
        for (int i = 0; i < lasers.Count; i++)
        {
            if (!lasers[i].IsInvalidHit() && IsTouchingMiddle(lasers[i], pos, col)) return lasers[i];
        }
        return null;
    }

    private static bool IsTouchingMiddle(GmEmyLaserCurve laser, Vector2 pos, GeCollisionData col)
    {
        int nodes = (int)laser.GetNodeCount();
        // With 10 nodes, first is 4 and end is 7, so nodes 4, 5 and 6 are tested. With 1 node,
        // first is raised from -1 to 0 and end is 1; with none, the loop doesn't run.
        int first = Math.Max(nodes / 2 - 1, 0);
        int end = Math.Min(first + kCurveHitPieces, nodes);
        for (int i = first; i < end; i++)
        {
            // Work is one shared object that is filled again for each piece, so it must be tested
            // at once and never kept.
            laser.GetCollision((uint)i, GeCollisionData.Work);
            if (GeCollision.IsHit(pos, col, laser.GetCollisionBasePos((uint)i), GeCollisionData.Work)) return true;
        }
        return false;
    }

    private static GmEmyBeam? FindBeam(Vector2 pos, GeCollisionData col, VclBuffer<GmEmyBeam> beams)
    {
        for (int i = 0; i < beams.Count; i++)
        {
            if (!beams[i].IsInvalidHit() && IsTouchingBeam(beams[i], pos, col)) return beams[i];
        }
        return null;
    }

    private static bool IsTouchingBeam(GmEmyBeam beam, Vector2 pos, GeCollisionData col)
    {
        GeCollisionData[] shapes = beam.HittingColSet!.cols; // body, ball at the root, ball at the head
        // Only the body is placed relative to the beam's base position. The balls are tested as
        // circles, for which the X size of the ship's rectangle stands in for its shape, so the
        // ship must have a rectangle.
        return GeCollision.IsHit(pos, col, beam.GetCollisionBasePos(), shapes[0])
            || IsTouchingBall(shapes[1], pos, col) || IsTouchingBall(shapes[2], pos, col);
    }

    /// <summary>The balls keep their place in the play-field as their offset.</summary>
    private static bool IsTouchingBall(GeCollisionData ball, Vector2 pos, GeCollisionData col) =>
        GeCollision.IsHitCircle(pos, col.rect!.size.X, ball.offset, ball.circle!.r);
}
