namespace Quorvane.App;

/// <summary>
/// A picture of the game: one of an atlas, or a texture of its own. Its size in units is that of the stored picture
/// in pixels unless it says otherwise.
/// </summary>
internal sealed record CmnPicture(string? Source, string? Name = null, float Width = 0f, float Height = 0f, bool IsRepeated = false)
{
    public const int kNoDots = -1;

    /// <summary>Which dot layout shows the same outline.</summary>
    public int DotLayout { get; init; } = kNoDots;

    /// <summary>None where the size is the picture's own.</summary>
    public Vector2? Size => Width > 0f ? new Vector2(Width, Height) : null;
}
