/*
 * Sets up the ship, changes its type and takes it down again. Create builds the parts in an order
 * that matters, and RegisterParam reads the balance values into PlyParam and m_spec and picks the
 * starting type. ChangePlyType later swaps what depends on the type: values, options and picture.
 * PlyType is the key to all this, since Ship turns it into the index for the per-type arrays.
 * TearDown releases the parts once the base class has agreed to go.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Stg;
using Quorvane.Ui;

namespace Quorvane.Game;

/// <summary>
/// The ship of a play. It carries two ship types and flies one of them; options, bombs and special weapons belong to it
/// and are moved and drawn by it.
/// </summary>
public sealed partial class GmPlayer : PlayerObject
{
    public const int kRestMax = 5;
    public const int kPlayerOptionMax = 5;
    public const int kPlayerBombGaugeUnit = 100; // of one bomb
    public const int kPlayerBombGaugeMax = 5 * kPlayerBombGaugeUnit;
    public const int kPlayerBombGaugeMaxOnRespawn = 3 * kPlayerBombGaugeUnit;

    private const float kInvincibleAfterBomb = 60f;

    private static readonly Vector2 kScaleDefault = new(0.175f, 0.175f);

    /// <summary>A chosen extension of the ships rings; scenes may keep it silent.</summary>
    public bool IsPlayExtendSE = true;

    /// <summary>
    /// One picture for each ship type, indexed by Ship. m_draw_entity only points at the one in
    /// use.
    /// </summary>
    private readonly StgDrawEntity?[] m_draw_entity_array = new StgDrawEntity?[GmPlyParam.kShipNum];
    private readonly GmPlyOption[] m_options = new GmPlyOption[kPlayerOptionMax];
    /// <summary>
    /// Set from the type's parameters, while m_options holds kPlayerOptionMax objects whatever the
    /// type.
    /// </summary>
    private int m_option_num;
    private int m_initial_ply_type_index;
    private GmPlyBehavior m_gm_behavior = null!;
    /// <summary>
    /// A counted reference: change it through AssignStrongReference, so that the old target is let
    /// go.
    /// </summary>
    private StgObject? m_lock_on_target;

    public GmPlayer()
    {
        m_is_update_damage_state = true;
        // The special system is static, so this call is paired with its TearDown in the ship's
        // TearDown.
        GmPlySpecialSystem.Setup();
    }

    public ApPlayerType PlyType { get; private set; }

    public GmPlyParam PlyParam { get; private set; } = null!;

    /// <summary>The next appearance sweeps the screen clear of enemy shots.</summary>
    public bool VanishOnAppear { get; private set; }

    private int Ship => (int)PlyType;

    /// <summary>The slot tells which of the two ship types the play begins with.</summary>
    public void Create(Point3f pos, int plyTypeIndex)
    {
        Create(pos);
        // RegisterParam writes into m_spec and reads the starting slot, so both are set before it
        // runs. It also calls m_gm_behavior, which CreateBehavior must have made by then.
        m_spec = MakeSpec();
        EmitterDelegate = GmPlyBulletEmitterDelegate.Instance;
        m_initial_ply_type_index = plyTypeIndex;
        RegisterParam();
        // The place in the array is the type's number, which lets m_specials too be indexed by a
        // cast of the type.
        for (int i = 0; i < m_bomb_pool.Length; i++) m_bomb_pool[i] = GmPlyBomb.Create(this, (GmPlyBombType)i);
        for (int i = 0; i < m_specials.Length; i++) m_specials[i] = GmPlySpecial.Create(this, (GmPlySpecialType)i);
        CreateDrawEntities();
        m_size = m_draw_entity!.m_size;
        m_blade = new GmPlyBlade(this);
        // The decoy is given the back glow picture, so it can't be made before CreateDrawEntities.
        m_decoy = new GmPlyDecoy(m_draw_entity_back_glow);
        m_barrier = new GmPlyBarrier();
        CreateOptions();
        CreateFilters();
        ApplyDrawing();
        m_draw_entity.m_poly_sprite?.Update(0f, isUpdateDot: true);
    }

    public override void RegisterParam()
    {
        PlyParam = GmPlySpec.GetPlyParam();
        ApPlayerType[] order = PlyParam.m_switch_order;
        // The cast turns a negative slot into a huge number, so one comparison catches both -1 and
        // a slot past the end. Such a slot, or one without a ship, falls back to slot 0.
        bool hasShip = (uint)m_initial_ply_type_index < (uint)order.Length &&
            order[m_initial_ply_type_index] != ApPlayerType.kNone;
        if (!hasShip) m_initial_ply_type_index = 0;
        PlyType = order[m_initial_ply_type_index];

        m_spec.m_rest_default = PlyParam.m_rest;
        m_spec.m_bomb_gauge_default = PlyParam.m_bomb_stock * kPlayerBombGaugeUnit;
        // Stock is counted in bombs and the gauge in hundredths of one. A stock of 5 gives a gauge
        // of 500, but only 300 is added on appearing.
        m_spec.m_bomb_gauge_add_on_appear = MathF.Min(m_spec.m_bomb_gauge_default, kPlayerBombGaugeMaxOnRespawn);
        // In the first call, from Create, the array is still empty and this gives null;
        // CreateDrawEntities has to supply the picture afterwards.
        m_draw_entity = m_draw_entity_array[Ship];
        base.RegisterParam();
        m_gm_behavior.DidRegisterParam();
        ApplyPlyTypeParam();
        m_scale = m_scale_origin = kScaleDefault;
    }

    public override bool TearDown()
    {
        // Hidden from the base class while it tears down, because the picture belongs to the
        // array. If the base refuses, it is put back and nothing else has been released, so the
        // ship can go on.
        StgDrawEntity? picture = m_draw_entity;
        m_draw_entity = null; // one of the six, which go together
        if (!base.TearDown())
        {
            m_draw_entity = picture;
            return false;
        }
        AssignStrongReference(ref m_lock_on_target, null);
        m_active_lasers.Clear();
        foreach (GmPlyOption option in m_options) option.TearDown();
        foreach (GmPlyBomb bomb in m_bomb_pool) bomb.TearDown();
        m_bombs.Clear();
        m_blade.TearDown();
        m_decoy.TearDown();
        m_barrier.TearDown();
        GmPlySpecialSystem.TearDown();
        foreach (GmPlySpecial special in m_specials) special.TearDown();
        VclAction.SafeClear(ref m_back_glow_size_action);
        // After the decoy's TearDown, as the decoy was given one of these pictures.
        TearDownDrawEntities();
        return true;
    }

    // Ship type

    public bool CanChangePlyType()
    {
        if (!PlyParam.m_can_switch_player_type) return false;
        for (int i = 0; i < m_bombs.Count; i++)
        {
            // A single bomb in flight can forbid the change; with no bombs it is allowed.
            if (!m_bombs[i].CanChangePlyType()) return false;
        }
        return true;
    }

    /// <summary>
    /// Doesn't ask CanChangePlyType, so the caller has to. The new type is set first because Ship
    /// follows from it. The option count must be known before ChangeOptionMode, and the new picture
    /// in place before GatherDots scatters it. The main shot isn't touched here:
    /// PlayerTypeSwitchProc in the behavior restarts it.
    /// </summary>
    public void ChangePlyType(ApPlayerType type)
    {
        if (type == PlyType) return;
        PlyType = type;
        ApplyPlyTypeParam();
        GmStats.Instance.NotifySwitchPlyType();
        LockOn(null);
        ChangeOptionMode();
        m_draw_entity = m_draw_entity_array[Ship];
        GatherDots();
        CmnSound.PlaySe(CmnSeType.kPlyChangeType);
        CreateChangeTypeVfx();
    }

    /// <summary>
    /// Keeps the same object under its own type, so the ship can call GmPlyBehavior without a cast.
    /// </summary>
    protected override StgObjBehavior CreateBehavior() => m_gm_behavior = new GmPlyBehavior(this);

    /// <summary>
    /// Starting values. RegisterParam replaces the default rest, the default bomb gauge and the
    /// gauge added on appearing; ApplyPlyTypeParam sets the item range and the protection in bombs.
    /// </summary>
    private static PlayerSpec MakeSpec() => new()
    {
        m_default_color = CmnAppearance.M_kPlayerObjectBaseColor,
        m_default_sub_color = CmnAppearance.M_kPlayerObjectSubColor,
        m_default_pos = new Vector2(160f, 380f),
        m_appear_pos = new Vector2(160f, 638f),
        m_appear_frame = 15f,
        m_unhitting_col = new GeCollisionData(GeCollisionType.kRect, new GeCollisionRect(4f, 4f, 0)),
        m_rest_max = kRestMax,
        m_rest_default = 1,
        m_bomb_gauge_max = kPlayerBombGaugeMax,
        m_bomb_gauge_default = kPlayerBombGaugeMaxOnRespawn,
        m_bomb_gauge_respawn = kPlayerBombGaugeMaxOnRespawn,
        m_bomb_gauge_usage_min = kPlayerBombGaugeUnit,
        m_bomb_is_add_gauge_on_appear = true,
        m_bomb_gauge_add_on_appear = kPlayerBombGaugeMaxOnRespawn,
        m_invincible_in_appear_frame = 200f,
        m_first_behavior_state = StgObjBehaviorStateType.kNormal,
    };

    private void ApplyPlyTypeParam()
    {
        m_spec.m_item_collect_range = m_item_collect_range = PlyParam.m_item_collect_range[Ship];
        // Protection outlasts the bomb by 60 frames: a bomb of 120 protects for 180, whether fired
        // by hand or automatically.
        float invincible = PlyParam.m_bomb_duration[Ship] + kInvincibleAfterBomb;
        m_spec.m_invincible_in_bomb_frame = invincible;
        m_spec.m_invincible_in_auto_bomb_frame = invincible;
        m_option_num = PlyParam.m_option_num[Ship];
    }
}
