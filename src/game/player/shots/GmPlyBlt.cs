/*
 * Runs the life of a pooled shot from its creation to its return. SetCommonParam stores what the
 * shots of a frame share, and Create takes an object from the pool and sets it up by kind. The
 * kind is also the index into the spec table, whose traits select the behavior and the answer to a
 * hit. Update keeps the trail with the shot, and TearDown gives up the trail and returns the
 * behavior to its pool.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Stg;
using Trait = Quorvane.Game.GmPlyBltSpec.Trait;

namespace Quorvane.Game;

/// <summary>
/// Every shot of the player that isn't a laser: of ship and options, missiles, blades, and the explosions that missiles
/// leave. Its kind decides what it does; its strength comes from the ship's parameters.
/// </summary>
public sealed partial class GmPlyBlt : BulletObjectNormal
{
    // Variables of the bullet scripts that fire the shots
    public const uint kBLAVariableId_Dir2 = 5;
    public const uint kBLAVariableId_Dir = 6;
    public const uint kBLAVariableId_Speed = 7;
    public const uint kBLAVariableId_Wait2 = 8;
    public const uint kBLAVariableId_Wait = 9;

    private const int kSePlayingsLimit = 7;

    public static readonly Color4f kBulletColor = Color4f.FromU32(0xFFFFEF14);
    public static readonly Color4f kBulletHyperColor = Color4f.FromU32(0xFF28002B);
    public static readonly Color4f kBulletBGColor = Color4f.FromU32(0xFF907800);
    public static readonly Color4f kBulletBGHyperColor = Color4f.FromU32(0xFF4E12FF);
    private static readonly Color4f kExBulletColor = new(0.6603774f, 0f, 0.06951346f, 1f);

    // Of this frame
    private static int s_particle_dir;
    private static bool s_is_hyper;
    private static bool s_is_shadow_only;

    private readonly GeCollisionData m_explosion_col = new(GeCollisionType.kRect, new GeCollisionRect());
    private GmPlyBltType m_blt_type;
    private GmPlyBltTrail? m_trail;

    /// <summary>Belongs to the blade; enemies may be proof against shots but not against blades, or the other way.</summary>
    public bool IsBlade { get; set; }

    /// <summary>How the ship's fire is laid on: where objects throw shadows, as a veil, which throws none.</summary>
    public static VcgBlendMode FireBlend { get; private set; } = VcgBlendMode.kNormal;

    public bool IsHyper { get; private set; }

    /// <summary>It has hit an enemy.</summary>
    public bool IsContacted { get; private set; }

    public ApPlayerType PlyType { get; private set; }

    /// <summary>
    /// The table must follow the order of GmPlyBltType, and m_blt_type must be set before this is
    /// read.
    /// </summary>
    private ref readonly GmPlyBltSpec Spec => ref GmPlyBltSpec.kBltSpec[(int)m_blt_type];

    /// <summary>
    /// Looked up anew at each use, so it needs a world with a player.
    /// </summary>
    private static GmPlyParam Param => GmWorld.Instance.Player.PlyParam;

    /// <summary>
    /// Index into the arrays of GmPlyParam that hold one value for each ship type.
    /// </summary>
    private int Ship => (int)PlyType;

    public static void OnStartGame() => s_particle_dir = 0;

    /// <summary>What all shots share in a frame.</summary>
    public static void SetCommonParam()
    {
        // Has to run before the shots of the frame are created: Setup reads the Hyper and shadow
        // states kept here, and would otherwise go by those of the frame before.
        FireBlend = GmMain.Instance.IsDrawShadow() ? VcgBlendMode.kVeil : VcgBlendMode.kNormal;
        s_particle_dir = VclRandom.RandAngle();
        s_is_hyper = GmWorld.Instance.Player.IsSpHyper();
        s_is_shadow_only = GmMain.Instance.IsDrawOnlyShadow();
    }

    public static GmPlyBlt Create(
        StgObject? owner, Point3f pos, float speed, int angle, GmPlyBltType type, ApPlayerType plyType,
        GmPlyBltFlag flag)
    {
        // The object may have served as another kind, so its fields hold old values until Setup
        // has replaced them.
        GmPlyBlt blt = CmnPool.PlyBltPool.GetObj();
        blt.Setup(owner, pos, speed, angle, type, plyType, flag);
        return blt;
    }

    public void ContactedWithEnemy(GmEnemy enemy)
    {
        // The order of the tests decides: a kind that explodes on a hit does so even if it could
        // also pass through. A penetrating shot flies on, an explosion stays as it is, and other
        // shots end here.
        if (Spec.Is(Trait.kExplodeOnHit)) Explode();
        else if (m_is_penetration)
        {
            GmVfxHelper.CreateSmallHitHexVfx(GetGlobalPos2f());
            CreateHitParticle();
        }
        else if (!Spec.Is(Trait.kExplosion))
        {
            Suicide();
            CreateHitParticle();
            PlayHitSe();
        }
        // Reached in every case, so explosions and penetrating shots are marked and reported too.
        IsContacted = true;
        GmMain.Instance.NotifyBltContactedEnemy(enemy, this);
    }

    public override bool Update(float elapsed)
    {
        if (!base.Update(elapsed)) return false;
        if (m_trail == null) return true;
        // Handed over before the trail's own update, so that it follows a homing shot through its
        // turns in the same frame.
        m_trail.Vel = m_vel;
        m_trail.Update(elapsed);
        return true;
    }

    public override bool OutOfRangeRemove(Rect4f area)
    {
        // A shot still in its appear state is spared, even when it starts outside the area.
        if (HasAttr(Attribute.kNotOutOfRange) || m_behavior is { State: StgObjBehaviorStateType.kAppear }) return false;
        if (!GmWorldDefinition.IsOutOfWorldRange(area, m_pos.P2f)) return false;
        RequestRemove();
        TearDown();
        return true;
    }

    public override bool TearDown()
    {
        // When the base declines, the trail and the behavior stay with the shot.
        if (!base.TearDown()) return false;
        m_trail?.TearDown();
        // Must be cleared, since the object is used again: its next life would otherwise update
        // and draw a trail already torn down.
        m_trail = null;
        m_behavior?.ReturnToPool();
        return true;
    }

    protected override StgObjBehavior CreateBehavior()
    {
        // Explosion is asked first, so a kind with both traits gets the explosion behavior. The
        // setup of each kind counts on this choice when it asks for its behavior by type.
        GmPlyBltBehavior behavior =
            Spec.Is(Trait.kExplosion) ? CmnPool.PlyBltExpBehaviorPool.GetObj()
            : Spec.Is(Trait.kHoming) ? CmnPool.PlyBltHomingExpBehaviorPool.GetObj()
            : CmnPool.PlyBltBehaviorPool.GetObj();
        return behavior.Create(this);
    }

    /// <summary>
    /// The number of the kind serves as the number of its picture, so both enums must keep matching
    /// values.
    /// </summary>
    protected override StgDrawEntity CreateDrawEntity() =>
        CmnDrawEntityBuf.GetDrawEntity((CmnPlyBltResourceType)m_blt_type);

    private void Explode()
    {
        // A missile that touches two enemies explodes once; the second contact brings no further
        // effect or sound.
        if (m_behavior!.State == StgObjBehaviorStateType.kDisappear) return;
        m_behavior.ChangeState(StgObjBehaviorStateType.kDisappear);
        GmVfxHelper.CreateHitHexVfx(GetGlobalPos2f());
        if (m_blt_type == GmPlyBltType.kHomingOptHead) CmnSound.PlaySe(CmnSeType.kPlyMissileHit);
        else PlayHitSe();
    }

    private void PlayHitSe() => CmnSound.PlaySe(IsHyper ? CmnSeType.kPlyShotHitHyper : CmnSeType.kPlyShotHit);

    private void CreateHitParticle()
    {
        // Only above medium quality. The direction is shared, so the particles of hits in one
        // frame get the same one.
        if (ApMain.Instance.GraphicsQuality > ApGraphicsQuality.kMedium)
            GmVfxHelper.CreateHitParticle(GetGlobalPos2f(), m_sub_color, s_particle_dir);
    }
}
