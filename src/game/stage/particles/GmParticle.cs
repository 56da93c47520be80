using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>
/// A spark of a burst: a small picture that flies, spins and fades. Of all that a play shows there is most of these, so
/// they are no game objects. Who makes one gives it at least a colour and a life.
/// </summary>
public sealed class GmParticle : VclObjectPoolItem
{
    private const float kFaintestAlpha = 0.001f;

    /// <summary>Lives on where nobody sees it.</summary>
    public bool IsNotOutOfRange;

    /// <summary>Each update sets the alpha anew.</summary>
    public Color4f Color;

    /// <summary>Where it is in the play-field.</summary>
    public Rect4f Rect;

    private StgObject? m_parent;
    private StgDrawEntity m_draw_entity = null!;
    private float m_time;
    private Point3f m_local_pos; // in the frame of the parent
    private Point3f m_pos;
    private float m_alpha_from;
    private float m_alpha_to;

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
        particle.Setup(type, pos, parent);
        return particle;
    }

    /// <summary>How visible it is at the beginning and at the end of its life.</summary>
    public void SetAlpha(float from, float to)
    {
        m_alpha_from = from;
        m_alpha_to = to;
    }

    public void Update(float elapsed)
    {
        if (IsRemoving) return;
        m_time += elapsed;
        if (LifeTime > 0f && m_time >= LifeTime)
        {
            IsRemoving = true;
            return;
        }
        m_local_pos.P2f += (Vel + Acc * elapsed * 0.5f) * elapsed;
        m_pos = StgObject.ToGlobalPos(m_local_pos, m_parent, ignoreRotation: false);
        Rect = Rect4f.MakeFromCenter(m_pos, Size);
        Vel += Acc * elapsed;
        Rotation = VclMath.AngleNormalize(Rotation + (int)(RotationVel * elapsed));
        Color.a = m_alpha_from + (m_alpha_to - m_alpha_from) * m_time / LifeTime;
    }

    /// <summary>For a whole list, since all shapes lie in one texture.</summary>
    public void PresetDraw()
    {
        VcgDraw.Program = VcgShaderProgram.kTexture0;
        VcgDraw.Texture = m_draw_entity.m_texture_index;
        VcgDraw.Blend = VcgBlendMode.kAdd;
        VcgDraw.ForceAppend = false;
    }

    public void Draw()
    {
        if (Color.a <= kFaintestAlpha) return;
        VcgVertexUtil.CalcRectVerticesA(m_pos, Size, Rotation, VclVec2fWork.Array4);
        VcgDrawUtil.DrawRectVertex2dRectTex1(
            VclVec2fWork.Array4, m_pos.z, Color, m_draw_entity.m_uv1, m_draw_entity.m_uv2);
        VcgDraw.ForceAppend = true;
    }

    public void TearDown()
    {
        ReturnToPool();
        StgObject.AssignStrongReference(ref m_parent, null);
    }

    private void Setup(GmParticleType type, Point3f pos, StgObject? parent)
    {
        StgObject.AssignStrongReference(ref m_parent, parent);
        m_draw_entity = CmnDrawEntityBuf.GetDrawEntity((CmnParticleResourceType)type);
        IsNotOutOfRange = false;
        IsRemoving = false;
        Rect = default;
        LifeTime = -1f;
        m_time = 0f;
        m_local_pos = pos;
        m_pos = StgObject.ToGlobalPos(pos, parent, ignoreRotation: false);
        Vel = Vec2f.Zero;
        Acc = Vec2f.Zero;
        Rotation = 0;
        RotationVel = 0;
        Size = Vec2f.One;
        SetAlpha(1f, 0f);
    }
}
