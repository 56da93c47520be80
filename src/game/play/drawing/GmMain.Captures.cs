using Quorvane.App;
using Quorvane.Framework;

namespace Quorvane.Game;

/// <summary>
/// Copies of the world's picture. With the drop shadow on, the picture is larger than the play-field by the shadow's
/// offset; a copy that respects this takes only the play-field and lays it over the shadow's ground colour.
/// </summary>
public sealed partial class GmMain
{
    public void CaptureWorldRenderTexture(bool isAffectedShadowEffect) =>
        CaptureWorldRenderTexture(m_world_capture_rt, isAffectedShadowEffect);

    public void CaptureWorldRenderTexture(VcgRenderTexture texture, bool isAffectedShadowEffect) =>
        CaptureWorldRenderTexture(texture, Vec2f.Zero, Vec2f.One, isAffectedShadowEffect);

    public void CaptureWorldRenderTexture(VcgRenderTexture texture, Vector2 uv1, Vector2 uv2, bool isAffectedShadowEffect)
    {
        bool isWithShadow = isAffectedShadowEffect && IsDrawShadow();
        texture.SetRenderTarget(isClear: true, isWithShadow ? GmWorld.Instance.ShadowClearColor : Color4f.Black);
        VcgDraw.Program = VcgShaderProgram.kTexture0;
        VcgDraw.Blend = isWithShadow ? VcgBlendMode.kPremultipliedAlpha : VcgBlendMode.kNone;
        VcgDraw.ForceAppend = false;
        DrawCapture(uv1, uv2, isWithShadow);
    }

    /// <summary>With the program and the blend that the caller chose.</summary>
    public void CaptureWorldRenderTextureAs(Vector2 uv1, Vector2 uv2, bool isAffectedShadowEffect)
    {
        m_world_capture_rt.SetRenderTarget(isClear: true, Color4f.Black);
        DrawCapture(uv1, uv2, isAffectedShadowEffect && IsDrawShadow());
    }

    private void DrawCapture(Vector2 uv1, Vector2 uv2, bool isWithShadow)
    {
        Vector2 part = uv2 - uv1;
        if (isWithShadow)
        {
            GmShadowWindows windows = new(GmWorld.Instance.ShadowOffset);
            uv1 = windows.MapToImage(uv1);
            uv2 = windows.MapToImage(uv2);
        }
        m_camera.UpdateAndApply();
        GetWorldRenderTexture().DrawAs(
            SysScreen.kAppViewCenter * part, SysScreen.kAppViewSize * part, Color4f.White, uv1: uv1, uv2: uv2);
    }
}
