namespace Quorvane.Framework;

/// <summary>Lets a test see all texts of a screen and where they stand. Nobody listens in the game.</summary>
internal static class GeTextWatch
{
    public static Action<string, Rect4f>? Seen { get; set; }

    public static void Report(ReadOnlySpan<char> text, Vector2 pos, Vector2 size, GeFontAlignment alignment, uint color)
    {
        if (ColorU32.AlphaU8(color) == 0) return;
        float left = alignment switch
        {
            GeFontAlignment.kLeft => pos.X,
            GeFontAlignment.kCenter => pos.X - size.X / 2,
            _ => pos.X - size.X,
        };
        Seen?.Invoke(text.ToString(), new Rect4f(left, pos.Y - size.Y / 2, size.X, size.Y));
    }
}
