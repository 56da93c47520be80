using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

// Rings that push the picture behind them outward. Weak graphics cards get a simpler form, or none at all.
public sealed partial class GmVfx
{
    private const int kSimpleKinds = GmVfxType.kCircleDistortionSimple - GmVfxType.kCircleDistortion;
    private const float kDistortionAmp = 0.05f;
    private const int kDistortionSwing = 307;
    private const float kDistortionMargin = 20f; // more than any ring pushes

    private static readonly Vector2 kNothingCaptured = new(float.MaxValue);

    private static readonly VcgDrawAction s_draw_distortions = static captureTexture =>
        GeGraphicsUtilDirect.DrawCircleDistortionDirectAll(VcgBlendMode.kNone, (uint)captureTexture);

    private static Vector2 s_captured_min = kNothingCaptured;
    private static Vector2 s_captured_max = -kNothingCaptured;

    private bool IsSimpleDistortion => m_vfx_type >= GmVfxType.kCircleDistortionSimple;

    /// <summary>Takes the copy of the world that all distortions read, no larger than they are together.</summary>
    public static void PreDrawPostEffectLevel1()
    {
        Rect4f area = GetPictureArea();
        Vector2 min = Vector2.Max(s_captured_min, new Vector2(area.x, area.y));
        Vector2 max = Vector2.Min(s_captured_max, new Vector2(area.x + area.w, area.y + area.h));
        (s_captured_min, s_captured_max) = (kNothingCaptured, -kNothingCaptured);
        if (min.X >= max.X || min.Y >= max.Y) return;
        Vector2 scale = GmMain.Instance.GetCaptureRenderTexture().Size / new Vector2(area.w, area.h);
        Vector2 size = (max - min) * scale;
        VcgDraw.SetScissor(new Rect4f((min.X - area.x) * scale.X, (area.y + area.h - max.Y) * scale.Y, size.X, size.Y)); // from the bottom
        GmMain.Instance.CaptureWorldRenderTexture(isAffectedShadowEffect: false);
        VcgDraw.SetScissor(false);
    }

    public static void PostDrawPostEffectLevel1() =>
        DrawQueued(s_draw_distortions, GmMain.Instance.GetCaptureRenderTexture());

    private void SetupCircleDistortion()
    {
        SetupSizes();
        ApGraphicsQuality quality = ApMain.Instance.GraphicsQuality;
        if (quality < ApGraphicsQuality.kMedium) Suicide();
        else if (quality == ApGraphicsQuality.kMedium && !IsSimpleDistortion) m_vfx_type += kSimpleKinds;
    }

    /// <summary>Rings grow on for a while when they have left the field on all sides.</summary>
    public bool IsDistortionInView()
    {
        const float straightness = 0.9f; // a ring has corners, and its sides lie further in
        Vector2 center = StgEnvironment.WorldCenter;
        Vector2 farthest = Vector2.Abs((Vector2)m_pos - center) + center;
        return MathF.Min(m_scale.X, m_scale.Y) * straightness < farthest.Length() + kDistortionMargin;
    }

    private void AskForWorldCapture()
    {
        if (!IsDistortionInView()) return;
        var reach = new Vector2(MathF.Max(m_scale.X, m_scale.Y) + kDistortionMargin);
        s_captured_min = Vector2.Min(s_captured_min, (Vector2)m_pos - reach);
        s_captured_max = Vector2.Max(s_captured_max, (Vector2)m_pos + reach);
    }

    private void DrawCircleDistortion_PostEffect()
    {
        if (!IsDistortionInView()) return;
        int div = CalcDiv(m_scale.X);
        if (IsSimpleDistortion)
        {
            VcgDraw.Program = VcgShaderProgram.kTexture0_CircleDistortionSimple;
            VcgDraw.Blend = VcgBlendMode.kNone;
            VcgDraw.Texture = GmMain.Instance.GetCaptureRenderTexture().Texture;
            VcgDraw.ForceAppend = false;
            GeGraphicsUtilDirect.DrawDonutTexture(
                div, m_pos, m_scale.Y, m_scale.X, m_color, CalcTurn(), GetPictureArea());
            return;
        }
        GeGraphicsUtilDirect.DrawCircleDistortion(
            div, m_pos, m_scale.Y, m_scale.X, m_color, CalcTurn(), GetPictureArea(), MathF.PI,
            kDistortionAmp * VclMath.Sin((int)(m_time * kDistortionSwing)));
    }

    /// <summary>The world's picture shows more than the play-field when objects throw shadows into it.</summary>
    private static Rect4f GetPictureArea()
    {
        Vector2 shadow = GmWorld.Instance.ShadowOffset;
        Vector2 size = StgEnvironment.WorldSize + Vector2.Abs(shadow);
        return new Rect4f(-MathF.Max(shadow.X, 0f), -MathF.Max(shadow.Y, 0f), size.X, size.Y);
    }
}
