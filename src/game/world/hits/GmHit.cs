/*
 * Run makes one collision pass per call: first the attacks of the player against the enemies, then
 * the items, and last the ship against its attackers. Each step walks its buffers in index order
 * and reports a contact by calling the Contacted methods of the objects involved. Nothing is
 * collected for later, so a contact already affects the tests that follow it in the same pass.
 */
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>
/// The collision pass: decides who touches whom, in an order that never changes, and tells both. What a contact does is
/// up to them.
/// </summary>
public sealed partial class GmHit
{
    /// <summary>
    /// The starting capacity of the two laser lists, not a limit; they grow when more enemies are
    /// touched.
    /// </summary>
    private const int kLaserTargets = 128;

    /// <summary>
    /// DrawType is static, so creating this object sets how shapes are drawn everywhere.
    /// </summary>
    public GmHit() => GeCollision.DrawType = GeCollisionDrawType.kLine;

    public void Run(
        GmPlayer player, VclBuffer<GmPlyBlt> playerBlt, VclBuffer<GmPlyBlt> playerBltExplosion,
        VclBuffer<GmPlyLaserHoming> playerHomingLaser, VclBuffer<GmItem> items, VclBuffer<GmEnemy> enemies,
        VclBuffer<GmEmyBlt> enemyBlt, VclBuffer<GmEmyLaser> enemyLaser, VclBuffer<GmEmyLaserCurve> enemyLaserC,
        VclBuffer<GmEmyBeam> enemyBeam)
    {
        // Homing lasers handle their contacts themselves, before any other attack has changed the
        // enemies.
        for (int i = 0; i < playerHomingLaser.Count; i++) playerHomingLaser[i].ContactProc();
        RunBombs(player.GetBombs(), enemies);
        RunPlayerBullets(playerBlt, enemies);
        RunExplosions(playerBltExplosion, enemies);
        RunPlyLaserVs(player.GetActiveLasers(), enemies);
        RunItems(player, items);
        RunPlayerVsAttacker(player, enemies, enemyBlt, enemyLaser, enemyLaserC, enemyBeam);
    }

    /// <summary>Shows where objects can be hit.</summary>
    public static void DrawUnhitCollision<M>(VclBuffer<M> buf, Color4f color) where M : StgObject
    {
        for (int i = 0; i < buf.Count; i++)
        {
            M obj = buf[i];
            // Objects without a shape are passed over here, while the hit tests expect one on
            // everything that can be hit.
            if (!obj.IsInvalidUnhit() && obj.UnhittingCol != null)
                GeCollision.Draw(obj.GetCollisionBasePos(), obj.UnhittingCol, color);
        }
    }

    /// <summary>A bomb hits all that it covers, in every frame.</summary>
    private static void RunBombs(List<GmPlyBomb> bombs, VclBuffer<GmEnemy> enemies)
    {
        for (int i = 0; i < bombs.Count; i++)
        {
            GmPlyBomb bomb = bombs[i];
            if (bomb.IsHarmless) continue;
            Vector2 pos = bomb.GetCollisionBasePos();
            for (int k = 0; k < enemies.Count; k++)
            {
                // There is no early exit, so the bomb reaches each enemy it covers.
                if (IsHitByBomb(enemies[k], pos, bomb)) enemies[k].ContactedWithBomb(bomb);
            }
        }
    }

    /// <summary>Bombs have one shape, or a set of them, or none.</summary>
    private static bool IsHitByBomb(GmEnemy enemy, Vector2 pos, GmPlyBomb bomb)
    {
        // A single shape takes precedence over a set.
        if (bomb.HittingCol != null) return IsHitBy(enemy, pos, bomb.HittingCol);
        // The set is tested without IsHitBy, so the check that the enemy can be hit is made here,
        // once for all shapes.
        if (bomb.HittingColSet == null || enemy.IsInvalidUnhit()) return false;
        foreach (GeCollisionData col in bomb.HittingColSet.cols)
        {
            // One touching shape is enough: an enemy under two overlapping shapes still gets a
            // single contact per frame.
            if (GeCollision.IsHit(pos, col, enemy.GetCollisionBasePos(), enemy.UnhittingCol!)) return true;
        }
        return false;
    }

    private static void RunPlayerBullets(VclBuffer<GmPlyBlt> bullets, VclBuffer<GmEnemy> enemies)
    {
        for (int i = 0; i < bullets.Count; i++)
        {
            GmPlyBlt bullet = bullets[i];
            if (bullet.IsInvalidHit()) continue;
            if (bullet.IsPenetration) RunPenetratingBullet(bullet, enemies);
            else RunBullet(bullet, enemies);
        }
    }

    /// <summary>The bullet ends at the first enemy that survives it; what is left of its force goes on.</summary>
    private static void RunBullet(GmPlyBlt bullet, VclBuffer<GmEnemy> enemies)
    {
        Vector2 pos = bullet.GetCollisionBasePos();
        GeCollisionData col = bullet.HittingCol!;
        for (int i = 0; i < enemies.Count; i++)
        {
            GmEnemy enemy = enemies[i];
            if (!IsHitBy(enemy, pos, col)) continue;
            ContactedPlyBlt(bullet, enemy);
            // Life is read after the contact. If the first enemy touched drops to 0 and the second
            // keeps 5, a third isn't tested. Which one is first depends on the order of the
            // buffer, not on distance.
            if (enemy.Life > 0f) return;
        }
    }

    private static void RunPenetratingBullet(GmPlyBlt bullet, VclBuffer<GmEnemy> enemies)
    {
        Vector2 pos = bullet.GetCollisionBasePos();
        GeCollisionData col = bullet.HittingCol!;
        for (int i = 0; i < enemies.Count; i++)
        {
            GmEnemy enemy = enemies[i];
            // An enemy without life is still hit while it has a DamageObject; otherwise the bullet
            // passes it without a contact.
            if ((enemy.Life > 0f || enemy.DamageObject != null) && IsHitBy(enemy, pos, col)) ContactedPlyBlt(bullet, enemy);
        }
    }

    /// <summary>
    /// Unlike RunBullet, this doesn't stop at an enemy that survives: an explosion reaches all that
    /// it touches.
    /// </summary>
    private static void RunExplosions(VclBuffer<GmPlyBlt> explosions, VclBuffer<GmEnemy> enemies)
    {
        for (int i = 0; i < explosions.Count; i++)
        {
            GmPlyBlt explosion = explosions[i];
            if (explosion.IsInvalidHit()) continue;
            Vector2 pos = explosion.GetCollisionBasePos();
            GeCollisionData col = explosion.HittingCol!;
            for (int k = 0; k < enemies.Count; k++)
            {
                if (IsHitBy(enemies[k], pos, col)) ContactedPlyBlt(explosion, enemies[k]);
            }
        }
    }

    private static void RunItems(GmPlayer player, VclBuffer<GmItem> items)
    {
        float range = player.ItemCollectRange;
        // With no range, even items lying on the ship aren't picked up.
        if (range <= 0f) return;
        // A player without a Behavior fails this pattern too, so nothing is collected then.
        if (player.Behavior is not { State: StgObjBehaviorStateType.kNormal or StgObjBehaviorStateType.kDisappear }) return;
        Vector2 pos = player.GetCollisionBasePos();
        for (int i = 0; i < items.Count; i++)
        {
            GmItem item = items[i];
            if (item.IsDead) continue;
            float distance = Vec2f.CalcDist2(pos, item.GetCollisionBasePos());
            // Both sides are squared. The item's circle is tested against the ship's position
            // alone; the ship's own shape plays no part.
            if (distance <= item.HittingCol!.circle!.r2)
            {
                player.ContactedWithItem(item);
                item.ContactedWithPlayer(player);
            }
            else if (distance <= range * range &&
                item.Behavior is { State: StgObjBehaviorStateType.kAppear or StgObjBehaviorStateType.kNormal })
            {
                // The item leaves the two states tested above, so the next frames don't start its
                // flight again.
                item.Behavior.ChangeState(StgObjBehaviorStateType.kAutoCollectNormal);
            }
        }
    }

    private static void ContactedPlyBlt(GmPlyBlt bullet, GmEnemy enemy)
    {
        // The bullet is told before the enemy, for plain bullets, penetrating ones and explosions
        // alike.
        bullet.ContactedWithEnemy(enemy);
        enemy.ContactedWithBullet(bullet);
    }

    /// <summary>
    /// The first check guards the second, which reads the enemy's shape without testing for null.
    /// CollectTargets uses this for beams as well.
    /// </summary>
    private static bool IsHitBy(GmEnemy enemy, Vector2 pos, GeCollisionData col) =>
        !enemy.IsInvalidUnhit() && GeCollision.IsHit(pos, col, enemy.GetCollisionBasePos(), enemy.UnhittingCol!);
}
