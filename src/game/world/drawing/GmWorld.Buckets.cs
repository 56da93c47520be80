/*
 * Sorts the world's objects into buffers indexed by drawing height, from which the drawing methods
 * take one height at a time. SortForDrawing empties and refills the buckets of enemies, bullets,
 * lasers, beams and items from their main lists. Nothing here updates them in between, so a sort
 * has to follow changes to the lists and come before the drawing. ApplyDrawing is a separate call
 * that goes to the player and the main list of enemies.
 */
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>Objects sorted by how high they are drawn, lowest first; within a bucket in the order of their list.</summary>
public sealed partial class GmWorld
{
    private readonly VclBuffer<GmEnemy>[] m_enemy_drawing_array;
    private readonly VclBuffer<GmEmyBlt>[] m_enemy_bullet_drawing_array;
    private readonly VclBuffer<GmEmyLaser>[] m_enemy_laser_drawing_array; // normal, high
    private readonly VclBuffer<GmEmyBeam>[] m_enemy_beam_drawing_array; // weak, normal, high
    private readonly VclBuffer<GmItem>[] m_item_drawing_array;

    /// <summary>
    /// The capacity goes to every buffer, not to the set: 3 and 100 make three buffers created with
    /// 100 each.
    /// </summary>
    private static VclBuffer<T>[] MakeBuckets<T>(int num, int capacity)
    {
        var buckets = new VclBuffer<T>[num];
        for (int i = 0; i < num; i++) buckets[i] = new VclBuffer<T>(capacity);
        return buckets;
    }

    private void ApplyDrawing()
    {
        m_player.ApplyDrawing();
        VclBuffer<GmEnemy> enemies = m_enemy_array.Buffer;
        for (int i = 0; i < enemies.Count; i++)
        {
            if (!enemies[i].IsRemoving) enemies[i].ApplyDrawing();
        }
    }

    private void SortForDrawing()
    {
        SortEnemies();
        SortEnemyBullets();
        SortEnemyLasers();
        SortEnemyBeams();
        SortItems();
    }

    private void SortEnemies()
    {
        Clear(m_enemy_drawing_array);
        VclBuffer<GmEnemy> enemies = m_enemy_array.Buffer;
        // The priority's number is the index, so a value without a bucket throws. Enemies being
        // removed are sorted in too; DrawEnemyBackGlow passes over them.
        for (int i = 0; i < enemies.Count; i++) m_enemy_drawing_array[(int)enemies[i].DrawingPriority].Add(enemies[i]);
    }

    private void SortEnemyBullets()
    {
        Clear(m_enemy_bullet_drawing_array);
        VclBuffer<GmEmyBlt> bullets = m_enemy_bullet_array.Buffer;
        for (int i = 0; i < bullets.Count; i++)
            m_enemy_bullet_drawing_array[(int)bullets[i].m_drawing_prio].Add(bullets[i]);
    }

    private void SortEnemyLasers()
    {
        Clear(m_enemy_laser_drawing_array);
        VclBuffer<GmEmyLaser> lasers = m_enemy_laser_array.Buffer;
        for (int i = 0; i < lasers.Count; i++)
            m_enemy_laser_drawing_array[lasers[i].m_is_drawing_prio_high ? 1 : 0].Add(lasers[i]);
    }

    private void SortEnemyBeams()
    {
        Clear(m_enemy_beam_drawing_array);
        VclBuffer<GmEmyBeam> beams = m_enemy_beam_array.Buffer;
        for (int i = 0; i < beams.Count; i++)
        {
            GmEmyBeam beam = beams[i];
            bool isActive = beam.Behavior is { State: StgObjBehaviorStateType.kNormal };
            // The state counts before the priority: a beam without behaviour or outside kNormal
            // lands in 0 even when marked high.
            m_enemy_beam_drawing_array[!isActive ? 0 : beam.IsDrawingPrioHigh ? 2 : 1].Add(beam);
        }
    }

    private void SortItems()
    {
        Clear(m_item_drawing_array);
        VclBuffer<GmItem> items = m_item_array.Buffer;
        for (int i = 0; i < items.Count; i++) m_item_drawing_array[(int)items[i].DrawingPriority].Add(items[i]);
    }

    private static void Clear<T>(VclBuffer<T>[] buckets)
    {
        // Keeps the buffers and drops their content; otherwise a new sort would add the same
        // objects again.
        foreach (VclBuffer<T> bucket in buckets) bucket.Clear();
    }
}
