/*
 * CreatePlyHomingLaser finds a target, creates the laser, remembers the target and, at the highest
 * graphics quality, adds a ripple. The search prefers the nearest normal enemy with life to spare,
 * then an appearing one, and at last the target of the laser before. Life to spare means life less
 * ReserveDamage, so each search depends on what is reserved at that moment. m_last_homing_target
 * carries over from call to call as a strong reference, and is dropped once that enemy is being
 * removed.
 */
using Quorvane.App;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>
/// Homing lasers spread over the enemies: each reserves its damage, so that the next one looks elsewhere when the first
/// will do.
/// </summary>
public sealed partial class GmWorld
{
    private const float kHomingRippleTime = 120f;
    private const float kHomingRippleFrom = 20f;
    private const float kHomingRippleTo = 30f;

    private static readonly Color4f kPlyHomingLaserVfxColor = new(0.5f, 0.9f, 1f, 1f);
    private static readonly GmVfxRippleCalcPosAndSizeFunc s_homing_laser_ripple_func = CalcHomingLaserPosAndSize;

    /// <summary>
    /// Change it only through AssignStrongReference, which keeps the reference accounted for; a
    /// plain assignment would bypass that.
    /// </summary>
    private GmEnemy? m_last_homing_target;

    public StgObject CreatePlyHomingLaser(
        StgObject? owner, Point3f pos, int angle, bool withVfx, bool isBomb, float attack)
    {
        // Must come before the assignment below, because the search may fall back on the previous
        // target. When nothing is found, null replaces that one too.
        GmEnemy? target = FindHomingTarget(pos.P2f, isBomb);
        GmPlyLaserHoming laser = GmPlyLaserHoming.Create(owner, target, pos, angle, isBomb, attack);
        StgObject.AssignStrongReference(ref m_last_homing_target, target);
        m_ply_h_laser_array.Add(laser);
        if (withVfx && ApMain.Instance.GraphicsQuality == ApGraphicsQuality.kHighest) AddRipple(laser);
        return laser;
    }

    /// <summary>The nearest enemy whose life isn't spoken for; one that still appears only when there is no other.</summary>
    public GmEnemy? FindNearestEnemyForHomingLaser(Vector2 pos, GmEnemy[]? ignore, bool isBomb) =>
        FindForHomingLaser(pos, ignore, isBomb, StgObjBehaviorStateType.kNormal) ??
        FindForHomingLaser(pos, ignore, isBomb, StgObjBehaviorStateType.kAppear);

    private GmEnemy? FindHomingTarget(Vector2 pos, bool isBomb)
    {
        // First, so that the fallback below can't hand out an enemy that is being removed.
        ForgetRemovedHomingTarget();
        if (FindNearestEnemyForHomingLaser(pos, null, isBomb) is { } found) return found;
        // When all life is spoken for, further lasers follow the last target rather than none.
        // Null fails the pattern, as do invincible enemies and those past their normal state.
        bool canTakeMore = m_last_homing_target is
        {
            IsInvincible: false, Behavior.State: StgObjBehaviorStateType.kAppear or StgObjBehaviorStateType.kNormal,
        };
        return canTakeMore ? m_last_homing_target : null;
    }

    private void ForgetRemovedHomingTarget()
    {
        if (m_last_homing_target is { IsRemoving: true }) StgObject.AssignStrongReference(ref m_last_homing_target, null);
    }

    private GmEnemy? FindForHomingLaser(Vector2 pos, GmEnemy[]? ignore, bool isBomb, StgObjBehaviorStateType state)
    {
        GmEnemy? nearest = null;
        float best = float.MaxValue;
        VclBuffer<GmEnemy> enemies = m_enemy_array.Buffer;
        for (int i = 0; i < enemies.Count; i++)
        {
            GmEnemy enemy = enemies[i];
            if (isBomb && (enemy.GetEnemySpec().m_flag & GmEmySpecFlag.kNotDamageByBomb) != 0) continue;
            if (!GmWorldFindNearestEnemyCondition.Condition(enemy, state) || !enemy.IsTargetedHomingLaser()) continue;
            if (!HasLifeToSpare(enemy)) continue;
            float distance = Vec2f.CalcDist2(enemy.GetGlobalPos2f(), pos);
            // The ignore list is searched only for an enemy that would otherwise win.
            if (distance >= best || (ignore != null && Array.IndexOf(ignore, enemy) >= 0)) continue;
            nearest = enemy;
            best = distance;
        }
        return nearest;
    }

    /// <summary>
    /// A part that passes its damage on is judged by the enemy that takes it. With a life of 100
    /// and 60 reserved, 40 are left and the enemy still counts; with 100 reserved it is skipped.
    /// </summary>
    private static bool HasLifeToSpare(GmEnemy enemy)
    {
        GmEnemy damaged = enemy.DamageObject as GmEnemy ?? enemy;
        return damaged.Life - damaged.ReserveDamage > 0f;
    }

    private void AddRipple(GmPlyLaserHoming laser)
    {
        // The laser is the parent, so zero means the laser's own place.
        GmVfx ripple = CreateVfx(GmVfxType.kPostEffect_Ripple, Vec2f.Zero, laser);
        // Ties the ripple to the laser's movement and end, so that it needn't wait for its own
        // time to run out.
        ripple.Attr |= StgObject.Attribute.kParentSyncMove | StgObject.Attribute.kParentSyncDead |
            StgObject.Attribute.kParentSyncDisappear | StgObject.Attribute.kParentSyncRemoveDisappear;
        ripple.SetLifeTime(kHomingRippleTime);
        // Grows over the same time as its life, so it reaches full scale just as it ends.
        ripple.SetScale(kHomingRippleFrom, kHomingRippleTo, kHomingRippleTime);
        ripple.Color = kPlyHomingLaserVfxColor;
        ripple.SetRippleParam(parentSyncRotate: true, s_homing_laser_ripple_func);
    }

    /// <summary>The ripple covers the whole body of its laser.</summary>
    private static void CalcHomingLaserPosAndSize(GmVfx vfx, out Vector2 pos, out Vector2 size)
    {
        // Needs a parent, which AddRipple provides.
        Rect4f rect = vfx.ParentObj!.Rect;
        pos = rect.GetCenter();
        // Width plus height is never less than the diagonal, so the length suffices at any angle:
        // a box of 30 by 40 gives 70, where its diagonal is 50.
        size = new Vector2(vfx.Size.X * vfx.Scale.X, rect.w + rect.h);
    }
}
