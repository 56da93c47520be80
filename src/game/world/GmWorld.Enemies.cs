/*
 * Searches the world's enemy list and ends many enemies in one sweep. The searches only read the
 * list, and return null when nobody fits. The sweeps first pass over enemies that IsOnItsWayOut
 * reports, so that none is ended twice, and then act through the enemy's own state, damage or
 * suicide without taking it out of the list. SetAllEnemyBulletWaitFlag does a similar round over
 * the four lists of enemy shots.
 */
using Quorvane.Stg;

namespace Quorvane.Game;

// Finding enemies, and doing away with many of them at once.
public sealed partial class GmWorld
{
    private const float kVanishedHexTime = 5f;

    private readonly GmWorldFindNearestEnemyCondition m_find_nearest_enemy_cond = new();

    /// <summary>Accepts what can be hurt; searches of the player build on it.</summary>
    public IStgKitObjectCondition GetFindNearestEnemyCondition() => m_find_nearest_enemy_cond;

    public StgObject? FindNearestEnemy(Vector2 pos, IStgKitObjectCondition condition)
    {
        GmEnemy? nearest = null;
        float best = float.MaxValue;
        VclBuffer<GmEnemy> enemies = m_enemy_array.Buffer;
        for (int i = 0; i < enemies.Count; i++)
        {
            GmEnemy enemy = enemies[i];
            float distance = Vec2f.CalcDist2(enemy.GetGlobalPos2f(), pos);
            // The distance is compared first, so the condition is asked only about enemies nearer
            // than the best so far. At equal distance the earlier one in the list stays.
            if (distance >= best || !condition.Condition(enemy, distance)) continue;
            nearest = enemy;
            best = distance;
        }
        return nearest;
    }

    /// <summary>An enemy in the middle of its life. What decides the play must ask for the replayed random source.</summary>
    public GmEnemy? GetRandomEnemy(bool isUseGmRandom)
    {
        VclBuffer<GmEnemy> enemies = m_enemy_array.Buffer;
        int num = enemies.Count;
        int start = isUseGmRandom ? (int)GmRandom.RandiUniform((uint)num) : VclRandom.RandiUniform(num);
        // Starts at a random place and goes once round: with 5 enemies and a start of 3 the order
        // is 3, 4, 0, 1, 2. So null means that no enemy at all is in the normal state. An empty
        // list never reaches the remainder by num.
        for (int i = 0; i < num; i++)
        {
            GmEnemy enemy = enemies[(start + i) % num];
            if (enemy.Behavior is { State: StgObjBehaviorStateType.kNormal }) return enemy;
        }
        return null;
    }

    public void DisappearEnemyAll()
    {
        VclBuffer<GmEnemy> enemies = m_enemy_array.Buffer;
        for (int i = 0; i < enemies.Count; i++)
        {
            GmEnemy enemy = enemies[i];
            if (IsOnItsWayOut(enemy)) continue;
            // Enemies with this flag stay and go on firing.
            if ((enemy.GetEnemySpec().m_flag & GmEmySpecFlag.kNotDisappearEnemyAll) != 0) continue;
            // Firing ends before the state changes, so the enemy leaves without its emitters.
            enemy.PauseBltEmitter = true;
            enemy.RemoveBltEmitterAll();
            enemy.Behavior!.ChangeState(StgObjBehaviorStateType.kDisappear);
            GmVfxHelper.CreateHitHexVfx(enemy.GetGlobalPos2f()).SetLifeTime(kVanishedHexTime);
        }
    }

    /// <summary>
    /// Invincible enemies aren't left out here, as they are in DestroyEnemyAllInCircle.
    /// </summary>
    public void DestroyEnemyAll(bool isSuicide)
    {
        VclBuffer<GmEnemy> enemies = m_enemy_array.Buffer;
        for (int i = 0; i < enemies.Count; i++)
        {
            GmEnemy enemy = enemies[i];
            if (IsOnItsWayOut(enemy)) continue;
            // Damage gets the full LifeMax, not the life that is left.
            if (isSuicide) enemy.Suicide();
            else enemy.Damage(enemy.LifeMax);
        }
    }

    public void DestroyEnemyAllInCircle(Vector2 center, float radius)
    {
        VclBuffer<GmEnemy> enemies = m_enemy_array.Buffer;
        for (int i = 0; i < enemies.Count; i++)
        {
            GmEnemy enemy = enemies[i];
            if (IsOnItsWayOut(enemy) || enemy.IsInvincible) continue;
            // Half the average of the two sides: an enemy of 40 by 60 counts as a circle of radius
            // 25.
            float enemyRadius = (enemy.Size.X + enemy.Size.Y) * 0.25f;
            if (!GeCollision.IsHitCircle(center, radius, enemy.GetCollisionBasePos(), enemyRadius)) continue;
            // With no life to measure by, the damage would be 0 or less, so such an enemy is ended
            // directly.
            if (enemy.LifeMax <= 0f) enemy.Suicide();
            else enemy.Damage(enemy.LifeMax);
        }
    }

    /// <summary>Enemies fire on or hold on to such a number in their scripts.</summary>
    public void SetAllEnemyBulletWaitFlag(uint waitFlag)
    {
        // A new kind of enemy shot with its own list needs a line here, or its scripts never get
        // the flag.
        SetWaitFlag(m_enemy_bullet_array.Buffer, waitFlag);
        SetWaitFlag(m_enemy_laser_array.Buffer, waitFlag);
        SetWaitFlag(m_enemy_laser_c_array.Buffer, waitFlag);
        SetWaitFlag(m_enemy_beam_array.Buffer, waitFlag);
    }

    private static void SetWaitFlag<T>(VclBuffer<T> shots, uint waitFlag) where T : BulletObjectBase
    {
        for (int i = 0; i < shots.Count; i++)
        {
            // Shots without an engine are passed over.
            if (shots[i].Engine is { } engine) engine.WaitFlag = waitFlag;
        }
    }

    /// <summary>
    /// False for an object without a behavior.
    /// </summary>
    internal static bool IsDisappearing(StgObject obj) => obj.Behavior is { State: StgObjBehaviorStateType.kDisappear };

    private static bool IsOnItsWayOut(StgObject obj) => obj.IsRemoving || obj.IsDead || IsDisappearing(obj);
}
