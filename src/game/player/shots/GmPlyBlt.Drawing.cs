using Quorvane.App;
using Quorvane.Framework;
using Trait = Quorvane.Game.GmPlyBltSpec.Trait;

namespace Quorvane.Game;

// The pictures of all shots lie on one texture, so a whole list becomes one draw.
public sealed partial class GmPlyBlt
{
    private const float kGlowSize = 1.1f;
    private const float kGlowMargin = 8f;
    private const float kHyperGlowWidth = 1.5f;
    private const float kHyperWidth = 0.7f;

    public override void ApplyDrawing()
    {
    }

    public override bool PresetDrawBackGlow() => Preset();

    public override void DrawBackGlow()
    {
        if (!Spec.Is(Trait.kBackGlow) || m_draw_entity == null) return;
        float alpha = MathF.Min(m_sub_color.a * m_color.a, 1f);
        if (alpha <= kFaintestColor) return;
        Vector2 size = m_draw_entity.m_size * m_scale * kGlowSize;
        if (IsSlender) size.X *= kHyperGlowWidth;
        m_draw_entity.DrawSized(m_pos, size + Vec2f.New(kGlowMargin), m_rotation, new Color4f(m_sub_color, alpha).ToU32());
        VcgDraw.ForceAppend = true;
    }

    public override bool PresetDraw() => Preset();

    public override void Draw()
    {
        if (m_trail != null)
        {
            m_trail.Alpha = m_color.a;
            m_trail.Blend = FireBlend;
            m_trail.Draw();
            VcgDraw.ForceAppend = false;
        }
        if (m_color.a <= kFaintestColor) return;
        Vector2 scale = IsSlender ? new Vector2(m_scale.X * kHyperWidth, m_scale.Y) : m_scale;
        m_draw_entity!.DrawSized(m_pos, m_draw_entity.m_size * scale, m_rotation, m_color.ToU32());
        VcgDraw.ForceAppend = true;
    }

    private bool IsSlender => IsHyper && Spec.Is(Trait.kScaleXHyper);

    private static bool Preset()
    {
        CmnDrawEntityBuf.GetDrawEntity(CmnPlyBltResourceType.kLaserPly).PresetDraw(FireBlend);
        return true;
    }
}
