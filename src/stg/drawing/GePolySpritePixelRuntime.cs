namespace Quorvane.Stg;

/// <summary>One dot of a sprite in play.</summary>
public struct GePolySpritePixelRuntime
{
    public Vector2 m_pos; // where it wants to be, from the sprite's position
    public Vector2 m_vel;
    public Vector2 m_draw_pos; // where it is, on its way there
    public float m_lerp; // the share of that way which it covers in an update
    public float m_alpha_rate; // once 0, the dot is gone for good
}
