/*
 * Draws a sprite in up to four passes: dots, dot glow, texture and texture glow. Each pass has a
 * Preset method, which sets program and texture, and a Draw method to call after it, which sets
 * the blend and emits quads. Dots go through DrawDots and WriteDots into the shared vertex stream;
 * the texture goes through PrepareTexture and a shared scratch array. SetupSystem must run before
 * sprites are created, because ResetLook copies the common blends into each one, and Update must
 * have run for the texture to be at the right place.
 */
using Quorvane.Framework;

namespace Quorvane.Stg;

// Draws the dots and, under the same transform, the picture as an ordinary quad; each also as a glow.
public sealed partial class GePolySprite
{
    private const float kDotGlow = 3f; // by how much a glowing dot is larger
    /// <summary>
    /// A factor on the size, whereas kDotGlow is added to it.
    /// </summary>
    private const float kTextureGlow = 1.05f;
    private const float kFaintestGlow = 0.001f;

    /// <summary>
    /// Copied into a sprite by ResetLook, so a change here reaches it only when it is created anew.
    /// </summary>
    private static VcgBlendMode s_blend = VcgBlendMode.kAdd;
    private static VcgBlendMode s_glowBlend = VcgBlendMode.kAdd;
    private static VcgBlendMode s_textureBlend = VcgBlendMode.kNormal;
    private static StgDrawEntity? s_drawEntity;
    private static Vector2 s_aspectScale = Vector2.One;

    /// <summary>
    /// Null means that the common dot image is used, with its aspect scale.
    /// </summary>
    private StgDrawEntity? m_drawEntity;
    private Vector2 m_aspectScale = Vector2.One;
    private VcgTexture? m_texture;
    private Vector2 m_uv1;
    private Vector2 m_uv2 = Vector2.One;

    /// <summary>Turns dots and texture about the sprite's position.</summary>
    public int Rotation;

    /// <summary>From the texture's centre to the sprite's position; the scale applies to it.</summary>
    public Vector2 Offset;

    public Color4f Color = Color4f.White;
    public VcgBlendMode Blend;
    public Color4f GlowColor;
    public VcgBlendMode GlowBlend;
    public Vector2 TextureSize;
    public Vector2 TextureScale = Vector2.One;
    public Color4f TextureColor = Color4f.White;
    public VcgBlendMode TextureBlend;
    public Color4f TextureGlowColor;

    /// <summary>Sets for a play how sprites blend and what a dot looks like.</summary>
    public static void SetupSystem(
        VcgBlendMode blend, VcgBlendMode glowBlend, VcgBlendMode textureBlend, StgDrawEntity drawEntity)
    {
        s_blend = blend;
        s_glowBlend = glowBlend;
        s_textureBlend = textureBlend;
        s_drawEntity = drawEntity;
        s_aspectScale = CalcAspectScale(drawEntity);
    }

    /// <summary>
    /// From here on, sprites without a dot image of their own draw no dots.
    /// </summary>
    public static void TearDownSystem() => s_drawEntity = null;

    /// <summary>Gives this sprite a dot image of its own, from the same texture as the common one.</summary>
    public void SetDrawEntity(StgDrawEntity? entity)
    {
        m_drawEntity = entity;
        m_aspectScale = CalcAspectScale(entity);
    }

    /// <summary>
    /// Overwrites size, scale and colour, so own values for these must be set after this call. The
    /// UV corners stay as they are.
    /// </summary>
    public void SetTexture(VcgTexture texture)
    {
        m_texture = texture;
        TextureSize = texture.Size;
        TextureScale = Vector2.One;
        TextureColor = Color4f.White;
    }

    public void SetUV(Vector2 uv1, Vector2 uv2)
    {
        m_uv1 = uv1;
        m_uv2 = uv2;
    }

    /// <summary>
    /// Binds the texture of the common image even if the sprite has its own, which is why both must
    /// lie in the same texture.
    /// </summary>
    public void PresetDraw() => Preset(s_drawEntity?.m_texture_index ?? 0);

    public void Draw()
    {
        VcgDraw.ForceAppend = false;
        if (Color.a > 0f) DrawDots(Color, Blend, m_rectSize);
    }

    public void PresetDrawFrontGlow() => PresetDraw();

    public void DrawFrontGlow()
    {
        if (GlowColor.a <= kFaintestGlow) return;
        VcgDraw.ForceAppend = false;
        // The growth is added to both sides: a dot of size 4 glows at size 7.
        DrawDots(GlowColor, GlowBlend, m_rectSize + new Vector2(kDotGlow));
    }

    public void PresetDrawTexture() => Preset(m_texture?.Index ?? 0);

    public void DrawTexture()
    {
        if (!PrepareTexture(TextureColor, TextureBlend, 1f)) return;
        // The corners come from the scratch array that PrepareTexture has just filled, so nothing
        // that uses it may come in between.
        VcgDrawUtil.DrawRectVertex2dRectTex1(VclVec2fWork.Array4, Pos.z, TextureColor.ToU32(), m_uv1, m_uv2);
    }

    public void PresetDrawTextureFrontGlow() => PresetDrawTexture();

    public void DrawTextureFrontGlow()
    {
        // The product of both colours, so a tinted or faded texture has a glow to match.
        Color4f color = Color4f.Mul(TextureColor, TextureGlowColor);
        if (!PrepareTexture(color, GlowBlend, kTextureGlow)) return;
        VcgDrawUtil.DrawRectVertex2dRectTex1(VclVec2fWork.Array4, Pos.z, color.ToU32(), m_uv1, m_uv2);
    }

    /// <summary>
    /// Create calls this so that a sprite taken from the pool starts with the blends of the current
    /// play and without the former texture.
    /// </summary>
    private void ResetLook()
    {
        Color = Color4f.White;
        m_texture = null;
        SetUV(Vector2.Zero, Vector2.One);
        Rotation = 0;
        Offset = Vector2.Zero;
        Blend = s_blend;
        GlowBlend = s_glowBlend;
        TextureBlend = s_textureBlend;
    }

    private static void Preset(uint texture)
    {
        VcgDraw.Program = VcgShaderProgram.kTexture0;
        VcgDraw.Texture = texture;
        VcgDraw.ForceAppend = false;
    }

    /// <summary>Keeps dots square when their image is not.</summary>
    private static Vector2 CalcAspectScale(StgDrawEntity? entity)
    {
        // Without an image or a height there is no ratio to form, and a scale of one leaves the
        // dot size as it is.
        if (entity == null || entity.m_size.Y == 0f || entity.m_original_size.Y == 0f) return Vector2.One;
        float aspect = entity.m_size.X / entity.m_size.Y;
        float original = entity.m_original_size.X / entity.m_original_size.Y;
        return original < aspect ? new Vector2(aspect, 1f) : new Vector2(1f, aspect);
    }

    /// <summary>Puts the corners of the texture's quad into the scratch array. False when there is nothing to see.</summary>
    private bool PrepareTexture(Color4f color, VcgBlendMode blend, float grow)
    {
        if (m_texture == null || color.a <= 0f) return false;
        VcgDraw.Blend = blend;
        // The place is the one that the last Update stored, so a new Pos shows only after the next
        // Update. The offset follows the scale but not the growth, so a glow keeps the same
        // offset.
        VcgVertexUtil.CalcRectVertices(
            m_drawPos, TextureSize * TextureScale * grow, Rotation, Offset * TextureScale, VclVec2fWork.Array4);
        return true;
    }

    private void DrawDots(Color4f color, VcgBlendMode blend, Vector2 size)
    {
        StgDrawEntity? image = m_drawEntity ?? s_drawEntity;
        if (image == null || m_data == null) return;
        // The scale must belong to the image chosen above.
        Vector2 aspect = m_drawEntity != null ? m_aspectScale : s_aspectScale;
        // WriteDots measures from the centre, hence half the size. It returns the number of quads
        // written, which is lower than the number of dots once some have faded.
        int count = WriteDots(color, size * aspect / 2f, image);
        VcgDraw.Blend = blend;
        VcgDraw.Draw2dRectTexture(count);
        VcgDraw.ForceAppend = true; // what follows in this list looks the same
    }

    /// <summary>
    /// Writes thousands of quads, so straight into the vertex stream. All have the same shape: only the centre moves.
    /// </summary>
    private int WriteDots(Color4f color, Vector2 half, StgDrawEntity image)
    {
        Span<GePolySpritePixelRuntime> dots = m_runtimes.AsSpan(0, GetPixelCnt());
        // Room for every dot is reserved before the spans are cut, since a span that reaches past
        // the end of its array throws.
        VcgVertexBuffer.ReserveRectTex1(dots.Length);
        int first = VcgVertexBuffer.UseVertices2dRectTex1;
        // A quad has one colour but four corners and four UVs, hence the factor of 4 below.
        Span<uint> colors = VcgVertexBuffer.Color2dRectTex1.AsSpan(first, dots.Length);
        Span<Vector3> corners = VcgVertexBuffer.Pos2dRectTex1.AsSpan(first * 4, dots.Length * 4);
        Span<Vector2> uvs = VcgVertexBuffer.UV2dRectTex1.AsSpan(first * 4, dots.Length * 4);

        VclMath.CosSin(Rotation, out float cos, out float sin);
        // Two half diagonals are enough, as the opposite corners are their negatives. With y
        // downward, a half size of (2, 1) and no rotation give (2, -1) and (2, 1).
        var upperRight = new Vector3(half.X * cos + half.Y * sin, half.X * sin - half.Y * cos, 0f);
        var lowerRight = new Vector3(half.X * cos - half.Y * sin, half.X * sin + half.Y * cos, 0f);
        var (left, right) = (image.m_uv1.X, image.m_uv2.X);
        var (top, bottom) = (1f - image.m_uv1.Y, 1f - image.m_uv2.Y); // the stream counts from the bottom
        uint opaque = color.ToU32();
        int count = 0;
        for (int i = 0; i < dots.Length; i++)
        {
            ref GePolySpritePixelRuntime dot = ref dots[i];
            float alpha = color.a * dot.m_alpha_rate;
            // Faded dots take no slot: count falls behind i, and the quads written stay without
            // gaps.
            if (alpha <= 0f) continue;

            // The drawn position already holds the unturned m_pos, so that is taken out and the
            // turned one put in; the lag behind the sprite isn't turned. For a sprite at (100,
            // 50), a settled dot with m_pos (10, 0) is drawn from (110, 50); with cos 0 and sin 1
            // it lands on (100, 60).
            var center = new Vector3(
                dot.m_draw_pos.X + dot.m_pos.X * cos - dot.m_pos.Y * sin - dot.m_pos.X,
                dot.m_draw_pos.Y + dot.m_pos.X * sin + dot.m_pos.Y * cos - dot.m_pos.Y,
                Pos.z);
            int corner = count * 4;
            // Upper left, upper right, lower right, lower left; the UVs below must keep the same
            // order.
            corners[corner] = center - lowerRight;
            corners[corner + 1] = center + upperRight;
            corners[corner + 2] = center + lowerRight;
            corners[corner + 3] = center - upperRight;
            uvs[corner] = new Vector2(left, top);
            uvs[corner + 1] = new Vector2(right, top);
            uvs[corner + 2] = new Vector2(right, bottom);
            uvs[corner + 3] = new Vector2(left, bottom);
            // The colour is packed once for all dots, and only its alpha is replaced for each. The
            // count moves on last, as the corner index above depends on it.
            colors[count++] = ColorU32.SetAlpha(opaque, ColorU32.ToByte(alpha));
        }
        return count;
    }
}
