/*
 * Decides in each frame whether the world is drawn straight into the frame buffer or into a
 * picture first. DrawTask stores the answer before it draws; on the direct way the world's drawing
 * calls BeginScreen itself, and DrawScreen must not lay a picture over the result. Otherwise
 * DrawWorldPicture prepares the screen, picks one effect and lays the picture down.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Ui;

namespace Quorvane.Game;

// The last step of a frame: the world's picture through one effect, the HUD around and over it. A world that needs no effect,
// and whose picture nobody else asks for, is finished on the screen itself.
public sealed partial class GmMain
{
    /// <summary>
    /// Also read early in the next frame: a held world that went straight to the screen is drawn
    /// once more, into its picture, before it can freeze.
    /// </summary>
    private bool m_is_world_on_screen;

    private bool CanFinishWorldOnScreen()
    {
        bool isFastReplay = IsPlayingReplay && m_update_interval >= 1; // it shows pictures again
        bool isPictureWanted =
            isFastReplay || m_stop_draw_count > 0 || m_ss_rt != null || ReqRenderFocusRT || GmWorld.Instance.Stage.Map.IsNeedDraw();
        if (isPictureWanted || !IsPlainScreen() || !IsWorldAsLargeAsItsPicture()) return false;
        // At high quality the shadow path draws into the world's picture throughout; below that it
        // builds the stage in m_stage_rt and calls BeginScreen just for the final pass.
        if (HasShadows && IsDrawShadow()) return !IsHighQuality;
        // The path without shadows clears the frame buffer after BeginScreen, which would wipe the
        // HUD's background around a smaller world.
        return !IsDrawOnlyShadow() && !m_hud.IsDrawWorld() && !GmWorld.Instance.IsBentWhileDrawn && IsWorldFillingScreen();
    }

    /// <summary>
    /// Must rule out each effect that ChooseScreenEffect can apply, as those work on a finished
    /// picture.
    /// </summary>
    private bool IsPlainScreen() =>
        !IsSlowEffect() && !SysMonoGradationController.Instance.Enable && !IsMonochrome() &&
        !SysRadialBlurController.Instance.IsEnable(SysRadialBlurController.LayerType.kWholeWorld);

    private static bool IsWorldFillingScreen()
    {
        Rect4f view = ApScreen.Instance.GetGameWorldViewport();
        return IsWorldShownWhole && new Vector2(view.w, view.h) == VcgMain.GetScreenSize();
    }

    private bool IsWorldAsLargeAsItsPicture()
    {
        Rect4f view = ApScreen.Instance.GetGameWorldViewport();
        return GetWorldRenderTexture().UsedSize == new Vector2(view.w, view.h);
    }

    private void DrawScreen()
    {
        if (!m_is_world_on_screen) DrawWorldPicture();
        // BeginScreen left the viewport on the world's part.
        VcgDraw.SetViewport(Vec2f.Zero, VcgMain.GetScreenSize());
        m_hud.Draw(isShowPauseButton: !IsHeld && !IsNotAllowPause());
        if (!SysGraphicsController.IsNeedDrawFocusLines(SysFocusLinesController.LayerType.kScreen)) return;
        m_camera.UpdateAndApply();
        SysGraphicsController.DrawFocusLines(SysFocusLinesController.LayerType.kScreen);
    }

    /// <summary>What is drawn next lies in the world's place.</summary>
    private void BeginScreen()
    {
        VcgDraw.BindFrameBuffer(VcgMain.GetDefaultFrameBuffer());
        VcgDraw.SetViewport(Vec2f.Zero, VcgMain.GetScreenSize());
        if (!IsWorldFillingScreen()) VcgDraw.ClearBuffer(isColor: true, isDepth: false, Color4f.Black);
        m_camera.UpdateAndApply();
        m_hud.DrawBackground();

        VcgDraw.SetViewport(ApScreen.Instance.GetGameWorldViewport());
    }

    private void DrawWorldPicture()
    {
        BeginScreen();
        VcgDraw.Blend = VcgBlendMode.kNone;
        m_camera.UpdateAndApply();
        ChooseScreenEffect();
        DrawWorldOnScreen();
    }

    /// <summary>
    /// The first enabled effect wins; they are not combined.
    /// </summary>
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
        // Equal sizes give one texel per pixel, so a plain copy needs no scaling.
        if (IsWorldAsLargeAsItsPicture()) VcgShaderHelper.SetCopy(new Vector2(view.x, view.y));
        else VcgDraw.Program = VcgShaderProgram.kTexture0;
    }

    private static bool IsMonochrome() =>
        !GmWorld.Instance.IsTheWorld() &&
        SysMonochromeController.Instance.IsEnable(SysMonochromeController.LayerType.kWholeWorld);

    private static bool IsWorldShownWhole => ApMain.Instance.GraphicsQuality >= ApGraphicsQuality.kMedium;

    /// <summary>At low quality only the main part is shown, in its place.</summary>
    private void DrawWorldOnScreen()
    {
        Vector2 center = IsWorldShownWhole ? SysScreen.kGameWorldCenter : SysScreen.kGameWorldMainCenter;
        Vector2 size = IsWorldShownWhole ? SysScreen.kGameWorldSize : SysScreen.kGameWorldMainSize;
        // The whole world gives uv2 (1, 1); a main part three quarters as high would give 0.75 for
        // Y and leave the rest out.
        GetWorldRenderTexture().DrawAs(center, size, Color4f.White, uv1: Vec2f.Zero, uv2: size / SysScreen.kGameWorldSize);
    }
}
