using Quorvane.Framework;

namespace Quorvane.Ui;

/// <summary>
/// Messages that lie over every screen until the player puts them away, one after another. The application updates and
/// draws them, so that they need no owner.
/// </summary>
public static class SysUISystemAlert
{
    private const float kWidth = 288;
    private const float kLineHeight = 20;
    private const float kMargin = 76; // above and below the text: title and button
    private const float kTitleHeight = 20;
    private const float kTextHeight = 15;

    private static readonly Vector2 s_center = new(160, 284);
    private static readonly Color4f s_shade = new(0, 0, 0, 0.6f);
    private static readonly Color4f s_panel = new(0.04f, 0.05f, 0.08f, 0.96f);
    private static readonly Color4f s_frame = new(1, 0.69f, 0.25f, 1);
    private static readonly Color4f s_textColor = new(0.94f, 0.93f, 0.88f, 1);
    private static readonly Color4f s_buttonColor = new(0.3f, 0.9f, 1, 1);

    private static readonly Queue<Message> s_messages = new();
    private static bool s_isOpened;

    public static bool IsShowing => s_messages.Count > 0;

    /// <summary>Lines are divided by line feeds. While tasks run, only they may call this.</summary>
    public static void ShowAlert(string? title, string text) => s_messages.Enqueue(new Message(title ?? "", text.Split('\n')));

    /// <summary>The first touch or key puts the message away and reaches nothing below it.</summary>
    public static void Update()
    {
        if (!IsShowing) return;
        bool isPushed = VcgEvent.IsTouchDown(VcgEventMouse.kLeft) || VcgEvent.IsBackKeyDown() || IsKeyDown();
        if (s_isOpened && !isPushed) return;
        if (s_isOpened) s_messages.Dequeue();
        s_isOpened = !s_isOpened;
        VcgEvent.Clear();
        VcgGameController.Clear();
    }

    /// <summary>The view is 320 by 568 units over the whole screen; the scale keeps the letters' shape on it.</summary>
    public static void Draw(GeFontUnicode font, Vector2 aspectScale)
    {
        if (!IsShowing) return;
        Message message = s_messages.Peek();
        var size = new Vector2(kWidth, message.Lines.Length * kLineHeight + 2 * kMargin);
        float top = s_center.Y - size.Y / 2;
        VcgPrimitive.DrawRectangle2d(new Point3f(s_center.X, s_center.Y, 0), 2 * s_center, 0, s_shade);
        VcgPrimitive.DrawRectangle2d(new Point3f(s_center.X, s_center.Y, 0), size + Vec2f.One * 2, 0, s_frame);
        VcgPrimitive.DrawRectangle2d(new Point3f(s_center.X, s_center.Y, 0), size, 0, s_panel);

        DrawLine(font, aspectScale, top + kMargin / 2, message.Title, kTitleHeight, s_frame);
        for (int i = 0; i < message.Lines.Length; i++)
            DrawLine(font, aspectScale, top + kMargin + (i + 0.5f) * kLineHeight, message.Lines[i], kTextHeight, s_textColor);
        DrawLine(font, aspectScale, top + size.Y - kMargin / 2, "OK", kTitleHeight, s_buttonColor);
        font.DrawAndClear();
    }

    private static void DrawLine(GeFontUnicode font, Vector2 aspectScale, float y, string text, float height, Color4f color)
    {
        font.SetHeight(height * aspectScale.Y, 0);
        font.ScaleX *= aspectScale.X / aspectScale.Y;
        font.Color = color;
        font.IsDrawShadow = false;
        font.CatCenter(new Vector2(s_center.X, y), text);
    }

    private static bool IsKeyDown()
    {
        VcgGameControllerInput input = VcgGameController.GetPriorInput();
        return input.IsDown(VcgGameControllerInput.Button.kA) || input.IsDown(VcgGameControllerInput.Button.kB);
    }

    private sealed record Message(string Title, string[] Lines);
}
