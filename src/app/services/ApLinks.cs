namespace Quorvane.App;

/// <summary>Pages about the game and its makers. There are none yet; buttons that lead to one are only shown when there is.</summary>
public static class ApLinks
{
    /// <summary>What others write about the game.</summary>
    public static string HashtagPage { get; set; } = "";

    /// <summary>At most four.</summary>
    public static ApLink[] Developer { get; set; } = [];
}
