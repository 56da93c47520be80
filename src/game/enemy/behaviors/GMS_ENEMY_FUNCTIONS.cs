namespace Quorvane.Game;

/// <summary>Begins a state of an enemy's life.</summary>
public delegate void GmEmyBehaviorSetupFunc(GmEnemy enemy);

/// <summary>One frame of a state; true when the state is over.</summary>
public delegate bool GmEmyBehaviorUpdateFunc(GmEnemy enemy, float elapsed);

/// <summary>
/// How a kind of enemy behaves. Each step may be missing: without an update, a state ends with the timeline that its
/// set-up has started, at once when there is none; only the normal state lasts until something else ends it.
/// </summary>
public sealed class GMS_ENEMY_FUNCTIONS(
    GmEmyBehaviorSetupFunc? setup_appear = null, GmEmyBehaviorUpdateFunc? update_appear = null,
    GmEmyBehaviorSetupFunc? setup_normal = null, GmEmyBehaviorUpdateFunc? update_normal = null,
    GmEmyBehaviorSetupFunc? setup_dead = null, GmEmyBehaviorUpdateFunc? update_dead = null,
    GmEmyBehaviorSetupFunc? setup_disappear = null, GmEmyBehaviorUpdateFunc? update_disappear = null)
{
    public readonly GmEmyBehaviorSetupFunc? m_setup_appear = setup_appear;
    public readonly GmEmyBehaviorUpdateFunc? m_update_appear = update_appear;
    public readonly GmEmyBehaviorSetupFunc? m_setup_normal = setup_normal;
    public readonly GmEmyBehaviorUpdateFunc? m_update_normal = update_normal;
    public readonly GmEmyBehaviorSetupFunc? m_setup_dead = setup_dead;
    public readonly GmEmyBehaviorUpdateFunc? m_update_dead = update_dead;
    public readonly GmEmyBehaviorSetupFunc? m_setup_disappear = setup_disappear;
    public readonly GmEmyBehaviorUpdateFunc? m_update_disappear = update_disappear;
}
