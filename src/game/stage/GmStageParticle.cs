using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>The particles of a background, which drift down and out of sight. All lie on one texture.</summary>
public sealed class GmStageParticle(int particleMax)
{
    private const float kSpeedMin = 0.5f;
    private const float kAbove = 1024f; // new ones come from far above

    private static readonly Color4f kColorOnMenu = new(0.1f, 0f, 0f, 0.05f);

    private readonly List<GmStageParticleUnit> m_array = new(particleMax);
    private uint m_texture;

    /// <summary>0 draws plain rectangles.</summary>
    public void SetTexture(uint texture) => m_texture = texture;

    public int Count() => m_array.Count;

    /// <summary>Takes the unit over. One too many goes back at once.</summary>
    public void Add(GmStageParticleUnit unit)
    {
        if (m_array.Count < particleMax) m_array.Add(unit);
        else unit.ReturnToPool();
    }

    public void Update(float elapsed, float scrollSpeed)
    {
        float way = MathF.Max(elapsed * scrollSpeed, kSpeedMin);
        for (int i = m_array.Count - 1; i >= 0; i--)
        {
            GmStageParticleUnit unit = m_array[i];
            unit.m_pos += unit.m_vel * way;
            unit.m_angle += (int)(unit.m_vel_angle * elapsed);
            if (!IsOut(unit)) continue;
            unit.ReturnToPool();
            m_array[i] = m_array[^1]; // their order is of no account: they only add light
            m_array.RemoveAt(m_array.Count - 1);
        }
    }

    public void Draw() => Draw(VcgBlendMode.kAdd, color: null);

    /// <summary>On white they can only darken.</summary>
    public void DrawOnMenu(bool onWhite)
    {
        if (onWhite) Draw(VcgBlendMode.kNormal, kColorOnMenu);
        else Draw();
    }

    public void TearDown()
    {
        foreach (GmStageParticleUnit unit in m_array) unit.ReturnToPool();
        m_array.Clear();
    }

    private void Draw(VcgBlendMode blend, uint? color)
    {
        VcgDraw.Program = m_texture != 0 ? VcgShaderProgram.kTexture0 : VcgShaderProgram.kPrimitive;
        VcgDraw.Blend = blend;
        VcgDraw.Texture = m_texture;
        VcgDraw.ForceAppend = false;
        Vector2[] corners = VclVec2fWork.Array4;
        foreach (GmStageParticleUnit unit in m_array)
        {
            VcgVertexUtil.CalcRectVerticesA(unit.m_pos, unit.m_size, unit.m_angle, corners);
            VcgDrawUtil.DrawRectVertex2dRectTex1(
                corners, GmStageDefinition.kDepth_Particle, color ?? unit.m_color, unit.m_uv1, unit.m_uv2);
            VcgDraw.ForceAppend = true;
        }
    }

    private static bool IsOut(GmStageParticleUnit unit)
    {
        Vector2 half = unit.m_size / 2f;
        return unit.m_pos.Y - half.Y > StgEnvironment.WorldSizeH || unit.m_pos.Y + half.Y < -kAbove ||
            unit.m_pos.X - half.X > StgEnvironment.WorldSizeW || unit.m_pos.X + half.X < 0f;
    }
}
