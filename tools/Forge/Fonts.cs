namespace Quorvane.Forge;

/// <summary>Makes the game's font textures.</summary>
internal static class Fonts
{
    public static void Run(string assets) { }
}
