/*
 * Draws the paused screen: a mask over everything, then either the open window, the count-down or
 * the menu. DrawTask tests these in the same order as UpdateTask, so that what is seen is also
 * what reacts.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Ui;

namespace Quorvane.Game;

public sealed partial class GmPauseMenu
{
    private const float kMaskAlpha = 0.7f;

    // The bar of the count-down
    private const float kBarFullWait = 15f; // it stays full for the rest
    private static readonly Vector2 kBarCenter = new(160f, 250f);
    private static readonly Vector2 kBarSize = new(200f, 2f);

    private readonly VcgCamera m_camera = new(Vec2f.Zero, SysScreen.kAppViewSize);

    private void DrawTask()
    {
        m_camera.UpdateAndApply();
        // The mask needs the whole screen; the viewport is narrowed to the app view only after it.
        VcgDraw.SetViewport(Vec2f.Zero, VcgMain.GetScreenSize());
        CmnAppearance.DrawMask(kMaskAlpha);
        VcgDraw.SetViewport(ApScreen.Instance.GetAppViewViewport()); // where touches find the buttons
        if ((m_settings ?? m_dialog) is { } window) DrawWindow(window);
        else if (m_resume_wait > 0f) DrawCountDown();
        else if (!IsClose) DrawMenu();
    }

    private void DrawWindow(SysUIDialog window)
    {
        window.Draw();
        GetFontUnicode()!.DrawAndClear();
    }

    private void DrawMenu()
    {
        Draw();
        ApplyWindowScissor();
        m_button_settings.Draw();
        m_button_quit.Draw();
        m_button_restart.Draw();
        m_font.DrawAndClear(VcgBlendMode.kNormal);
        GetFontUnicode()!.DrawAndClear();
        if (VcgGameController.GetCount() > 0) SysGameControllerUtil.DrawSelected(m_selectable[m_select_y]);
        // Left on, the window's scissor would also cut whatever is drawn later.
        VcgDraw.SetScissor(false);
    }

    private void DrawCountDown()
    {
        // The first argument falls from 45 to -15 and is clamped, so the bar is full with 15
        // frames left.
        float rest = VclTimingUtil.CalcEaseInWithClampF(m_resume_wait - kBarFullWait, kResumeWait - kBarFullWait);
        DrawBar(kBarSize.X, Color4f.White);
        // Drawn second, over the white bar, and grows from its centre to the full 200.
        DrawBar(kBarSize.X * (1f - rest), SysUISlider.CmnAppearance.PinColor);
    }

    private static void DrawBar(float width, Color4f color) =>
        VcgPrimitive.DrawRectangle2d(new Point3f(kBarCenter, 0f), kBarSize with { X = width }, 0, color);
}
