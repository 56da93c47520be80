namespace Quorvane.Core;

public static class VclVideoView
{
    /// <summary>The game ships no movies, so there is nothing to show: the call returns at once.</summary>
    public static void PlayFullScreenMovie(string? path)
    {
    }
}
