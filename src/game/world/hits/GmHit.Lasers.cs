/*
 * Runs the player's beams against the enemies, one beam at a time. CollectTargets fills two lists,
 * FindNearestBlocking picks the enemy that stops the beam, and CalcHitPos finds the point where it
 * does. Only after that contact does HitTouched test the other enemies again, against the beam as
 * it then is. The lists are shared by these steps and refilled for each beam, so the order of
 * calls in RunPlyLaserVs matters.
 */
using Quorvane.Stg;

namespace Quorvane.Game;

// The beams of the options end at the nearest enemy that stops them, and hurt all that they still touch.
public sealed partial class GmHit
{
    private readonly List<GmEnemy> m_blocking = new(kLaserTargets);
    private readonly List<GmEnemy> m_touched = new(kLaserTargets);

    /// <summary>Where one line piece crosses another; (0, 0) when they don't, or lie side by side.</summary>
    internal static bool CalcIntersection(Vector2 p0, Vector2 p1, Vector2 p2, Vector2 p3, out Vector2 intersection)
    {
        intersection = Vec2f.Zero;
        Vector2 d = p1 - p0;
        Vector2 e = p3 - p2;
        // Zero when the pieces are parallel or one has no length. Example: (0,0)-(0,10) against
        // (-5,4)-(5,4) gives den = -100, t = -40 / -100 = 0.4 and s = -50 / -100 = 0.5, so they
        // cross at (0,4).
        float den = d.X * e.Y - d.Y * e.X;
        if (den == 0f) return false;
        Vector2 v = p2 - p0;
        double t = (e.Y * v.X - e.X * v.Y) / (double)den;
        double s = (d.Y * v.X - d.X * v.Y) / (double)den;
        if (t < 0 || t > 1 || s < 0 || s > 1) return false;
        intersection = new Vector2((float)(p0.X + t * d.X), (float)(p0.Y + t * d.Y));
        return true;
    }

    /// <summary>The crossing with an outline that is nearest to the line's beginning.</summary>
    internal static bool CalcIntersectionLineAndRect(
        Vector2 p0, Vector2 p1, ReadOnlySpan<Vector2> corners, out Vector2 intersection)
    {
        intersection = p0;
        bool isCrossing = false;
        float best = float.MaxValue;
        for (int i = 0; i < corners.Length; i++)
        {
            // The remainder joins the last corner to the first and so closes the outline.
            if (!CalcIntersection(p0, p1, corners[i], corners[(i + 1) % corners.Length], out Vector2 crossing)) continue;
            isCrossing = true;
            float distance = Vec2f.CalcDist2(p0, crossing);
            if (distance >= best) continue;
            intersection = crossing;
            best = distance;
        }
        return isCrossing;
    }

    private void RunPlyLaserVs(List<GmPlyLaser> lasers, VclBuffer<GmEnemy> enemies)
    {
        for (int i = 0; i < lasers.Count; i++)
        {
            GmPlyLaser laser = lasers[i];
            CollectTargets(laser, enemies);
            if (FindNearestBlocking(laser.StartPos) is { } enemy)
            {
                laser.ContactedWithEnemy(enemy, CalcHitPos(laser, enemy)); // makes the beam shorter
                enemy.ContactedWithLaser(laser);
                // It has had its contact; left in the list, it could be hurt a second time by
                // HitTouched.
                m_touched.Remove(enemy);
            }
            HitTouched(laser);
        }
    }

    private void CollectTargets(GmPlyLaser laser, VclBuffer<GmEnemy> enemies)
    {
        Vector2 center = laser.GetCenter();
        GeCollisionData col = laser.GetHittingCol();
        m_blocking.Clear();
        m_touched.Clear();
        for (int i = 0; i < enemies.Count; i++)
        {
            GmEnemy enemy = enemies[i];
            if (!IsHitBy(enemy, center, col)) continue;
            m_touched.Add(enemy);
            // Both the beam and the enemy must allow it. An enemy let through stays in m_touched
            // only.
            bool letsPass = laser.CanPenetrate && (enemy.GetEnemySpec().m_flag & GmEmySpecFlag.kPenetratedLaser) != 0;
            if (!letsPass) m_blocking.Add(enemy);
        }
    }

    private GmEnemy? FindNearestBlocking(Vector2 start)
    {
        GmEnemy? nearest = null;
        float best = float.MaxValue;
        for (int i = 0; i < m_blocking.Count; i++)
        {
            // Squared distances are enough to compare. On a tie the enemy that comes earlier in
            // the buffer is kept.
            float distance = Vec2f.CalcDist2(start, GetBottomMiddle(m_blocking[i]));
            if (distance >= best) continue;
            nearest = m_blocking[i];
            best = distance;
        }
        return nearest;
    }

    private void HitTouched(GmPlyLaser laser)
    {
        // Read again here, since the contact with the blocking enemy changes the beam after
        // CollectTargets has measured it.
        Vector2 center = laser.GetCenter();
        GeCollisionData col = laser.GetHittingCol();
        for (int i = 0; i < m_touched.Count; i++)
        {
            GmEnemy enemy = m_touched[i];
            if (GeCollision.IsHit(center, col, enemy.GetCollisionBasePos(), enemy.UnhittingCol!)) enemy.ContactedWithLaser(laser);
        }
    }

    private static Vector2 CalcHitPos(GmPlyLaser laser, GmEnemy enemy)
    {
        // An enemy that can block needs a rectangle as its shape; GetBottomMiddle relies on this
        // too.
        GeCollisionRect rect = enemy.UnhittingCol!.rect!;
        if (rect.angle == 0) return GetBottomMiddle(enemy);
        Vector2 center = laser.GetCenter();
        // The middle line runs from the larger Y to the smaller, so the nearest crossing is the
        // lowest one on the screen.
        var half = new Vector2(0f, laser.GetHittingCol().rect!.size.Y / 2f);
        Span<Vector2> corners = stackalloc Vector2[4];
        GeCollision.CalcRectVertex(
            rect.size, rect.angle, enemy.GetUnhittingCenter(), out corners[0], out corners[1], out corners[2], out corners[3]);
        // A turned enemy can touch the side of the beam while the middle line misses it; then its
        // bottom middle has to do.
        return CalcIntersectionLineAndRect(center + half, center - half, corners, out Vector2 hitPos)
            ? hitPos
            : GetBottomMiddle(enemy);
    }

    private static Vector2 GetBottomMiddle(GmEnemy enemy) =>
        enemy.GetUnhittingCenter() + new Vector2(0f, enemy.UnhittingCol!.rect!.size.Y / 2f);
}
