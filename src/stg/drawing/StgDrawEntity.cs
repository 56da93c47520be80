using Quorvane.Framework;

namespace Quorvane.Stg;

/// <summary>What an object looks like: a textured rectangle, and perhaps the same picture as a cloud of dots.</summary>
public sealed class StgDrawEntity : VclObjectPoolItem
{
    public VcgTexture? m_texture; // not owned
    public uint m_texture_index;
    public Vector2 m_size;
    public Vector2 m_size_inv; // a wanted size times this is the scale to draw with
    public Vector2 m_original_size; // of the source picture
    public Vector2 m_offset; // from the quad's centre to the place at which it is drawn
    public Vector2 m_uv1; // upper left, counted from the picture's top
    public Vector2 m_uv2 = Vector2.One;
    public GePolySprite? m_poly_sprite;
    public float m_poly_sprite_rect_size;

    // What is clear costs as much to draw as what is seen, so only the inked middle of the picture is drawn.
    private Vector2 m_ink = Vector2.One; // its share of both sides
    private Vector2 m_ink_uv1;
    private Vector2 m_ink_uv2 = Vector2.One;

    public void ResetFields()
    {
        m_texture = null;
        m_texture_index = 0;
        m_size = Vector2.Zero;
        m_offset = Vector2.Zero;
        m_uv1 = Vector2.Zero;
        m_uv2 = Vector2.One;
        SetInk(Vector2.One);
        m_poly_sprite = null;
    }

    public void TearDown()
    {
        m_poly_sprite?.TearDown();
        m_poly_sprite?.ReturnToPool();
        ReturnToPool();
    }

    public static void SafeTearDown(ref StgDrawEntity? entity)
    {
        entity?.TearDown();
        entity = null;
    }

    /// <summary>The share of both sides, around the middle, outside which the picture is clear. After the corners.</summary>
    public void SetInk(Vector2 ink)
    {
        Vector2 clear = (m_uv2 - m_uv1) * (Vector2.One - ink) / 2f;
        m_ink = ink;
        m_ink_uv1 = m_uv1 + clear;
        m_ink_uv2 = m_uv2 - clear;
    }

    /// <summary>Begins a draw with the entity's texture; others on the same texture may join it.</summary>
    public void PresetDraw(VcgBlendMode blend)
    {
        VcgDraw.Program = VcgShaderProgram.kTexture0;
        VcgDraw.Texture = m_texture_index;
        VcgDraw.Blend = blend;
        VcgDraw.ForceAppend = false;
    }

    public void Draw(Point3f pos, Vector2 scale, int angle, uint color) => Draw(pos, pos.z, scale, angle, color);

    public void Draw(Point3f pos, float scale, int angle, uint color) => Draw(pos, pos.z, new Vector2(scale), angle, color);

    public void Draw(Vector2 pos, float z, float scale, int angle, uint color) => Draw(pos, z, new Vector2(scale), angle, color);

    public void Draw(Vector2 pos, float z, Vector2 scale, int angle, uint color)
    {
        CalcRectVertices(pos, scale, angle, VclVec2fWork.Array4);
        VcgDrawUtil.DrawRectVertex2dRectTex1(VclVec2fWork.Array4, z, color, m_ink_uv1, m_ink_uv2);
    }

    /// <summary>The size is that of the whole picture.</summary>
    public void DrawSized(Point3f pos, Vector2 size, int angle, uint color)
    {
        VcgVertexUtil.CalcRectVerticesA(pos, size * m_ink, angle, VclVec2fWork.Array4);
        VcgDrawUtil.DrawRectVertex2dRectTex1(VclVec2fWork.Array4, pos.z, color, m_ink_uv1, m_ink_uv2);
    }

    public void Draw2dTex1(Point3f pos, Vector2 scale, int angle, uint color) => Draw2dTex1(pos, pos.z, scale, angle, color);

    public void Draw2dTex1(Vector2 pos, float z, float scale, int angle, uint color) =>
        Draw2dTex1(pos, z, new Vector2(scale), angle, color);

    /// <summary>In the order of indexed textured triangles, which the drawings of other kinds of quads don't keep.</summary>
    public void Draw2dTex1(Vector2 pos, float z, Vector2 scale, int angle, uint color)
    {
        CalcRectVertices(pos, scale, angle, VclVec2fWork.Array4);
        VcgDrawUtil.DrawRectVertex2dTex1(VclVec2fWork.Array4, z, color, m_ink_uv1, m_ink_uv2);
    }

    /// <summary>Of the inked middle.</summary>
    internal void CalcRectVertices(Vector2 pos, Vector2 scale, int angle, Vector2[] vertices) =>
        VcgVertexUtil.CalcRectVertices(pos, scale * m_size * m_ink, angle, scale * m_offset, vertices);
}
