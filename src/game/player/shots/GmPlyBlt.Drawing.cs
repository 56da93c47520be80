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

    private int m_layers = 1; // so many shots are drawn as this one; none when another stands for it
    private float m_layers_offset; // to their middle

    /// <summary>
    /// Shots that leave together fly in a narrow fan. Where they still lie on each other, one drawing does for all of them.
    /// </summary>
    internal static void JoinLayers(VclBuffer<GmPlyBlt> shots)
    {
        GmPlyBlt? lowest = null;
        for (int i = 0; i < shots.Count; i++)
        {
            GmPlyBlt shot = shots[i];
            (shot.m_layers, shot.m_layers_offset) = (1, 0f);
            if (lowest != null && shot.IsLyingOn(lowest))
            {
                shot.m_layers = 0;
                lowest.m_layers++;
                lowest.m_layers_offset = (shot.m_pos.x - lowest.m_pos.x) / 2f;
            }
            else
            {
                lowest = shot;
            }
        }
    }

    public override void ApplyDrawing()
    {
    }

    public override bool PresetDrawBackGlow() => Preset();

    public override void DrawBackGlow()
    {
        if (!Spec.Is(Trait.kBackGlow) || m_draw_entity == null || m_layers == 0) return;
        float alpha = MathF.Min(m_sub_color.a * m_color.a, 1f);
        if (alpha <= kFaintestColor) return;
        Vector2 size = m_draw_entity.m_size * m_scale * kGlowSize;
        if (IsSlender) size.X *= kHyperGlowWidth;
        DrawLayers(size + Vec2f.New(kGlowMargin), new Color4f(m_sub_color, alpha));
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
        if (m_color.a <= kFaintestColor || m_layers == 0) return;
        Vector2 scale = IsSlender ? new Vector2(m_scale.X * kHyperWidth, m_scale.Y) : m_scale;
        DrawLayers(m_draw_entity!.m_size * scale, m_color);
    }

    private void DrawLayers(Vector2 size, Color4f color)
    {
        if (m_layers == 1) VcgDraw.Program = VcgShaderProgram.kTexture0;
        else VcgShaderHelper.SetLayers(m_layers);
        VcgDraw.ForceAppend = false;
        var center = new Point3f(m_pos.x + m_layers_offset, m_pos.y, m_pos.z);
        m_draw_entity!.DrawSized(center, size, m_rotation, color.ToU32());
        VcgDraw.Program = VcgShaderProgram.kTexture0;
    }

    private bool IsLyingOn(GmPlyBlt lowest)
    {
        const float near = 0.045f; // of the picture's width, most of which is clear
        if (m_draw_entity == null || m_trail != null || IsRemoving || lowest.IsRemoving) return false;
        return m_draw_entity == lowest.m_draw_entity && m_scale == lowest.m_scale && m_rotation == lowest.m_rotation &&
            m_color == lowest.m_color && m_sub_color == lowest.m_sub_color && m_pos.y == lowest.m_pos.y &&
            MathF.Abs(m_pos.x - lowest.m_pos.x) < near * m_draw_entity.m_size.X * m_scale.X;
    }

    private bool IsSlender => IsHyper && Spec.Is(Trait.kScaleXHyper);

    private static bool Preset()
    {
        CmnDrawEntityBuf.GetDrawEntity(CmnPlyBltResourceType.kLaserPly).PresetDraw(FireBlend);
        return true;
    }
}
