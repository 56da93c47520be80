/*
 * Moves, shapes and hit-tests a straight laser. Create puts it at its owner with init_size and
 * hands the growth to a size action. Update gives it speed once that action has ended, reacts to
 * the loss of the owner, and rebuilds the hitting rectangle and the corners from m_size and
 * m_sync_rotation. Drawing works from the corners in m_vec, so they have to be current. Colour,
 * alpha and the fade come from the behaviour object; the setters for delay, life span and sign
 * write straight into it and need a finished Create.
 */
using Quorvane.Framework;

namespace Quorvane.Stg;

/// <summary>
/// A straight laser: a quad from its root forward, as wide and long as the object's size. It grows while it sits on
/// who fired it, and flies when it is fully grown.
/// </summary>
public partial class BulletObjectLaser : BulletObjectBase
{
    /// <summary>
    /// Drawn at 20 by 200, a laser hits with 4 by 140, and its collision base point lies 0.575 *
    /// 140 = 80.5 from the root.
    /// </summary>
    private const float kHitWidth = 0.2f; // of the drawn size
    private const float kHitLength = 0.7f;
    private const float kHitCenter = 0.575f; // of the hit length, from the root
    private const float kShortestForPoints = 10f;

    private static readonly Vector2 s_fixed_hit_size = new(2f, 4f);

    public VcgBlendMode Blend;

    /// <summary>Goes when its owner is gone, however that happened.</summary>
    public bool IsSyncVanish;

    /// <summary>Goes with its owner, but outlives the owner's death.</summary>
    public bool IsSyncRemoveExceptDead;

    /// <summary>Turns with its parent.</summary>
    public bool IsSyncRotation;

    /// <summary>A small fixed shape in the middle hits instead of the whole length.</summary>
    public bool IsFixedHit;

    /// <summary>Lasers that vanish together.</summary>
    public int LaserId;

    protected int m_sync_rotation; // where it really points, with the parent's part
    protected Matrix3x2 m_matrix = Matrix3x2.Identity;
    protected readonly Vector2[] m_vec = new Vector2[4]; // far left, far right, near right, near left

    private readonly GeCollisionRect m_laser_hitting_rect = new();
    private readonly GeCollisionData m_laser_hitting_col;
    private BulletObjectLaserBehavior m_laser_behavior = null!;
    private BulletObjectLaserBehavior? m_own_behavior; // used again with the laser
    private float m_laser_speed;
    private VclAction? m_size_action;

    public BulletObjectLaser()
    {
        m_laser_hitting_col = new GeCollisionData(GeCollisionType.kRect, m_laser_hitting_rect);
        // CalcCorners makes m_rect itself, from the turned corners.
        m_is_calc_rect = false;
    }

    /// <summary>With an owner the position is one in the owner's frame.</summary>
    public void Create(
        StgObject? owner, Point3f pos, float speed, int angle, Vector2 init_size, Vector2 size, Vector2 size_vel,
        int appearance)
    {
        m_bullet_type = StgBulletType.kLaser;
        m_bullet_appearance = appearance;
        CreateAtOwner(owner, pos);
        m_laser_behavior = GetBehavior<BulletObjectLaserBehavior>()!;
        m_laser_speed = speed;
        // Grow measures from m_size, so this has to come first. CalcCorners needs size and angle
        // and stands last, which gives the laser valid corners before its first Update.
        m_size = init_size;
        m_laser_hitting_rect.size = Vec2f.One;
        m_laser_hitting_rect.angle = angle;
        m_hitting_col = m_laser_hitting_col;
        m_rotation = angle;
        m_sync_rotation = angle;
        m_attr |= Attribute.kRotateDir;
        Grow(size, size_vel);
        CalcCorners();
    }

    // After Create:

    /// <summary>Frames of warning before the laser hurts.</summary>
    public void SetDelay(float delay) => m_laser_behavior.Delay = delay;

    /// <summary>Frames for which it hurts; 0: until something else ends it.</summary>
    public void SetLifeSpan(float span) => m_laser_behavior.LifeSpan = span;

    /// <summary>Only warns.</summary>
    public void SetSignFlag(bool is_sign) => m_laser_behavior.IsSign = is_sign;

    public override void ResetFields()
    {
        base.ResetFields();
        IsSyncVanish = false;
        IsSyncRemoveExceptDead = false;
        IsSyncRotation = false;
        IsFixedHit = false;
        LaserId = 0;
    }

    public override bool TearDown()
    {
        if (!base.TearDown()) return false;
        VclAction.SafeClear(ref m_size_action);
        return true;
    }

    public override bool Update(float elapsed)
    {
        if (WaitChangeItem) return false;
        // The velocity must be in place before the parent test below: any speed but zero cuts the
        // laser loose, while one of speed 0 stays on its parent when it is fully grown.
        if (m_size_action != null && m_size_action.IsEnd())
        {
            m_vel = RotationToVec(m_sync_rotation, m_laser_speed);
            VclAction.SafeClear(ref m_size_action);
        }
        // Disappear lets go of the parent, so this also comes before the test, which then settles
        // position and angle in the same frame.
        FollowOwnersFate();
        if (HasAttr(Attribute.kParentSyncMove) && (m_parent_obj == null || !m_vel.IsZero())) LeaveParent();
        if (!base.Update(elapsed)) return false;
        // While harmless, the laser keeps the hitting rectangle it last had.
        if (!IsHarmless) UpdateHittingRect();
        CalcCorners();
        return true;
    }

    public override Vector2 GetCollisionBasePos()
    {
        float distance = IsFixedHit ? 0.5f * m_size.Y : kHitCenter * m_laser_hitting_rect.size.Y;
        return m_pos.P2f + RotationToVec(m_sync_rotation, distance);
    }

    /// <summary>Asks three points along the laser; a short one is its root.</summary>
    public override bool IsHitCircle(Vector2 center, float radius)
    {
        if (base.IsHitCircle(center, radius)) return true;
        // The base test has asked the root already. With a hitting length of 140 the other two
        // points lie 70 and 140 from it.
        if (!HasHitPoints(out Vector2 step)) return false;
        return IsPointInCircle(m_pos.P2f + step, center, radius) || IsPointInCircle(m_pos.P2f + step * 2f, center, radius);
    }

    public override bool IsHitRect(Vector2 center, Vector2 size)
    {
        if (base.IsHitRect(center, size)) return true;
        if (!HasHitPoints(out Vector2 step)) return false;
        return IsPointInRect(m_pos.P2f + step, center, size) || IsPointInRect(m_pos.P2f + step * 2f, center, size);
    }

    /// <summary>
    /// m_vel takes on this speed only when growth is over, but RunBLAAction can ask earlier and has
    /// to tell the script the speed to come.
    /// </summary>
    public override float GetBltSpeed() => m_laser_speed;

    protected override StgObjBehavior? CreateBehavior() => (m_own_behavior ??= new()).Create(this);

    protected override void PostUpdateActions()
    {
        if (IsDead) return;
        base.PostUpdateActions();
        // Made afresh after the script's step, which may have turned m_rotation. Were the parent's
        // angle added to m_rotation itself, it would pile up frame by frame.
        m_sync_rotation = m_rotation;
        if (IsSyncRotation && m_parent_obj != null) m_sync_rotation += m_parent_obj.Rotation;
    }

    private void Grow(Vector2 size, Vector2 vel)
    {
        float frames_w = GetGrowthFrames(size.X - m_size.X, vel.X);
        float frames_h = GetGrowthFrames(size.Y - m_size.Y, vel.Y);
        if (frames_w > 0f && frames_h > 0f)
            m_size_action = VclAction.Group(ActionSizeWTo(size.X, frames_w), ActionSizeHTo(size.Y, frames_h));
        else if (frames_w > 0f) m_size_action = ActionSizeWTo(size.X, frames_w);
        else if (frames_h > 0f) m_size_action = ActionSizeHTo(size.Y, frames_h);
        else return;
        // The field holds a reference of its own because Update still asks IsEnd when the action
        // has run out.
        m_size_action.AddReference();
        RunAction(m_size_action);
    }

    /// <summary>
    /// From 0 to 200 at 10 a frame takes 20 frames. The difference loses its sign, so a shrinking
    /// side needs a positive speed too. Grow starts nothing for a result of 0 or less, and that
    /// side keeps its present size.
    /// </summary>
    private static float GetGrowthFrames(float difference, float vel) =>
        vel == 0f ? 0f : MathF.Abs(difference) / vel;

    private void FollowOwnersFate()
    {
        // From here on a missing owner counts as one that was removed, so a laser with either flag
        // and no owner disappears at its next Update.
        if (!IsSyncVanish && !IsSyncRemoveExceptDead) return;
        bool isDead = Owner is { IsDead: true };
        if (Owner is { IsRemoving: false } && !isDead) return;
        if (IsSyncVanish || !isDead) Disappear();
        Owner = null;
        // One flag falls per call. With both set, the next Update comes back with Owner null and
        // clears the other; Disappear then returns early because the fade has begun.
        if (IsSyncVanish) IsSyncVanish = false;
        else IsSyncRemoveExceptDead = false;
    }

    private void Disappear()
    {
        if (m_laser_behavior.State is StgObjBehaviorStateType.kDisappear or StgObjBehaviorStateType.kDead) return;
        m_laser_behavior.ChangeState(StgObjBehaviorStateType.kDisappear);
        UnassignParentReference();
    }

    private void LeaveParent()
    {
        // Sets the laser free without a jump: its place in the world becomes its own position, and
        // the parent's turn goes into m_rotation. With 10 of its own and 30 from the parent it
        // goes on at 40; PostUpdateActions would otherwise drop it back to 10.
        m_attr &= ~Attribute.kParentSyncMove;
        UnassignParentReference();
        m_local_pos = m_pos;
        m_rotation = m_sync_rotation;
        // The script must go on from the new angle too, or its next turn would start from the old
        // one and Steer would swing the laser back.
        Engine?.SetDirection(VclMath.Ang2Deg(DirToRotation(m_vel)), VclMath.Ang2Deg(m_sync_rotation));
    }

    private void UpdateHittingRect()
    {
        m_laser_hitting_rect.angle = m_sync_rotation;
        m_laser_hitting_rect.size = IsFixedHit
            ? s_fixed_hit_size
            : new Vector2(MathF.Max(m_size.X * kHitWidth, 1f), MathF.Max(m_size.Y * kHitLength, 1f));
    }

    private bool HasHitPoints(out Vector2 step)
    {
        // A hitting length below 20 leaves only the root to ask, and so does IsFixedHit, whose
        // length of 4 gives a half of 2.
        float half = m_laser_hitting_rect.size.Y / 2f;
        step = RotationToVec(m_sync_rotation, half);
        return half >= kShortestForPoints;
    }

    private void CalcCorners()
    {
        VclMath.CosSin(m_sync_rotation, out float cos, out float sin);
        m_matrix = new Matrix3x2(cos, sin, -sin, cos, m_pos.x, m_pos.y);
        // Forward is (sin, -cos), so angle 0 points to smaller y. A laser of 10 by 50 with its
        // root at (100, 200) then has its near corners at (95, 200) and (105, 200) and its far
        // ones at (95, 150) and (105, 150).
        Vector2 side = new Vector2(cos, sin) * (m_size.X / 2f);
        Vector2 length = new Vector2(sin, -cos) * m_size.Y;
        m_vec[3] = m_pos.P2f - side;
        m_vec[2] = m_pos.P2f + side;
        m_vec[0] = m_vec[3] + length;
        m_vec[1] = m_vec[2] + length;
        m_rect = Rect4f.MakeFromCorners(
            Vector2.Min(Vector2.Min(m_vec[0], m_vec[1]), Vector2.Min(m_vec[2], m_vec[3])),
            Vector2.Max(Vector2.Max(m_vec[0], m_vec[1]), Vector2.Max(m_vec[2], m_vec[3])));
    }
}
