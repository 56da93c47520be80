using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>
/// Draws the world into a picture, and the picture with the HUD onto the screen. While the world stands still its last
/// picture serves again.
/// </summary>
public sealed partial class GmMain
{
    private const int kFrozen = 2;
    private const int kSkippedFramesPerReplayStep = 2;

    /// <summary>Hides the HUD.</summary>
    public bool NotShowHUD;

    private readonly VcgCamera m_camera = new(Vec2f.Zero, SysScreen.kAppViewSize);
    private int m_draw_skip_count;
    private uint m_easy_skip_draw_count;
    private bool m_is_easy_skip_draw; // no copies in this frame
    private int m_stop_draw_count; // frames in which the world stood still

    private bool IsHeld => IsFlag(SysFlag.kPaused | SysFlag.kProposalContinue);

    private bool IsWorldDrawn => m_stop_draw_count < kFrozen;

    /// <summary>The world is still drawn for a while after it has stopped.</summary>
    public void SetStopDrawMarginCount(int count) => m_stop_draw_count = -count;

    // Between the ship's layers

    public void DrawSpLevelMeterBase() => m_hud.DrawSpLevelMeterBase();

    public void DrawSpLevelMeter() => m_hud.DrawSpLevelMeter();

    public void DrawSpLevelMeterAdd() => m_hud.DrawSpLevelMeterAdd();

    private void DrawTask()
    {
        CountStillFrames();
        m_hud.IsNotDraw = NotShowHUD;
        if (IsWorldDrawn) ChooseFineness();
        m_is_world_on_screen = CanFinishWorldOnScreen();
        if (IsWorldDrawn) FlipWorldRenderTexture();
        UpdateTempColors();
        if (IsWorldDrawn)
        {
            if (HasShadows && (IsDrawShadow() || IsDrawOnlyShadow())) DrawWorldWithShadow();
            else DrawWorldWithoutShadow();
            m_hud.DrawInWorldFront();
        }
        CopyScreenShot();
        if (IsWorldDrawn && !m_is_easy_skip_draw) CopyForStage();
        DrawScreen();
    }

    private void CountStillFrames()
    {
        bool isSkipped = IsSkippedInFastReplay();
        UpdateEasySkip();
        if (isSkipped || IsHeld)
        {
            m_is_easy_skip_draw = true;
            m_stop_draw_count = m_is_world_on_screen ? kFrozen - 1 : kFrozen; // the screen kept no picture that could serve again
        }
        else if (StgKit.GetGameSpeed() != 0f || m_hud.IsDrawWorld())
        {
            m_stop_draw_count = 0;
        }
        else if (m_stop_draw_count++ == 0)
        {
            m_is_easy_skip_draw = false;
        }
    }

    /// <summary>A fast playback spends its time on game steps.</summary>
    private bool IsSkippedInFastReplay()
    {
        if (!IsPlayingReplay || m_update_interval < 1 || IsPaused()) return false;
        if (m_draw_skip_count-- >= 1) return true;
        m_draw_skip_count = m_update_interval * kSkippedFramesPerReplayStep;
        return false;
    }

    /// <summary>To save the battery, every other frame does without copies.</summary>
    private void UpdateEasySkip()
    {
        m_is_easy_skip_draw = ApMain.Instance.IsConserveBattery && m_easy_skip_draw_count != 0;
        if (ApMain.Instance.IsConserveBattery) m_easy_skip_draw_count = 1 - m_easy_skip_draw_count;
    }

    // Copies

    private void CopyScreenShot()
    {
        if (m_ss_rt == null) return;
        CopyWorldInto(m_ss_rt, Vec2f.Zero, Vec2f.One);
        m_ss_rt = null;
    }

    private void CopyForStage()
    {
        if (GmWorld.Instance.Stage.Map.IsNeedDraw()) CopyWorldInto(m_world_reduction_rt, Vec2f.Zero, Vec2f.One);
        if (ReqRenderFocusRT) CopyWorldInto(m_world_focus_rt, m_world_focus_uv.UV1, m_world_focus_uv.UV2);
    }

    private void CopyWorldInto(VcgRenderTexture target, Vector2 uv1, Vector2 uv2)
    {
        target.SetRenderTarget(isClear: true, Color4f.Black);
        VcgDraw.Blend = VcgBlendMode.kNone;
        VcgDraw.Program = VcgShaderProgram.kTexture0;
        m_camera.UpdateAndApply();
        GetWorldRenderTexture().DrawAs(SysScreen.kAppViewCenter, SysScreen.kAppViewSize, Color4f.White, uv1: uv1, uv2: uv2);
    }
}
