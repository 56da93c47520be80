/*
 * Draws a slider as four layers: the bar, its outline and marks, the pin, and the pin's outline.
 * DrawAll keeps that order, so the pin covers the bar. Each layer sets the drawing state itself
 * and can be called alone.
 */
using Quorvane.Framework;

namespace Quorvane.Ui;

// In layers, so that a window can draw the same layer of all its sliders together.
public partial class SysUISlider
{
    private const float kRulerHeight = 0.25f; // of the pin, above and below the bar
    private const float kSideRulerHeight = 0.35f;

    public void DrawAll()
    {
        DrawBase();
        DrawBaseLine();
        DrawPinBase();
        DrawPinLine();
    }

    public void DrawBase()
    {
        VcgPrimitive.SetState();
        // The colour changes at the pin's middle: with Left 0, width 200 and the pin at 50, the
        // filled part is 50 wide around 25 and the empty one 150 wide around 125.
        float filled = m_pin_pos.X - Left;
        float empty = Size.X - filled;
        VcgPrimitive.DrawRectangle2dAs(
            new Vector2(m_pin_pos.X - filled / 2, Pos.y), new Vector2(filled, Size.Y), 0, BarColorFill);
        VcgPrimitive.DrawRectangle2dAs(
            new Vector2(m_pin_pos.X + empty / 2, Pos.y), new Vector2(empty, Size.Y), 0, BarColorEmpty);
    }

    public void DrawBaseLine()
    {
        VcgPrimitive.SetState();
        GeGraphicsUtil.DrawRectLineAs(new Point3f(Pos, 0), Size, 0, BarLineColor);
        if (RulerSteps != null) DrawRulerSteps(RulerSteps);
        if (!SideRuler) return;
        DrawMark(Left, kSideRulerHeight);
        DrawMark(Left + Size.X, kSideRulerHeight);
    }

    public void DrawPinBase()
    {
        VcgPrimitive.SetState();
        VcgPrimitive.DrawRectangle2dAs(m_pin_pos, PinSize, 0, PinColor);
    }

    public void DrawPinLine()
    {
        VcgPrimitive.SetState();
        GeGraphicsUtil.DrawRectLineAs(m_pin_pos, PinSize, 0, PinLineColor);
    }

    /// <summary>The ends have marks of their own.</summary>
    private void DrawRulerSteps(int[] steps)
    {
        // The number of the last step: 0 to 1 by 0.25 gives 4, so step 1 stands a quarter along.
        // When it is 0, no step passes the test and nothing is divided by it.
        int last = (int)((MaxValue - MinValue) / Step + 1) - 1;
        foreach (int step in steps)
            if (step > 0 && step < last) DrawMark(Left + Size.X / last * step, kRulerHeight);
    }

    private void DrawMark(float x, float height) => VcgDrawUtil.DrawLineVertex2d(
        x, Pos.y - PinSize.Y * height, x, Pos.y + PinSize.Y * height, 0, RulerColor);
}
