/*
 * Leads an enemy through appearing, normal life, death and disappearing by calling the functions
 * of its kind. Each set-up goes through Begin, which installs the state's update and then runs the
 * kind's own set-up; the update methods call whatever is installed at that time. Create must come
 * first, since it fills the fields that the rest rely on.
 */
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>Runs the functions of an enemy's kind. Each pooled enemy has one and keeps it.</summary>
public sealed class GmEmyBehaviorSimple : StgObjBehavior
{
    private GmEnemy m_enemy = null!;
    private GMS_ENEMY_FUNCTIONS m_functions = null!;
    private GmEmyBehaviorUpdateFunc? m_update_func;

    public GmEmyBehaviorSimple Create(GmEnemy enemy, GMS_ENEMY_FUNCTIONS functions)
    {
        Create(enemy);
        m_enemy = enemy;
        m_functions = functions;
        // Drops the update left over from the enemy's previous use.
        m_update_func = null;
        return this;
    }

    /// <summary>Goes on with another update until the state changes.</summary>
    public void SetUpdateFunction(GmEmyBehaviorUpdateFunc? func) => m_update_func = func;

    protected override void SetupAppear()
    {
        m_enemy.OnAppear();
        Begin(m_functions.m_setup_appear, m_functions.m_update_appear);
    }

    protected override bool UpdateAppear(float elapsed) => UpdateUntilActionEnds(elapsed);

    protected override void SetupNormal() => Begin(m_functions.m_setup_normal, m_functions.m_update_normal);

    /// <summary>
    /// Without an update this state goes on, whereas the other three then end with their action.
    /// </summary>
    protected override bool UpdateNormal(float elapsed) => m_update_func != null && m_update_func(m_enemy, elapsed);

    protected override void SetupDead()
    {
        m_enemy.OnDead();
        Begin(m_functions.m_setup_dead, m_functions.m_update_dead);
    }

    protected override bool UpdateDead(float elapsed) => UpdateUntilActionEnds(elapsed);

    protected override void SetupDisappear()
    {
        // Set before the kind's set-up runs, so that function can still change them.
        m_enemy.IsInvincible = true;
        m_enemy.IsHarmless = true;
        Begin(m_functions.m_setup_disappear, m_functions.m_update_disappear);
    }

    protected override bool UpdateDisappear(float elapsed) => UpdateUntilActionEnds(elapsed);

    /// <summary>The set-up may choose another update.</summary>
    private void Begin(GmEmyBehaviorSetupFunc? setup, GmEmyBehaviorUpdateFunc? update)
    {
        // Must come before the set-up, or it would overwrite an update chosen there with
        // SetUpdateFunction.
        m_update_func = update;
        setup?.Invoke(m_enemy);
    }

    private bool UpdateUntilActionEnds(float elapsed) =>
        m_update_func != null ? m_update_func(m_enemy, elapsed) : IsEndAction();
}
