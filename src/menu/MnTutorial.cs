namespace Quorvane.Menu;

/// <summary>The lessons.</summary>
public static class MnTutorial
{
    /// <summary>Nothing leads there before the screen is built.</summary>
    public static bool IsBuilt => false;
}
