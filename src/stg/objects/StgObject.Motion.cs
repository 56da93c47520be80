/*
 * Moves an object each frame and turns its local position into its place in the play-field. Move,
 * called by Update after the actions, advances m_local_pos, derives m_pos through CalcGlobalPos,
 * rebuilds m_rect, and only then changes velocity and rotation. An object that follows its parent
 * or root keeps m_local_pos relative to it, and ToGlobalPos applies that object's scale, rotation
 * and position. The setters for the local position leave m_pos as it was until the next
 * CalcGlobalPos.
 */
namespace Quorvane.Stg;

public abstract partial class StgObject
{
    protected Point3f m_local_pos; // below what the object follows, else its place in the play-field
    protected Point3f m_pos;
    protected Vector2 m_vel;
    protected Vector2 m_acc;
    protected int m_rotation;
    protected int m_rotation_vel;
    protected Vector2 m_size;
    protected Vector2 m_scale;
    protected Vector2 m_scale_origin;
    /// <summary>
    /// Box around m_pos of m_size times m_scale, not turned with m_rotation. Move rebuilds it while
    /// m_is_calc_rect holds, so a new size or scale shows here after the next Move.
    /// OutOfRangeRemove tests it.
    /// </summary>
    protected Rect4f m_rect;

    protected Vector2 m_post_vel; // as the last update left it

    public Vector2 Vel
    {
        get => m_vel;
        set => m_vel = value;
    }

    public Vector2 Acc
    {
        get => m_acc;
        set => m_acc = value;
    }

    public int Rotation
    {
        get => m_rotation;
        set => m_rotation = value;
    }

    public int RotationVel
    {
        get => m_rotation_vel;
        set => m_rotation_vel = value;
    }

    /// <summary>Before scaling.</summary>
    public Vector2 Size
    {
        get => m_size;
        set => m_size = value;
    }

    public Vector2 Scale
    {
        get => m_scale;
        set => m_scale = value;
    }

    /// <summary>The scale that a kind of object starts from.</summary>
    public Vector2 ScaleOrigin
    {
        get => m_scale_origin;
        set => m_scale_origin = value;
    }

    public Rect4f Rect => m_rect;

    public StgObject? RootObj => m_root_obj;

    public StgObject? ParentObj => m_parent_obj;

    /// <summary>The place in the play-field follows in the next update.</summary>
    public void SetLocalPos(Point3f pos) => m_local_pos = pos;

    public void SetLocalPos(float x, float y, float z) => m_local_pos = new Point3f(x, y, z);

    public void SetLocalPos2f(Vector2 pos) => m_local_pos.P2f = pos;

    public void SetLocalPos2f(float x, float y) => m_local_pos.P2f = new Vector2(x, y);

    public Point3f GetLocalPos() => m_local_pos;

    public Vector2 GetLocalPos2f() => m_local_pos.P2f;

    public Point3f GetGlobalPos() => m_pos;

    public Vector2 GetGlobalPos2f() => m_pos.P2f;

    /// <summary>Finds the place in the play-field. It stays where it is when what the object follows is gone.</summary>
    public void CalcGlobalPos()
    {
        if (!HasAttr(Attribute.kParentSyncMove | Attribute.kRootSyncMove))
        {
            m_pos = m_local_pos;
            return;
        }
        // The parent wins when both kinds of following are set.
        StgObject? followed = HasAttr(Attribute.kParentSyncMove) ? m_parent_obj : m_root_obj;
        if (followed != null) m_pos = ToGlobalPos(m_local_pos, followed, HasAttr(Attribute.kSyncMoveWithoutRot));
    }

    /// <summary>
    /// Scales first, then rotates, then shifts; z is only added. With a parent at (100, 50), scale
    /// (2, 1) and a rotation whose cosine is 0 and sine 1, (10, 0) becomes (20, 0), then (0, 20),
    /// then (100, 70). The parent's m_pos is read as it stands, so a parent that moves later in the
    /// frame leaves the child one step behind.
    /// </summary>
    public static Point3f ToGlobalPos(Point3f pos, StgObject? parent, bool ignoreRotation)
    {
        if (parent == null) return pos;
        float x = parent.m_scale.X * pos.x;
        float y = parent.m_scale.Y * pos.y;
        float z = parent.m_pos.z + pos.z;
        if (ignoreRotation) return new Point3f(parent.m_pos.x + x, parent.m_pos.y + y, z);
        VclMath.CosSin(parent.m_rotation, out float cos, out float sin);
        return new Point3f(parent.m_pos.x + x * cos - y * sin, parent.m_pos.y + x * sin + y * cos, z);
    }

    /// <summary>A rotation of 0 points up the screen.</summary>
    public static Vector2 RotationToVec(int angle, float len) => Vec2f.MakeVector(angle - VclMath.kAngle90, len);

    /// <summary>
    /// Adds the quarter turn that RotationToVec takes off, so the two undo each other. A zero
    /// vector has no direction; callers here test for it first.
    /// </summary>
    public static int DirToRotation(Vector2 dir) => VclMath.AngleNormalize(dir.CalcAngle() + VclMath.kAngle90);

    public Vector2 GetDir() => RotationToVec(m_rotation, 1f);

    public void SetVelAndAcc(Vector2 vel, Vector2 acc)
    {
        m_vel = vel;
        m_acc = acc;
    }

    public void SetVelAndAcc(float velX, float velY, float accX, float accY) =>
        SetVelAndAcc(new Vector2(velX, velY), new Vector2(accX, accY));

    /// <summary>Keeps a box of some size inside an area that begins at (0, 0).</summary>
    public static Vector2 GetAdjustInRect(Vector2 rect, Vector2 pos, Vector2 size) =>
        new(AdjustInRange(rect.X, pos.X, size.X / 2f), AdjustInRange(rect.Y, pos.Y, size.Y / 2f));

    /// <summary>
    /// The lower edge is tested first. With range 100 and half 10, pos 4 gives 10, pos 95 gives 90
    /// and pos 50 stays. The box has to fit into the range for both edges to hold.
    /// </summary>
    private static float AdjustInRange(float range, float pos, float half)
    {
        if (pos - half < 0f) return half;
        return range < pos + half ? range - half : pos;
    }

    private void Move(float e)
    {
        // The half term makes the step exact for constant acceleration: velocity 2, acceleration 1
        // and e 1 move by 2.5. It needs the velocity from before the step, so m_vel changes
        // further down.
        m_local_pos.x += e * (m_vel.X + e * m_acc.X * 0.5f);
        m_local_pos.y += e * (m_vel.Y + e * m_acc.Y * 0.5f);
        if (HasAttr(Attribute.kBackGround))
        {
            m_local_pos.x += e * Scroll.X;
            m_local_pos.y += e * Scroll.Y;
        }
        CalcGlobalPos();
        if (m_is_calc_rect) m_rect = Rect4f.MakeFromCenter(m_pos, m_size * m_scale);
        m_vel += m_acc * e;
        // Has to run before m_post_vel is overwritten, because Rotate compares the two to notice a
        // change of velocity.
        Rotate(e);
        m_post_vel = m_vel;
    }

    private void Rotate(float e)
    {
        // The cast drops the fraction and nothing carries it over: a rotation velocity of 3 at e
        // 0.5 turns by 1, not 1.5.
        if (!HasAttr(Attribute.kRotateDir))
            m_rotation = VclMath.AngleNormalize(m_rotation + (int)(e * m_rotation_vel));
        else if (m_vel != m_post_vel && !m_vel.IsZero()) // a rotation set by hand stays while nothing changes
            m_rotation = DirToRotation(m_vel);
    }

    private void SetMotionDefaults()
    {
        m_local_pos = Point3f.Zero;
        m_pos = Point3f.Zero;
        m_vel = Vec2f.Zero;
        m_acc = Vec2f.Zero;
        // Zero like m_vel, so the first velocity given to a kRotateDir object counts as a change
        // and turns it.
        m_post_vel = Vec2f.Zero;
        m_rotation = 0;
        m_rotation_vel = 0;
        m_size = Vec2f.One;
        m_scale = Vec2f.One;
        m_scale_origin = Vec2f.One;
        m_rect = default;
    }
}
