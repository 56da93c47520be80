using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Ui;

namespace Quorvane.Game;

// The last step of a frame: the world's picture through one effect, the HUD around and over it.
public sealed partial class GmMain
{
    private void DrawScreen()
    {
        VcgDraw.BindFrameBuffer(VcgMain.GetDefaultFrameBuffer());
        VcgDraw.SetViewport(Vec2f.Zero, VcgMain.GetScreenSize());
        VcgDraw.ClearBuffer(isColor: true, isDepth: true, Color4f.Black);
        m_camera.UpdateAndApply();
        m_hud.DrawBackground();

        VcgDraw.SetViewport(ApScreen.Instance.GetGameWorldViewport());
        VcgDraw.Blend = VcgBlendMode.kNone;
        m_camera.UpdateAndApply();
        ChooseScreenEffect();
        DrawWorldOnScreen();

        VcgDraw.SetViewport(Vec2f.Zero, VcgMain.GetScreenSize());
        m_hud.Draw(isShowPauseButton: !IsHeld && !IsNotAllowPause());
        if (!SysGraphicsController.IsNeedDrawFocusLines(SysFocusLinesController.LayerType.kScreen)) return;
        m_camera.UpdateAndApply();
        SysGraphicsController.DrawFocusLines(SysFocusLinesController.LayerType.kScreen);
    }

    private void ChooseScreenEffect()
    {
        if (SysRadialBlurController.Instance.IsEnable(SysRadialBlurController.LayerType.kWholeWorld))
            SysRadialBlurController.Instance.Apply();
        else if (SysMonoGradationController.Instance.Enable) SysMonoGradationController.Instance.Apply();
        else if (IsMonochrome()) SysMonochromeController.Instance.Apply();
        else ChoosePlainScreen();
    }

    private void ChoosePlainScreen()
    {
        Rect4f view = ApScreen.Instance.GetGameWorldViewport();
        if (GetWorldRenderTexture().Size == new Vector2(view.w, view.h)) VcgShaderHelper.SetCopy(new Vector2(view.x, view.y));
        else VcgDraw.Program = VcgShaderProgram.kTexture0;
    }

    private static bool IsMonochrome() =>
        !GmWorld.Instance.IsTheWorld() &&
        SysMonochromeController.Instance.IsEnable(SysMonochromeController.LayerType.kWholeWorld);

    /// <summary>At low quality only the main part is shown, in its place.</summary>
    private void DrawWorldOnScreen()
    {
        bool isWhole = ApMain.Instance.GraphicsQuality >= ApGraphicsQuality.kMedium;
        Vector2 center = isWhole ? SysScreen.kGameWorldCenter : SysScreen.kGameWorldMainCenter;
        Vector2 size = isWhole ? SysScreen.kGameWorldSize : SysScreen.kGameWorldMainSize;
        GetWorldRenderTexture().DrawAs(center, size, Color4f.White, uv1: Vec2f.Zero, uv2: size / SysScreen.kGameWorldSize);
    }
}
