using Quorvane.Framework;

namespace Quorvane.Stg;

public partial class BulletObjectLaser
{
    private const uint kFlickerFrames = 4;
    private const float kFlickerBrightness = 0.9f;
    private const float kLongestEnd = 2f; // in widths

    /// <summary>Red, green and blue of the outline; its alpha is the laser's.</summary>
    protected static uint s_line_color;

    private static float s_rgb = 1f;

    /// <summary>Every fourth frame all lasers are a little darker.</summary>
    public static void UpdateSystem() => s_rgb = StgEngine.Counter % kFlickerFrames == 0 ? kFlickerBrightness : 1f;

    public override void ApplyDrawing()
    {
    }

    public override bool PresetDrawBackGlow()
    {
        PresetTexture(VcgBlendMode.kAdd);
        return true;
    }

    public override void DrawBackGlow()
    {
    }

    public override bool PresetDraw()
    {
        PresetTexture(Blend);
        return true;
    }

    public override void Draw()
    {
        if (WaitChangeItem || m_color.a <= kFaintestColor || !HasAttr(Attribute.kDrawTexture)) return;
        VcgDraw.Blend = Blend;
        var color = new Color4f(m_color.r * s_rgb, m_color.g * s_rgb, m_color.b * s_rgb, m_color.a);
        DrawParts(color.ToU32(), m_draw_entity!.m_uv1, m_draw_entity.m_uv2);
    }

    /// <summary>
    /// The picture shows a whole shot, which fades at both ends. A long laser has only its ends from it, and between them the
    /// picture's middle, or it would hurt where nobody sees it.
    /// </summary>
    private void DrawParts(uint color, Vector2 uv1, Vector2 uv2)
    {
        float end = kLongestEnd * m_size.X / MathF.Max(m_size.Y, 1f);
        if (end >= 0.5f)
        {
            VcgDrawUtil.DrawRectVertex2dRectTex1(m_vec, m_pos.z, color, uv1, uv2);
            return;
        }
        float middle = (uv1.Y + uv2.Y) / 2f;
        DrawPart(0f, end, color, uv1, new Vector2(uv2.X, middle));
        DrawPart(end, 1f - end, color, new Vector2(uv1.X, middle), new Vector2(uv2.X, middle));
        DrawPart(1f - end, 1f, color, new Vector2(uv1.X, middle), uv2);
    }

    /// <param name="from">Of the way from the far end to the root.</param>
    private void DrawPart(float from, float to, uint color, Vector2 uv1, Vector2 uv2)
    {
        Vector2[] part = VclVec2fWork.Array4;
        part[0] = Vector2.Lerp(m_vec[0], m_vec[3], from);
        part[1] = Vector2.Lerp(m_vec[1], m_vec[2], from);
        part[2] = Vector2.Lerp(m_vec[1], m_vec[2], to);
        part[3] = Vector2.Lerp(m_vec[0], m_vec[3], to);
        VcgDrawUtil.DrawRectVertex2dRectTex1(part, m_pos.z, color, uv1, uv2);
    }

    public bool PresetDrawLine()
    {
        VcgDraw.ForceAppend = false;
        VcgDraw.Program = VcgShaderProgram.kPrimitive;
        VcgDraw.Texture = 0;
        VcgDraw.Blend = VcgBlendMode.kNormal;
        return true;
    }

    public void DrawLine()
    {
        if (WaitChangeItem) return;
        uint alpha = (uint)(m_color.a * 255f);
        GeGraphicsUtil.DrawRectLineAs(m_vec, 0f, s_line_color | alpha << 24);
        VcgDraw.ForceAppend = true;
    }
}
