namespace Quorvane.Game;

/// <summary>The tutorial that a play belongs to. Its scripts talk with it.</summary>
public interface IGmTutorial
{
    /// <summary>What the player just achieved is still on the screen.</summary>
    bool IsWaiting();

    void Notify(int step);
}
