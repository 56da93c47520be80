/*
 * Keeps a pooled beam's size, direction, hit shapes and tie to its owner. Create fills a beam from
 * the pool, and Update then checks the owner, lets the base class move and grow the beam, and
 * renews shape, look and hit shapes from the result. The behaviour object decides when it charges,
 * burns and fades, and writes its scales and colours into the beam. An enemy's BeamCount goes up
 * in Begin and comes down once, in ForgetOwner or TearDown.
 */
using Quorvane.App;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>
/// A heavy beam: a wide ray between a ball of light at its muzzle and one at its far end. It charges, widens, burns and
/// fades. The object's size is the beam's width and length.
/// </summary>
public sealed partial class GmEmyBeam : BulletObjectBase
{
    public const float kHitWidth = 0.075f; // of the drawn width

    /// <summary>
    /// With this flag the beam ends as soon as its owner is dead, being removed or gone. The next
    /// one differs for a dead owner, whom the beam outlives.
    /// </summary>
    public bool IsSyncVanish;
    public bool IsSyncRemoveExceptDead;
    public bool IsSyncRotation;
    public bool IsNotReadySe;
    public bool IsSmallHitting;

    /// <summary>Drawn above the bullets while it burns.</summary>
    public bool IsDrawingPrioHigh;

    private readonly GmEmyBeamBehavior m_emy_beam_behavior = new();
    private readonly GeCollisionRect m_hitting_rect = new();
    private readonly GeCollisionCircle m_hitting_root = new();
    private readonly GeCollisionCircle m_hitting_head = new();
    /// <summary>
    /// UpdateHitting writes the offsets of the muzzle and head circles by their index, 1 and 2, so
    /// the order in the constructor counts.
    /// </summary>
    private readonly GeCollisionData[] m_cols;
    private readonly GeCollisionSet m_col_set;

    private VclAction? m_size_action;
    private int m_sync_rotation; // where it really points, with the parent's part
    private Point3f m_head_pos;
    private GmEmyBltColorType m_color_type;
    private GmEmyBeamType m_beam_type;

    public GmEmyBeam()
    {
        m_cols =
        [
            new GeCollisionData(GeCollisionType.kRect, m_hitting_rect),
            new GeCollisionData(GeCollisionType.kCircle, m_hitting_root),
            new GeCollisionData(GeCollisionType.kCircle, m_hitting_head),
        ];
        m_col_set = new GeCollisionSet(m_cols);
        m_is_calc_rect = false;
    }

    public Color4f BaseColor => m_base_color;

    public int GetActualRotation() => m_sync_rotation;

    public static GmEmyBeam Create(
        StgObject? owner, Point3f pos, int angle, Vector2 initSize, Vector2 size, Vector2 sizeVel,
        float ready, float delay, float lifeSpan, int appearance, GmBlaAttrFlag attr)
    {
        GmEmyBeam beam = CmnPool.EmyBeamPool.GetObj();
        // Has to come first: the draw entity and the strips are chosen by m_beam_type, which is
        // read here.
        beam.Read(attr);
        beam.m_color_type = GmEmyBlt.AppearanceToColorType(appearance);
        beam.m_base_color = kBaseColor[(int)beam.m_color_type];
        beam.m_bullet_type = StgBulletType.kBeam;
        beam.m_bullet_appearance = (int)GmEmyBlt.AppearanceToAppearanceType(appearance);
        beam.Begin(owner, pos, angle, initSize);
        beam.Grow(size, sizeVel, ready);
        beam.SetupTextures();
        beam.CalcShape();
        // The behaviour's own Create zeroes these times, so they are set only after Begin.
        beam.m_emy_beam_behavior.Ready = ready;
        beam.m_emy_beam_behavior.Delay = delay;
        beam.m_emy_beam_behavior.LifeSpan = lifeSpan;
        // A harmless beam must not take part in flipping, or UpdateNormal would make it hurt on
        // alternate frames.
        beam.m_emy_beam_behavior.IsFlipHitting = !beam.IsHarmless && !attr.Has(GmBlaAttrFlag.kBeamNotFlipHitting);
        beam.m_emy_beam_behavior.DisappearFast = attr.Has(GmBlaAttrFlag.kBeamDisappearFast);
        return beam;
    }

    public override bool TearDown()
    {
        if (ReferenceCount == 2) m_emy_beam_behavior.ReleaseAttract(); // the light and the beam may hold each other
        // Taken before the base class tears down, and counted off only if that succeeds. After
        // ForgetOwner it is null, and nothing is counted twice.
        StgObject? owner = Owner;
        if (!base.TearDown()) return false;
        VclAction.SafeClear(ref m_size_action);
        CountForOwner(owner, -1);
        return true;
    }

    public override bool Update(float elapsed)
    {
        if (WaitChangeItem) return false;
        if (m_size_action is { } growth && growth.IsEnd()) VclAction.SafeClear(ref m_size_action);
        FollowOwnersFate();
        if (HasAttr(Attribute.kParentSyncMove) && m_parent_obj == null) StandAlone();
        // The length before the base class runs the size action; the difference afterwards is this
        // frame's growth, which the strips need to stay with the far end.
        float length = m_size.Y;
        if (!base.Update(elapsed)) return false;
        CalcShape();
        UpdateLook(elapsed, m_size.Y - length);
        if (!IsHarmless) UpdateHitting();
        return true;
    }

    /// <summary>
    /// The middle between the ends: from (0, 0) to (0, -300) it is (0, -150).
    /// </summary>
    public override Vector2 GetCollisionBasePos() => (m_pos.P2f + m_head_pos.P2f) / 2f;

    protected override StgObjBehavior CreateBehavior() => m_emy_beam_behavior.Create(this);

    /// <summary>
    /// The parent's turn is added afresh to the beam's own m_rotation each time, so it doesn't pile
    /// up there.
    /// </summary>
    protected override void PostUpdateActions()
    {
        if (IsDead) return;
        base.PostUpdateActions();
        m_sync_rotation = m_rotation;
        if (IsSyncRotation && m_parent_obj != null) m_sync_rotation += m_parent_obj.Rotation;
    }

    /// <summary>
    /// Each flag is written whether it is set or not, because a pooled beam still carries those of
    /// its last use.
    /// </summary>
    private void Read(GmBlaAttrFlag attr)
    {
        IsNotVanish = attr.Has(GmBlaAttrFlag.kNotVanish);
        IsNotFireSe = attr.Has(GmBlaAttrFlag.kNotFireSe);
        IsSyncVanish = attr.Has(GmBlaAttrFlag.kBeamParentSyncVanish);
        IsSyncRemoveExceptDead = attr.Has(GmBlaAttrFlag.kBeamParentSyncRemoveExceptDead);
        IsSyncRotation = attr.Has(GmBlaAttrFlag.kBeamParentSyncRotation);
        IsNotReadySe = attr.Has(GmBlaAttrFlag.kBeamNotReadySe);
        IsSmallHitting = attr.Has(GmBlaAttrFlag.kBeamSmallHitting);
        IsDrawingPrioHigh = attr.Has(GmBlaAttrFlag.kBeamDrawHighPriority);
        IsHarmless = attr.Has(GmBlaAttrFlag.kHarmless);
        SetAttr(Attribute.kNotOutOfRange, attr.Has(GmBlaAttrFlag.kNotOutOfRange));
        SetAttr(Attribute.kRotateDir, !attr.Has(GmBlaAttrFlag.kNotRotateDir));
        m_beam_type = attr.Has(GmBlaAttrFlag.kBeamTypeChain) ? GmEmyBeamType.kChain : GmEmyBeamType.kLine;
    }

    private void Begin(StgObject? owner, Point3f pos, int angle, Vector2 initSize)
    {
        IsNotDraw = false;
        CreateAtOwner(owner, pos);
        if (owner != null) CountForOwner(owner, 1);
        m_size = initSize;
        m_rotation = angle;
        m_sync_rotation = angle;
        m_hitting_rect.size = Vec2f.One;
        m_hitting_rect.angle = angle;
        m_hitting_col_set = m_col_set;
        m_hitting_col = null;
    }

    /// <summary>From the end of its charging on.</summary>
    private void Grow(Vector2 size, Vector2 vel, float ready)
    {
        // The warning line shows this length before the beam has reached it. Without a vertical
        // speed the beam keeps the length it began with.
        m_full_length = vel.Y == 0f ? m_size.Y : size.Y;
        // Distance over speed: from 0 to 60 at 2 a frame takes 30 frames. The distance has no
        // sign, so the speed must be positive for shrinking too; a negative one gives no action.
        float framesW = vel.X == 0f ? 0f : MathF.Abs(size.X - m_size.X) / vel.X;
        float framesH = vel.Y == 0f ? 0f : MathF.Abs(size.Y - m_size.Y) / vel.Y;
        VclAction? width = framesW > 0f ? ActionSizeWTo(size.X, framesW) : null;
        VclAction? length = framesH > 0f ? ActionSizeHTo(size.Y, framesH) : null;
        if (width == null && length == null) return;
        m_size_action = width != null && length != null ? VclAction.Group(width, length) : width ?? length!;
        // The beam keeps its own reference to the growth, not to the wait before it, so that
        // Update can ask whether it has ended. Update or TearDown gives it back.
        m_size_action.AddReference();
        RunAction(ready > 0f ? VclAction.Sequence(VclAction.Wait(ready), m_size_action) : m_size_action);
    }

    private void FollowOwnersFate()
    {
        // The pattern also fails for null, so a missing owner ends the beam as well.
        // LeaveOwnerFast clears both flags, and the next line then returns.
        if (IsSyncVanish && Owner is not { IsDead: false, IsRemoving: false }) LeaveOwnerFast();
        if (!IsSyncRemoveExceptDead) return;
        if (Owner is { IsDead: true }) ForgetOwner(); // the beam goes on by itself
        else if (Owner is null or { IsRemoving: true } or { Behavior.State: StgObjBehaviorStateType.kDisappear }) LeaveOwnerFast();
    }

    private void LeaveOwnerFast()
    {
        m_emy_beam_behavior.DisappearFast = true;
        // A beam that already fades is only sped up; changing the state again would start its
        // fading anew.
        if (m_emy_beam_behavior.State is not (StgObjBehaviorStateType.kDisappear or StgObjBehaviorStateType.kDead))
            m_emy_beam_behavior.ChangeState(StgObjBehaviorStateType.kDisappear);
        StandAlone();
        ForgetOwner();
    }

    private void StandAlone()
    {
        UnassignParentReference();
        m_attr &= ~Attribute.kParentSyncMove;
        m_local_pos = m_pos;
        // Takes over the parent's share, since PostUpdateActions starts from m_rotation: own 1000
        // and parent 500 leave 1500, and the beam doesn't jump.
        m_rotation = m_sync_rotation;
    }

    private void ForgetOwner()
    {
        CountForOwner(Owner, -1);
        Owner = null;
        // Left set, these flags would make FollowOwnersFate see the missing owner and end a beam
        // that should outlive it.
        IsSyncVanish = false;
        IsSyncRemoveExceptDead = false;
    }

    private static void CountForOwner(StgObject? owner, int count)
    {
        if (owner is GmEnemy enemy) enemy.BeamCount += count;
    }

    private void UpdateHitting()
    {
        // A beam 100 wide hurts over 7.5, or 3.75 with small hitting. The floor of 1 is applied
        // before halving, so a thin small beam gets 0.5, while the circles keep a radius of at
        // least 1.
        float width = MathF.Max(m_size.X * kHitWidth, 1f);
        if (IsSmallHitting) width *= 0.5f;
        m_hitting_rect.angle = m_sync_rotation;
        m_hitting_rect.size = new Vector2(width, MathF.Max(m_size.Y, 1f));
        m_hitting_root.SetRadius(MathF.Max(width * 0.5f, 1f));
        m_hitting_head.SetRadius(MathF.Max(width * 0.5f, 1f));
        m_cols[1].offset = m_pos.P2f;
        m_cols[2].offset = m_head_pos.P2f;
    }
}
