/*
 * Hooks three tasks into the frame: one updates the counters, transition, indicator and alerts,
 * one prepares the screen before the scene draws, and one draws the overlays after it. Start
 * registers them, and their priorities, not the order of the calls, place them around the scene's
 * tasks. The drawing tasks switch between two viewports, the full screen and the application's
 * view, and leave the latter set for whatever draws next.
 */
using Quorvane.Framework;
using Quorvane.Ui;

namespace Quorvane.App;

// The application's share of every frame: before and after whatever the scene does.
public partial class ApMain
{
    private const int kFontCapacity = 8;

    private const int kTouchRingSegments = 32;
    private const float kTouchRingRadius = 16;
    /// <summary>
    /// One entry for each touch slot; DrawTouches uses the slot as index, so a new slot needs a new
    /// entry.
    /// </summary>
    private static readonly float[] kTouchRingAlphas = [0.6f, 0.35f];

    private static readonly Color4f kSpinnerColor = new(0.1f, 0.55f, 0.72f);

    /// <summary>Whether the screen is cleared before each frame. A play, which covers it, switches this off.</summary>
    public bool IsClearBuffer = true;

    private readonly GeCamera m_camera = new(SysScreen.kAppViewSize);
    private GeFontUnicode? m_font;
    /// <summary>
    /// Starts at 0 with each run, unlike PlayTime, against which the saved bonus times are
    /// measured.
    /// </summary>
    private uint m_uptimeFrame;

    /// <summary>What the screen is cleared to. Each scene brings its own.</summary>
    public Color4f ClearColor
    {
        get => VcgMain.ClearColor;
        set => VcgMain.ClearColor = value;
    }

    /// <summary>Frames since the application started.</summary>
    public uint GetUptimeFrame() => m_uptimeFrame;

    /// <summary>Begins to take part in the frames.</summary>
    public void Start()
    {
        AddTask(SysTaskOrder.kUpdateApp, VcgTaskAttr.kUpdate, "ApMain::updateTask", UpdateTask);
        AddTask(SysTaskOrder.kBeginDrawing, VcgTaskAttr.kDraw, "ApMain::preDrawTask", PreDrawTask);
        AddTask(SysTaskOrder.kEndDrawing, VcgTaskAttr.kDraw, "ApMain::postDrawTask", PostDrawTask);
    }

    /// <summary>Draws to the screen again, and to all of it.</summary>
    public void RestoreRenderTarget()
    {
        // For use after drawing into another target. The viewport is set too, because the one for
        // that target would otherwise stay in force.
        VcgDraw.BindFrameBuffer(VcgMain.GetDefaultFrameBuffer());
        SetFullScreenViewport();
    }

    private static void AddTask(uint priority, VcgTaskAttr attr, string name, Action method) =>
        VcgMain.AddTask(new VcgTaskSimple(priority, attr | VcgTaskAttr.kSystem, name, method));

    private static void SetFullScreenViewport() => VcgDraw.SetViewport(Vec2f.Zero, VcgMain.GetScreenSize());

    private void UpdateTask()
    {
        // Both counters go up by one per call, whatever time has really passed, so they count
        // frames and not seconds.
        PlayTime++;
        m_uptimeFrame++;
        SysTransition.Instance.Update(1);
        SysUIActivityIndicator.Update(1);
        // Comes before the alerts are updated, so that a new alert gets its first update in the
        // same frame.
        TellSaveNotice();
        SysUISystemAlert.Update();
    }

    private static void TellSaveNotice()
    {
        // Asked in every frame; kNone is the usual answer and ends the method before any text is
        // looked up.
        SysSaveNotice notice = SysSave.TakeNotice();
        if (notice == SysSaveNotice.kNone) return;
        string key = notice switch
        {
            SysSaveNotice.kRecovered => "Save_Recovered",
            SysSaveNotice.kNotWritten => "Save_NotWritten",
            SysSaveNotice.kUnreadable => "Save_Unreadable",
            _ => "Save_Lost",
        };
        SysUISystemAlert.ShowAlert(CmnLocalization.GetStringMenu("Save_Title"), CmnLocalization.GetStringMenu(key));
    }

    private void PreDrawTask()
    {
        VcgDraw.BindFrameBuffer(VcgMain.GetDefaultFrameBuffer());
        // Without clearing, the scene has to cover every pixel itself, or the contents of an
        // earlier frame can show through.
        if (IsClearBuffer)
        {
            SetFullScreenViewport();
            VcgDraw.ClearBuffer(isColor: true, isDepth: true, ClearColor);
        }
        VcgDraw.SetViewport(ApScreen.Instance.GetAppViewViewport());
        // A scissor left on by the previous frame would cut off parts of this one.
        VcgDraw.SetScissor(false);
    }

    private void PostDrawTask()
    {
        // The scene may have left its own camera and scissor behind; the overlays need the
        // application's.
        m_camera.ApplyCamera();
        VcgDraw.SetScissor(false);
        SetFullScreenViewport();
        // From here on, later means on top: the transition covers the scene, the activity
        // indicator and touch rings lie over it, and alerts cover everything.
        SysTransition.Instance.Draw();
        DrawActivity();
        if (IsDispTouch) DrawTouches();
        // Alerts are laid out in the application's view, not the full screen.
        VcgDraw.SetViewport(ApScreen.Instance.GetAppViewViewport());
        if (m_font != null) SysUISystemAlert.Draw(m_font);
    }

    private void DrawActivity() => SysUIActivityIndicator.Draw(
        new Rect4f(0, 0, SysScreen.kAppViewSize.X, SysScreen.kAppViewSize.Y), m_font, SysScreen.GetAspectScale(), kSpinnerColor);

    private static void DrawTouches()
    {
        for (VcgEventMouse slot = 0; slot < VcgEventMouse.kNum; slot++)
        {
            if (!VcgEvent.IsTouch(slot)) continue;
            Vector2 pos = SysScreen.ScreenToFullScreenAppViewPos(VcgEvent.GetPos(slot));
            uint color = new Color4f(1, 1, 1, kTouchRingAlphas[(int)slot]).ToU32();
            VcgPrimitive.SetState();
            GeGraphicsUtil.DrawCircleLineAs(kTouchRingSegments, new Point3f(pos.X, pos.Y, 0), kTouchRingRadius, color);
            // A second circle, one unit smaller, makes the line look thicker: radius 16 and 15.
            GeGraphicsUtil.DrawCircleLineAs(kTouchRingSegments, new Point3f(pos.X, pos.Y, 0), kTouchRingRadius - 1, color);
        }
    }
}
