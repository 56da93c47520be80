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

    private static readonly VcgDrawAction s_draw_distortions = static captureTexture =>
        GeGraphicsUtilDirect.DrawCircleDistortionDirectAll(VcgBlendMode.kNone, (uint)captureTexture);

    private static bool s_req_world_capture;

    private bool IsSimpleDistortion => m_vfx_type >= GmVfxType.kCircleDistortionSimple;

    /// <summary>Takes the copy of the world that all distortions read.</summary>
    public static void PreDrawPostEffectLevel1()
    {
        if (s_req_world_capture) GmMain.Instance.CaptureWorldRenderTexture(isAffectedShadowEffect: false);
        s_req_world_capture = false;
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

    private void DrawCircleDistortion_PostEffect()
    {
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
