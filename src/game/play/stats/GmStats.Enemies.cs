/*
 * Creation and destruction are reported here by the game, and the getters combine the counts into
 * totals and the destruction rate. Enemies and stage objects each have a total and a ground count,
 * the latter a subset of the former. Destroying either also passes its cause to CountCause, which
 * other objects and obstacles never do. The counters for particular kinds stand alone and feed
 * none of the totals.
 */
namespace Quorvane.Game;

// Enemies and stage objects count for the destruction rate; other objects and obstacles are counted apart.
public sealed partial class GmStats
{
    private int m_enemy_created_count;
    private int m_enemy_destroyed_count;
    private int m_ground_enemy_created_count;
    private int m_ground_enemy_destroyed_count;
    private int m_stage_obj_created_count;
    private int m_stage_obj_destroyed_count;
    private int m_ground_stage_obj_created_count;
    private int m_ground_stage_obj_destroyed_count;
    /// <summary>
    /// Enters only the "All" totals, never the rate.
    /// </summary>
    private int m_not_count_dest_rate_obj_created_count;
    private int m_not_count_dest_rate_obj_destroyed_count;

    private int m_obstacle_destroyed_count;
    private int m_large_enemy_destroyed_count;
    private int m_battleship_enemy_destroyed_count;
    private int m_battleship_parts_destroyed_count;
    private int m_enemy_og04_destroyed_count;
    private int m_enemy_og05_destroyed_count;
    private int m_enemy_oj01_destroyed_count;

    public void NotifyCreateEnemy(bool isGround)
    {
        m_enemy_created_count++;
        if (isGround) m_ground_enemy_created_count++;
    }

    /// <summary>It is gone without having been there to destroy.</summary>
    public void NotifyTakeBackEnemy(bool isGround)
    {
        // Undoes one NotifyCreateEnemy and must get the same isGround, or the ground count drifts
        // away from the total. Without it an enemy that can't be destroyed would hold the rate
        // down.
        m_enemy_created_count--;
        if (isGround) m_ground_enemy_created_count--;
    }

    public void NotifyDestroyEnemy(bool isGround, GmStatsDestroyFlag cause)
    {
        m_enemy_destroyed_count++;
        if (isGround) m_ground_enemy_destroyed_count++;
        // The cause counters share one set for enemies and stage objects, so they can't be told
        // apart there.
        CountCause(cause);
    }

    public void NotifyCreateStageObj(bool isGround)
    {
        m_stage_obj_created_count++;
        if (isGround) m_ground_stage_obj_created_count++;
    }

    public void NotifyDestroyStageObj(bool isGround, GmStatsDestroyFlag cause)
    {
        m_stage_obj_destroyed_count++;
        if (isGround) m_ground_stage_obj_destroyed_count++;
        CountCause(cause);
    }

    public void NotifyCreateNotCountDestRateObj() => m_not_count_dest_rate_obj_created_count++;

    public void NotifyTakeBackNotCountDestRateObj() => m_not_count_dest_rate_obj_created_count--;

    public void NotifyDestroyNotCountDestRateObj() => m_not_count_dest_rate_obj_destroyed_count++;

    public int GetCreateCount() => m_enemy_created_count + m_stage_obj_created_count;

    public int GetDestructionCount() => m_enemy_destroyed_count + m_stage_obj_destroyed_count;

    /// <summary>0 to 1.</summary>
    public float GetDestructionRate()
    {
        int created = GetCreateCount();
        // With 40 enemies created, 2 taken back and 12 stage objects, 50 count; 40 destroyed give
        // 0.8. The cast keeps the division from being cut to a whole number, and the test avoids
        // dividing by zero. It stays within 1 only if everything destroyed was reported as
        // created.
        return created == 0 ? 0f : (float)GetDestructionCount() / created;
    }

    public int GetCreateObjCountAll() => GetCreateCount() + m_not_count_dest_rate_obj_created_count;

    public int GetDestroyObjCountAll() => GetDestructionCount() + m_not_count_dest_rate_obj_destroyed_count;

    /// <summary>
    /// Covers ground enemies and ground stage objects only; objects outside the rate carry no
    /// ground mark.
    /// </summary>
    public int GetCreateGroundObjCountAll() => m_ground_enemy_created_count + m_ground_stage_obj_created_count;

    public int GetDestroyGroundObjCountAll() => m_ground_enemy_destroyed_count + m_ground_stage_obj_destroyed_count;

    // Particular kinds

    public void NotifyDestroyObstacle() => m_obstacle_destroyed_count++;

    public int GetDestroyObstacleCount() => m_obstacle_destroyed_count;

    /// <summary>
    /// Raises only its own counter, as do the other kinds below. For the enemy to enter the
    /// destruction count, NotifyDestroyEnemy has to be called as well.
    /// </summary>
    public void NotifyDestroyLargeEnemy() => m_large_enemy_destroyed_count++;

    public int GetDestroyLargeEnemyCount() => m_large_enemy_destroyed_count;

    public void NotifyDestroyBattleshipEnemy() => m_battleship_enemy_destroyed_count++;

    public int GetDestroyBattleshipEnemyCount() => m_battleship_enemy_destroyed_count;

    public void NotifyDestroyBattleshipParts() => m_battleship_parts_destroyed_count++;

    public int GetDestroyBattleshipPartsCount() => m_battleship_parts_destroyed_count;

    public void NotifyDestroyEnemyOG04() => m_enemy_og04_destroyed_count++;

    public int GetDestroyEnemyOG04Count() => m_enemy_og04_destroyed_count;

    public void NotifyDestroyEnemyOG05() => m_enemy_og05_destroyed_count++;

    public int GetDestroyEnemyOG05Count() => m_enemy_og05_destroyed_count;

    public void NotifyDestroyEnemyOJ01() => m_enemy_oj01_destroyed_count++;

    public int GetDestroyEnemyOJ01Count() => m_enemy_oj01_destroyed_count;
}
