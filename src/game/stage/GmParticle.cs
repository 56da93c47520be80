/*
 * Keeps one pooled particle: Create takes it from the pool and prepares it, Update ages it, and
 * TearDown gives it back. Update only raises IsRemoving; whoever holds the particle has to look at
 * that and call TearDown.
 */
using Quorvane.App;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>A spark of a burst.</summary>
public sealed class GmParticle : VclObjectPoolItem
{
    /// <summary>Lives on where nobody sees it.</summary>
    public bool IsNotOutOfRange;
    public Color4f Color;
    public Rect4f Rect;

    private StgObject? m_parent;
    private Point3f m_local_pos;
    private float m_time;

    public bool IsRemoving { get; private set; }

    /// <summary>In frames; not above 0: no limit.</summary>
    public float LifeTime { get; set; }
    public Vector2 Vel { get; set; }
    public Vector2 Acc { get; set; }
    public int Rotation { get; set; }
    public int RotationVel { get; set; }
    public Vector2 Size { get; set; }

    public static GmParticle Create(GmParticleType type, Point3f pos, StgObject? parent)
    {
        GmParticle particle = CmnPool.ParticlePool.GetObj();
        // A pooled object may carry values from its last life, so flags, clock and parent are set
        // anew. Color, Vel and Acc are not set here.
        particle.IsNotOutOfRange = false;
        particle.IsRemoving = false;
        particle.m_local_pos = pos;
        particle.m_time = 0f;
        particle.LifeTime = -1f;
        particle.Size = Vec2f.One;
        StgObject.AssignStrongReference(ref particle.m_parent, parent);
        return particle;
    }

    public void SetAlpha(float from, float to)
    {
    }

    public void Update(float elapsed)
    {
        m_time += elapsed;
        // Create leaves LifeTime at -1, so a particle stays until a limit is given.
        if (LifeTime > 0f && m_time >= LifeTime) IsRemoving = true;
        Rect = Rect4f.MakeFromCenter(m_local_pos.P2f, Size);
    }

    public void TearDown()
    {
        ReturnToPool();
        // Otherwise a particle lying in the pool would keep its parent referenced.
        StgObject.AssignStrongReference(ref m_parent, null);
    }
}
