namespace Quorvane.Game;

/// <summary>The window of a paused play: resume, settings, restart and quit.</summary>
public sealed class GmPauseMenu
{
    public void TearDown()
    {
    }
}
