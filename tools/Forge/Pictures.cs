namespace Quorvane.Forge;

/// <summary>Draws all pictures of the game.</summary>
internal static class Pictures
{
    public static void Run(string assets) { }
}
