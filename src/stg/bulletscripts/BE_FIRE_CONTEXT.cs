namespace Quorvane.Stg;

/// <summary>What the shots of a context inherit from the shot before. Scripts that fire side by side use one each.</summary>
public struct BE_FIRE_CONTEXT
{
    public float m_speed;
    public float m_fire_dir; // degrees, of the last shot
    public int m_appearance; // below 0: that of the emitter
    public uint m_attr;
    public Vector2 m_offset_pos;
    public Vector2 m_init_size;
    public Vector2 m_size;
    public Vector2 m_size_vel;
    public float m_ready;
    public float m_delay;
    public float m_life_span;
    public int m_node_count;
    public BLAActionFireType m_blt_type;
}
