/*
 * Draws an effect by passing each drawing step on to the delegate of its kind, if it has one.
 * PresetDrawBackGlow and PresetDraw choose shader and blending, and the delegates then lead back
 * to the shape methods. The circle and hexagon methods set no drawing state themselves, so they
 * rely on the preset before them. Most shapes share CalcDiv for the number of corners and CalcTurn
 * for a turn that grows with time.
 */
using Quorvane.Framework;

namespace Quorvane.Game;

// Shapes. Filled ones are queued, and the world draws a whole layer of them at once.
public sealed partial class GmVfx
{
    /// <summary>
    /// Also bounds the random spin of the shapes that a charge emits, so a change here reaches
    /// both.
    /// </summary>
    private const int kTurnPerFrame = 819;
    private const int kHexagonAngle = 5461; // a corner up

    public override bool PresetDrawBackGlow()
    {
        PresetShapes(VcgBlendMode.kAdd);
        return true;
    }

    public override void DrawBackGlow() => m_kind.DrawBackGlow?.Invoke(this);

    public override bool PresetDraw()
    {
        switch (m_vfx_draw_type)
        {
            case GmVfxDrawType.kCircle: PresetShapes(VcgBlendMode.kNormal); return true;
            case GmVfxDrawType.kCircleReverse: PresetShapes(VcgBlendMode.kReverse); return true;
            default: return base.PresetDraw();
        }
    }

    public override void Draw() => m_kind.Draw?.Invoke(this);

    /// <summary>Bends what is drawn so far.</summary>
    public void DrawPostEffect() => m_kind.DrawPostEffect?.Invoke(this);

    private static void PresetShapes(VcgBlendMode blend)
    {
        VcgDraw.Program = VcgShaderProgram.kPrimitive;
        VcgDraw.Blend = blend;
        VcgDraw.Texture = 0;
        VcgDraw.ForceAppend = false;
    }

    private void DrawCircle() =>
        GeGraphicsUtil.DrawCircleLineAfterForceAppendAs(CalcDiv(m_scale.X), m_pos, m_scale.X, m_color, CalcTurn());

    private void DrawCircleReverse()
    {
        // The radii are m_scale.Y inside and m_scale.X outside. The ring inverts with white and
        // not with m_color, so it vanishes when its edges meet and not by fading. A fixed number
        // of corners takes the effect's own rotation; otherwise the ring spins with time.
        GeGraphicsUtilDirect.DrawDonutFill(
            CalcDiv(m_scale.X), m_pos, m_scale.Y, m_scale.X, CalcInversion(Color4f.White), m_circle_div > 0 ? m_rotation : CalcTurn());
        if (m_is_hex_mask) SpreadHexMask();
    }

    /// <summary>The wave runs ahead of the ring.</summary>
    private void SpreadHexMask()
    {
        const float lead = 40f;
        // A ring of radius 10 gives the mask a range of 50.
        if (m_scale.X > 0f && !IsEndAction()) GmWorld.Instance.HexMask.SetDrawRangeCircle(m_pos, m_scale.X + lead);
    }

    private void DrawHexReverse() =>
        GeGraphicsUtilDirect.DrawCircleFill(6, m_pos, m_size.X * m_scale.X, CalcInversion(m_color), m_rotation + kHexagonAngle);

    /// <summary>Only the full inverse can be told from a white world.</summary>
    private Color4f CalcInversion(Color4f color) =>
        m_is_full_inversion || GmWorld.Instance.IsTheWorldEffect ? color : Color4f.Mul(color, kGlassInversion);

    private void DrawBackGlowCircle()
    {
        // The glow is blended additively, so black adds nothing and a very faint colour next to
        // nothing.
        if (m_color.a < kFaintestColor || m_color is { r: 0f, g: 0f, b: 0f }) return;
        GeGraphicsUtilDirect.DrawCircleFill(
            CalcDiv(m_scale.X), m_pos, m_scale.X, Color4f.Mul(s_glow_color, m_color), CalcTurn());
    }

    private void DrawTexture()
    {
        m_draw_pos = m_pos;
        m_draw_color = m_color;
        base.Draw();
    }

    /// <summary>Small circles do with half the corners.</summary>
    private int CalcDiv(float radius)
    {
        const float small = 75f;
        const float large = 200f;
        if (m_circle_div > 0) return m_circle_div;
        // Radius 75 gives 0.5, 137.5 gives 0.75 and 200 gives 1; the clamp holds the rate at these
        // ends beyond them.
        float rate = (radius - small) / (large - small) * 0.5f + 0.5f;
        return (int)(s_circle_div * VclMath.Clamp(rate, 0.5f, 1f));
    }

    private int CalcTurn() => VclMath.AngleNormalize((int)(m_time * kTurnPerFrame));
}
