namespace Quorvane.Menu;

/// <summary>The levelling screen.</summary>
public static class MnLevelUp
{
    /// <summary>Nothing leads there before the screen is built.</summary>
    public static bool IsBuilt => false;

    /// <summary>The player comes from the very first tutorial and sees the screen for the first time.</summary>
    public static bool IsFromTutorial1First;
}
