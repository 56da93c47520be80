/*
 * Holds the state of the player's ship and runs its timers, while PlayerObjectBehavior decides
 * when it appears, is steered, dies and returns. Create fetches the behaviour and makes a default
 * spec; RegisterParam must follow, which copies the spec into the fields and starts the first
 * state. Update first moves flags on and counts timers down, then lets the base class run, and
 * last measures how long nobody has steered. The PlayerAttr flags carry news from one step to
 * another, so the order of the steps matters.
 */
using Quorvane.Framework;

namespace Quorvane.Stg;

/// <summary>
/// The player's ship as every game of this kind has it: lives, bombs, invincibility, and the point that can be hit.
/// The game derives its own.
/// </summary>
public partial class PlayerObject : StgObjectBulletEmitters
{
    private const float kDamageBlinkEndTime = 8f;
    private const float kDamageBlinkAlpha = 0.1f;
    private const int kDamageBlinkBit = 2; // two updates dim, two normal
    /// <summary>
    /// Negative, so that Update's countdown passes it by, while IsPlayerInvincible, which tests for
    /// anything but 0, still counts it.
    /// </summary>
    private const float kEndless = -1f;

    private static readonly Vector2 s_unhitting_size = new(10f, 10f);
    private static readonly Vector2 s_unhitting_core_size = new(8f, 8f);

    protected PlayerAttr m_ply_attr;
    protected uint m_unhitting_color;
    protected uint m_unhitting_core_color;
    protected float m_item_collect_range;
    protected float m_damage_time;
    protected int m_damage_blink;
    protected float m_invincible_in_demo; // kEndless until it is ended
    protected float m_invincible_in_bomb;
    protected float m_bomb_gauge;
    protected float m_no_control_time;
    protected int m_ex_rest;
    protected float m_ex_bomb_gauge;
    protected PlayerSpec m_spec = null!;
    protected PlayerObjectBehavior m_ply_behavior = null!;

    public PlayerObjectInput Input => m_ply_behavior.Input;

    public float ItemCollectRange
    {
        get => m_item_collect_range;
        set => m_item_collect_range = value;
    }

    public PlayerSpec GetPlayerSpec() => m_spec;

    public override void Create(Point3f pos)
    {
        base.Create(pos);
        m_ply_behavior = GetBehavior<PlayerObjectBehavior>()!;
        m_spec = new PlayerSpec();
    }

    /// <summary>Makes the ship from its parameters, and begins its life.</summary>
    public virtual void RegisterParam()
    {
        // Assigned, not added with SetAttr, so that flags of an earlier life are dropped.
        m_ply_attr = PlayerAttr.kPreAppearFirst;
        ResumeWithRestart = true;
        m_unhitting_color = Color4f.Red.ToU32();
        m_unhitting_core_color = Color4f.White.ToU32();

        m_damage_time = 0f;
        m_damage_blink = 0;
        m_invincible_in_demo = m_spec.m_invincible_in_appear_frame;
        m_invincible_in_bomb = 0f;
        m_item_collect_range = m_spec.m_item_collect_range;
        m_bomb_gauge = m_spec.m_bomb_gauge_default;
        m_no_control_time = 0f;
        ResetColor();

        bool isAppearing =
            m_spec.m_first_behavior_state is StgObjBehaviorStateType.kWaitAppear or StgObjBehaviorStateType.kAppear;
        JumpTo(isAppearing ? m_spec.m_appear_pos : m_spec.m_default_pos);

        m_life_max = m_spec.m_life_max;
        m_life = m_spec.m_life_default;
        m_rest_max = m_spec.m_rest_max;
        m_rest = m_spec.m_rest_default;
        m_ex_rest = m_spec.m_ex_rest;
        m_ex_bomb_gauge = m_spec.m_ex_bomb_gauge;
        m_unhitting_col = m_spec.m_unhitting_col;
        m_unhitting_col_set = null;
        // Comes last, so that the new state finds position, lives and gauges already set.
        m_behavior!.ChangeState(m_spec.m_first_behavior_state);
    }

    public override bool Update(float elapsed)
    {
        // A request made after this step becomes the moment of the next update, and ends with the
        // one after unless it is made again. The copy must come before the request is cleared.
        SetAttr(PlayerAttr.kAutoBombMoment, HasAttr(PlayerAttr.kAutoBombRequest));
        SetAttr(PlayerAttr.kAutoBombRequest | PlayerAttr.kNoControl, false);
        UpdateDamage(elapsed);
        // The floor at 0 matters: 0.5 less 1 would leave -0.5, which still counts as invincible
        // but is no longer counted down.
        if (m_invincible_in_demo > 0f) m_invincible_in_demo = MathF.Max(m_invincible_in_demo - elapsed, 0f);
        if (m_invincible_in_bomb > 0f) m_invincible_in_bomb = MathF.Max(m_invincible_in_bomb - elapsed, 0f);
        if (m_spec.m_bomb_gauge_auto_recovery > 0f) AddBombGauge(m_spec.m_bomb_gauge_auto_recovery);
        base.Update(elapsed);
        UpdateNoControl(elapsed);
        return true;
    }

    public override bool IsFiring() => m_ply_behavior.IsFiring();

    /// <summary>To a place at once, and the dots with it.</summary>
    public void JumpTo(Vector2 pos)
    {
        SetLocalPos2f(pos);
        CalcGlobalPos();
        m_draw_entity?.m_poly_sprite?.ResetWithPos(m_pos);
    }

    /// <summary>Nobody steers the ship in this frame.</summary>
    public void NoControl() => SetAttr(PlayerAttr.kNoControl, true);

    public bool IsNoControl() => HasAttr(PlayerAttr.kNoControl);

    public bool IsSlowMoving() => HasAttr(PlayerAttr.kSlowMove);

    public void SetSlowMove(bool isSlow) => SetAttr(PlayerAttr.kSlowMove, isSlow);

    public void EnableDrawUnhittingCore(bool isEnabled) => SetAttr(PlayerAttr.kDrawUnhitting, isEnabled);

    /// <summary>Marks the point that can be hit.</summary>
    public virtual void DrawUnhittingCore()
    {
        if (!HasAttr(PlayerAttr.kDrawUnhitting) || HasAttr(Attribute.kNotDraw)) return;
        var center = new Point3f(GetUnhittingCenter(), 0f);
        // The larger rectangle goes first, so that the smaller one leaves a rim of it in view.
        VcgPrimitive.DrawRectangle2d(center, s_unhitting_size, 0, m_unhitting_color);
        VcgPrimitive.DrawRectangle2d(center, s_unhitting_core_size, 0, m_unhitting_core_color);
    }

    protected override StgObjBehavior CreateBehavior() => new PlayerObjectBehavior(this);

    /// <summary>
    /// For a combined mask, one set bit is enough.
    /// </summary>
    protected bool HasAttr(PlayerAttr attr) => (m_ply_attr & attr) != 0;

    protected void SetAttr(PlayerAttr attr, bool isOn) => m_ply_attr = isOn ? m_ply_attr | attr : m_ply_attr & ~attr;

    /// <summary>
    /// The time grows only in the normal state, without control and without an automatic bomb. When
    /// one of these fails it goes back to 0, but an update in which no time passes leaves it alone.
    /// </summary>
    protected virtual void UpdateNoControl(float elapsed)
    {
        if (elapsed <= 0f) return;
        bool isIdle = m_behavior!.State == StgObjBehaviorStateType.kNormal && IsNoControl() && !IsAutoBombFiring();
        m_no_control_time = isIdle ? m_no_control_time + elapsed : 0f;
    }

    private void UpdateDamage(float elapsed)
    {
        // Restored before the early return, so that a dim blink does not outlast its time.
        Alpha = m_spec.m_default_color.a;
        if (elapsed <= 0f || !HasAttr(PlayerAttr.kDamage)) return;
        m_damage_time -= elapsed;
        if (m_damage_time <= 0f)
            SetAttr(PlayerAttr.kDamage | PlayerAttr.kNoControl | PlayerAttr.kAutoBombFiring, false);
        // From 180 frames in steps of 1, the counter runs 1, 2, 3, 4, 5: the second and third
        // updates are dim, the next two normal. Once 8 frames or fewer are left it stays at 0, and
        // the ship is drawn steadily.
        m_damage_blink = m_damage_time <= kDamageBlinkEndTime ? 0 : m_damage_blink + 1;
        if ((m_damage_blink & kDamageBlinkBit) != 0) Alpha = kDamageBlinkAlpha;
    }

    private void ResetColor()
    {
        m_color = m_spec.m_default_color;
        m_sub_color = m_spec.m_default_sub_color;
        m_spread_color = m_color;
    }
}
