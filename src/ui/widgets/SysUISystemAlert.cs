using Quorvane.App;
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
    private const float kTitleHeight = 18;
    private const float kTextHeight = 15;

    private static readonly Queue<Message> s_messages = new();
    private static bool s_isOpened;
    private static SysUIButton? s_button;

    public static bool IsShowing => Count > 0;

    /// <summary>Messages that the player hasn't put away yet.</summary>
    internal static int Count => s_messages.Count;

    /// <summary>Lines are divided by line feeds. While tasks run, only they may call this.</summary>
    public static void ShowAlert(string? title, string text, Action? onClose = null) =>
        s_messages.Enqueue(new Message(title ?? "", text.Split('\n'), onClose));

    /// <summary>A touch or one of the keys for yes and no puts the message away. No key reaches what lies below it.</summary>
    public static void Update()
    {
        if (!IsShowing) return;
        bool isPushed = VcgEvent.IsTouchDown(VcgEventMouse.kLeft) || VcgEvent.IsBackKeyDown() || IsKeyDown();
        if (s_isOpened && !isPushed)
        {
            if (VcgGameController.GetPriorInput().IsAnyHeld) VcgGameController.Clear(); // always, it would swallow the next press
            return;
        }
        if (s_isOpened) s_messages.Dequeue().OnClose?.Invoke();
        s_button = null; // the language may change between two messages
        s_isOpened = !s_isOpened;
        VcgEvent.Clear();
        VcgGameController.Clear();
    }

    public static void Draw(GeFontUnicode font)
    {
        if (!IsShowing) return;
        Message message = s_messages.Peek();
        Vector2 center = SysScreen.kAppViewCenter;
        var size = new Vector2(kWidth, message.Lines.Length * kLineHeight + 2 * kMargin);
        CmnAppearance.DrawMask();
        CmnAppearance.DrawPolyBase(
            center, size, CmnAppearance.kDialogBaseColor, CmnAppearance.kWindowFrameColor0, CmnAppearance.kWindowFrameColor1, false);

        float top = center.Y - size.Y / 2;
        font.SetHeight(kTitleHeight, 0);
        CmnAppearance.DrawString(
            font, new Vector2(center.X, top + kMargin / 2), message.Title, CmnAppearance.kTermColor, CmnAppearance.kTermColorShadow);
        font.SetHeight(kTextHeight, 0);
        for (int i = 0; i < message.Lines.Length; i++)
            CmnAppearance.Instance.DrawString(font, new Vector2(center.X, top + kMargin + (i + 0.5f) * kLineHeight), message.Lines[i]);
        s_button ??= CmnAppearance.ButtonForDialog(font);
        s_button.Pos = new Vector2(center.X, top + size.Y - kMargin / 2);
        s_button.Draw();
        font.DrawAndClear();
    }

    private static bool IsKeyDown()
    {
        VcgGameControllerInput input = VcgGameController.GetPriorInput();
        return input.IsDown(VcgGameControllerInput.Button.kA) || input.IsDown(VcgGameControllerInput.Button.kB);
    }

    private sealed record Message(string Title, string[] Lines, Action? OnClose);
}
