namespace Quorvane.Ui;

/// <summary>Messages that lie over every screen until the player puts them away, one after another.</summary>
public static class SysUISystemAlert
{
    private static readonly Queue<(string Title, string Text)> s_messages = new();

    public static bool IsShowing => s_messages.Count > 0;

    /// <summary>Main thread.</summary>
    public static void ShowAlert(string? title, string text) => s_messages.Enqueue((title ?? "", text));
}
