/*
 * Carries the state of one particle; GmStage fills it and GmStageParticle moves it. Units are
 * reused, so a new field needs a value in both MakeShape and MakeLine.
 */
namespace Quorvane.Game;

/// <summary>A particle of the background.</summary>
public sealed class GmStageParticleUnit : VclObjectPoolItem
{
    public Vector2 m_pos;
    public Vector2 m_size;
    public uint m_color;
    public int m_angle;
    public Vector2 m_vel;
    public int m_vel_angle;
    public Vector2 m_uv1;
    public Vector2 m_uv2;
}
