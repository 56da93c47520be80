/*
 * Shows a shade over a given rectangle, with a line of text and a spinner on top. All state is
 * static, so there is one indicator for the whole program. Show and Hide only switch it; Update
 * advances the clock that the spinner's size and angles are computed from, and Draw does nothing
 * while it is hidden.
 */
using Quorvane.Framework;

namespace Quorvane.Ui;

/// <summary>Darkens every screen while something slow goes on. The application updates and draws it.</summary>
public static class SysUIActivityIndicator
{
    private const float kTextHeight = 16;

    private static readonly Color4f s_shade = new(0f, 0.7f);

    private static float s_time;
    private static string? s_text;

    public static bool IsDrawSpinner { get; set; } = true;

    public static bool IsShowing { get; private set; }

    /// <summary>
    /// Calling it while already showing replaces the text and starts the spinner afresh. Calls are
    /// not counted, so a single Hide ends them all.
    /// </summary>
    public static void Show(string? text)
    {
        IsShowing = true;
        s_time = 0;
        s_text = text;
    }

    public static void Hide() => IsShowing = false;

    public static void Update(float elapsed)
    {
        if (IsShowing) s_time += elapsed;
    }

    public static void Draw(Rect4f screen_rect, GeFontUnicode? font, Vector2 aspect_scale, Color4f spinner_color)
    {
        if (!IsShowing) return;
        Vector2 size = new Vector2(screen_rect.w, screen_rect.h) + new Vector2(2); // nothing shines through at the edges
        Vector2 center = screen_rect.GetCenter();
        VcgPrimitive.DrawRectangle2d(center, size, 0, s_shade);

        // About a twelfth down the rectangle: with a height of 478, size.Y is 480 and the line
        // lies 39 from screen_rect.y. Text and spinner share it.
        float lineY = screen_rect.y + size.Y / 12 - 1;
        if (font != null) DrawText(font, new Vector2(center.X, lineY), aspect_scale);
        if (IsDrawSpinner) DrawSpinner(new Vector2(screen_rect.x + screen_rect.w * 0.1f, lineY), spinner_color);
    }

    private static void DrawText(GeFontUnicode font, Vector2 pos, Vector2 aspectScale)
    {
        font.SetHeight(kTextHeight * aspectScale.Y, 0);
        // Multiplies what the font holds after SetHeight, so the order of these two lines matters.
        font.ScaleX *= aspectScale.X;
        font.Color = Color4f.White;
        font.FontScale = 1;
        font.EnableColorTag = false;
        font.IsDrawShadow = false;
        font.CatCenter(pos, s_text);
        font.DrawAndClear();
    }

    /// <summary>Two squares that breathe and turn against each other.</summary>
    private static void DrawSpinner(Vector2 pos, Color4f color)
    {
        // The side swings between 17.5 and 22.5. At time 0 it is 20, and the squares stand an
        // eighth of a turn apart; the three different factors keep size and angles out of step.
        float side = (VclMath.Sin((int)(s_time * 580)) * 0.125f + 1) * 20;
        int angle0 = (int)(VclMath.Sin((int)(s_time * 307)) * VclMath.kAngle360);
        int angle1 = (int)(VclMath.Cos((int)(s_time * 153)) * VclMath.kAngle360) + VclMath.kAngle90 / 2;
        VcgPrimitive.DrawRectangle2d(pos, new Vector2(side), angle0, color);
        VcgPrimitive.DrawRectangle2d(pos, new Vector2(side), angle1, color);
    }
}
