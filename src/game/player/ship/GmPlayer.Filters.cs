/*
 * Builds the conditions that a search for a target asks about each object. All of them end in
 * CanBeShot, and two put a limit of their own before it: the world's bounds for homing and aim, a
 * distance for the lock-on. CreateFilters has to run before any is used, as they are null until
 * then.
 */
using Quorvane.App;
using Quorvane.Stg;

namespace Quorvane.Game;

// Whom the ship's weapons look for. All pass over enemies that shots can't hurt.
public sealed partial class GmPlayer
{
    private GmPlyLockOnOptionTargetFindNearestEnemyCondition m_lock_on_find_enemy_cond = null!;

    public IStgKitObjectCondition FindNearestEnemyConditionForAim { get; private set; } = null!;

    public IStgKitObjectCondition HomingFindNearestEnemyCondition { get; private set; } = null!;

    public IStgKitObjectCondition SearchFindNearestEnemyCondition { get; private set; } = null!;

    /// <summary>
    /// The flag is asked of enemies alone; other objects skip it, but they too must pass the
    /// world's own condition.
    /// </summary>
    private static bool CanBeShot(StgObject obj, float distSquare) =>
        (obj is not GmEnemy enemy || (enemy.GetEnemySpec().m_flag & GmEmySpecFlag.kNotDamageByShot) == 0) &&
        GmWorld.Instance.GetFindNearestEnemyCondition().Condition(obj, distSquare);

    private void CreateFilters()
    {
        float range = PlyParam.m_option_lock_on_search_range;
        // Squared once, because the search hands over squared distances: a range of 200 is
        // compared as 40000. A later change of the parameter has no effect on this object.
        m_lock_on_find_enemy_cond = new GmPlyLockOnOptionTargetFindNearestEnemyCondition(range * range);
        // Aim and homing share one object, which is possible because it holds no state.
        FindNearestEnemyConditionForAim = HomingFindNearestEnemyCondition = new GmPlyBltHomingFindNearestEnemyCondition();
        SearchFindNearestEnemyCondition = new GmPlySearchOptionFindNearestEnemyCondition();
    }

    /// <summary>Shots that turn don't chase what lies below the fight.</summary>
    private sealed class GmPlyBltHomingFindNearestEnemyCondition : IStgKitObjectCondition
    {
        public bool Condition(StgObject obj, float distSquare) =>
            !GmWorldDefinition.IsOutOfWorldRange(SysScreen.kGameWorldMainSize, obj.Rect) && CanBeShot(obj, distSquare);
    }

    private sealed class GmPlyLockOnOptionTargetFindNearestEnemyCondition(float searchRangeDist2) : IStgKitObjectCondition
    {
        /// <summary>
        /// A target exactly at the range still counts.
        /// </summary>
        public bool Condition(StgObject obj, float distSquare) =>
            distSquare <= searchRangeDist2 && CanBeShot(obj, distSquare);
    }

    private sealed class GmPlySearchOptionFindNearestEnemyCondition : IStgKitObjectCondition
    {
        /// <summary>
        /// Sets no limit of its own, neither distance nor bounds.
        /// </summary>
        public bool Condition(StgObject obj, float distSquare) => CanBeShot(obj, distSquare);
    }
}
