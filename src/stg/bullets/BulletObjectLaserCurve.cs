using Quorvane.Framework;

namespace Quorvane.Stg;

/// <summary>
/// A curved laser: its head flies like a bullet and its body follows the way that the head took, as a row of nodes with
/// the newest at the head.
/// </summary>
public partial class BulletObjectLaserCurve : BulletObjectBase
{
    private const int kAreaStep = 4; // areas ask every so many nodes
    private const float kHitWidth = 0.25f; // of the drawn size

    public VcgBlendMode Blend;

    /// <summary>Lasers that vanish together.</summary>
    public int LaserId;

    /// <summary>Alpha lost from head to tail.</summary>
    public float FadeRate;

    /// <summary>Nodes slide to their predecessors, which looks smooth in slow motion too.</summary>
    public bool IsSmoothSlowUpdate;

    /// <summary>How fast they slide.</summary>
    public float NodeUpdateSpeed;

    private readonly GeCollisionRect m_laser_hitting_rect = new();
    private BulletObjectLaserCurveBehavior? m_own_behavior; // used again with the laser
    private BulletObjectLaserCurveType m_laser_type;
    private StgLaserNodeData[] m_node_buf = [];
    private int m_node_num; // at most
    private int m_node_use;
    private float m_total_len;

    public BulletObjectLaserCurve() => m_is_calc_rect = false;

    public void Create(
        StgObject? owner, Point3f pos, float speed, int angle, Vector2 size, int count, int appearance,
        BulletObjectLaserCurveType type, bool is_smooth_slow_update)
    {
        NodeUpdateSpeed = 1f;
        IsSmoothSlowUpdate = is_smooth_slow_update;
        Owner = owner;
        m_laser_type = type;
        m_bullet_type = StgBulletType.kLaserCurve;
        m_bullet_appearance = appearance;
        m_laser_hitting_rect.size = Vec2f.One;
        m_laser_hitting_rect.angle = angle;
        ResetNodes(count, pos, angle);
        Create(pos);
        m_vel = RotationToVec(angle, speed);
        m_size = size;
        m_rect = Rect4f.MakeFromCenter(m_pos, size);
        m_rotation = angle;
        FadeRate = 0f;
        m_attr |= Attribute.kRotateDir;
    }

    /// <summary>Makes room beforehand, so that no laser has to in a play.</summary>
    public void ResizeNodeBuf(int size) => m_node_buf = new StgLaserNodeData[size];

    /// <summary>Nothing is left to see or to hit until the body grows again.</summary>
    public void VanishNodeAll() => m_node_use = 0;

    public uint GetNodeMax() => (uint)m_node_num;

    public uint GetNodeCount() => (uint)m_node_use;

    public Vector2 GetNodePos(uint index) => m_node_buf[index].m_pos;

    /// <summary>The middle of the piece between a node and the next.</summary>
    public Vector2 GetCollisionBasePos(uint index)
    {
        ref StgLaserNodeData node = ref m_node_buf[index];
        return node.m_pos - RotationToVec(node.m_rotation, node.m_dist / 2f);
    }

    /// <summary>The shape of that piece, valid until the next one is asked for.</summary>
    public void GetCollision(uint index, GeCollisionData col_out)
    {
        ref StgLaserNodeData node = ref m_node_buf[index];
        m_laser_hitting_rect.size = new Vector2(MathF.Max(m_size.X * kHitWidth, 1f), MathF.Max(node.m_dist, 1f));
        m_laser_hitting_rect.angle = node.m_rotation;
        col_out.type = GeCollisionType.kRect;
        col_out.offset = Vec2f.Zero;
        col_out.rect = m_laser_hitting_rect;
    }

    public override void ResetFields()
    {
        base.ResetFields();
        LaserId = 0;
    }

    public override bool Update(float elapsed)
    {
        int frame = (int)m_time;
        if (!base.Update(elapsed)) return false;
        if (IsSmoothSlowUpdate) SlideNodes(NodeUpdateSpeed * elapsed);
        else if ((int)m_time != frame) ShiftNodes();
        else
        {
            CalcBounds();
            return true;
        }
        MoveHead();
        CalcBounds();
        return true;
    }

    public override bool IsHitCircle(Vector2 center, float radius)
    {
        for (int i = 0; i < m_node_use; i += kAreaStep)
        {
            if (IsPointInCircle(m_node_buf[i].m_pos, center, radius)) return true;
        }
        return false;
    }

    public override bool IsHitRect(Vector2 center, Vector2 size)
    {
        for (int i = 0; i < m_node_use; i += kAreaStep)
        {
            if (IsPointInRect(m_node_buf[i].m_pos, center, size)) return true;
        }
        return false;
    }

    protected override StgObjBehavior? CreateBehavior() => (m_own_behavior ??= new()).Create(this);

    private void ResetNodes(int count, Point3f pos, int angle)
    {
        m_node_num = count;
        m_node_use = 1;
        if (m_node_buf.Length < count) ResizeNodeBuf(count);
        Array.Fill(m_node_buf, new StgLaserNodeData { m_pos = pos.P2f, m_rotation = angle }, 0, count);
    }

    private void ShiftNodes()
    {
        GrowByNode();
        if (m_node_use > 1) Array.Copy(m_node_buf, 0, m_node_buf, 1, m_node_use - 1);
    }

    private void SlideNodes(float rate)
    {
        if (rate == 1f)
        {
            ShiftNodes();
            return;
        }
        GrowByNode();
        for (int i = m_node_use - 1; i > 0; i--)
            m_node_buf[i].m_pos = Vec2f.Lerp(m_node_buf[i].m_pos, m_node_buf[i - 1].m_pos, rate);
        for (int i = 1; i < m_node_use - 1; i++)
        {
            Vector2 way = m_node_buf[i].m_pos - m_node_buf[i + 1].m_pos;
            m_node_buf[i].m_rotation = way.CalcAngle() + VclMath.kAngle90;
            m_node_buf[i].m_dist = way.Length();
        }
    }

    private void GrowByNode()
    {
        if (m_node_use < m_node_num) m_node_use++;
    }

    private void MoveHead()
    {
        ref StgLaserNodeData head = ref m_node_buf[0];
        head.m_dist = Vec2f.CalcDist(head.m_pos, m_pos.P2f);
        head.m_pos = m_pos.P2f;
        head.m_rotation = m_rotation;
    }

    private void CalcBounds()
    {
        Vector2 min = m_pos.P2f;
        Vector2 max = min;
        m_total_len = m_size.Y;
        for (int i = 1; i < m_node_use; i++)
        {
            m_total_len += m_node_buf[i - 1].m_dist;
            min = Vector2.Min(min, m_node_buf[i].m_pos);
            max = Vector2.Max(max, m_node_buf[i].m_pos);
        }
        m_rect = Rect4f.MakeFromCorners(min - m_size / 2f, max + m_size / 2f);
    }
}
