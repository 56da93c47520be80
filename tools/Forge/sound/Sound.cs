namespace Quorvane.Forge;

/// <summary>Makes the game's sounds and music.</summary>
internal static class Sound
{
    public static void Run(string assets) { }

    public static void RunMusic(string assets) { }
}
