namespace Quorvane.Game;

// Holding a special back doesn't raise its level yet.
public sealed partial class GmPlayer
{
    /// <summary>How long the special button has been held to raise the level.</summary>
    public float GetSpLvUpTime() => 0;

    public int GetSpLevel() => 0;
}
