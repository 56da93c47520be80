/*
 * Creates the options, moves them and keeps their target. UpdateLockOn first lets go of a target
 * that is no longer fit and then, while the ship fires, looks for the nearest new one. LockOn is
 * the way for both: it sets m_lock_on_target and tells every option, so GetLockOnOptionTarget can
 * simply ask the first.
 */
using Quorvane.Stg;

namespace Quorvane.Game;

// The options, and the enemy that those of the LockOn ship hold in their sights.
public sealed partial class GmPlayer
{
    /// <summary>
    /// One list, emptied and refilled by each call of GetActiveLasers, which saves making a new
    /// one.
    /// </summary>
    private readonly List<GmPlyLaser> m_active_lasers = new(kPlayerOptionMax);

    public StgObject? GetLockOnOptionTarget() => m_options[0].GetLockOnTarget();

    /// <summary>The lasers that burn. Valid until the next call.</summary>
    public List<GmPlyLaser> GetActiveLasers()
    {
        m_active_lasers.Clear();
        foreach (GmPlyOption option in m_options)
        {
            if (option.GetLaser().Enable) m_active_lasers.Add(option.GetLaser());
        }
        return m_active_lasers;
    }

    private void CreateOptions()
    {
        for (int i = 0; i < m_options.Length; i++)
        {
            var option = new GmPlyOption(this);
            option.Create(new Point3f(GetGlobalPos2f(), GmWorldDefinition.kZOrder_PlyOption), i);
            // The shared dot must exist by now, so CreateDrawEntities goes before this.
            option.DrawEntity!.m_poly_sprite?.SetDrawEntity(m_draw_entity_ps);
            m_options[i] = option;
        }
        // Has to wait until the loop is done, since both calls go through the whole array.
        ChangeOptionMode();
        ResetOptionPos();
    }

    /// <summary>Ship type and option mode have the same numbers.</summary>
    private void ChangeOptionMode()
    {
        // The last argument is the highest option index in use: with 3 options it is 2, with none
        // -1.
        foreach (GmPlyOption option in m_options) option.ChangeMode((GmPlyOptionMode)Ship, m_option_num - 1);
    }

    private void ResetOptionPos()
    {
        foreach (GmPlyOption option in m_options) option.ResetPos();
    }

    private void UpdateOptions(float elapsed)
    {
        foreach (GmPlyOption option in m_options) option.Update(elapsed);
    }

    private void UpdateLockOn()
    {
        if (PlyType != App.ApPlayerType.kLockOn) return;
        // Letting go of the fire button loses the target at once. Having no target matches none of
        // the patterns, so it isn't a loss.
        bool isLost = !IsFiring() || m_lock_on_target is
            { IsDead: true } or { IsRemoving: true } or { IsInvincible: true } or
            { Behavior.State: not StgObjBehaviorStateType.kNormal };
        if (isLost) LockOn(null);
        // A target lost while firing can be replaced in the same call, because LockOn(null) has
        // just cleared the field.
        if (m_lock_on_target != null || !IsFiring() || m_option_num <= 0) return;
        LockOn(StgKit.FindNearestEnemy(GetGlobalPos2f(), m_lock_on_find_enemy_cond));
    }

    private void LockOn(StgObject? target)
    {
        // The field holds a strong reference, so change it through this call and not by plain
        // assignment.
        AssignStrongReference(ref m_lock_on_target, target);
        foreach (GmPlyOption option in m_options) option.SetLockOnTarget(target);
    }
}
