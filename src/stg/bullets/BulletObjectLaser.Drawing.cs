using Quorvane.Framework;

namespace Quorvane.Stg;

public partial class BulletObjectLaser
{
    private const uint kFlickerFrames = 4;
    private const float kFlickerBrightness = 0.9f;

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
        VcgDrawUtil.DrawRectVertex2dRectTex1(m_vec, m_pos.z, color.ToU32(), m_draw_entity!.m_uv1, m_draw_entity.m_uv2);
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
