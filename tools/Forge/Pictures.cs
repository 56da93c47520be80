namespace Quorvane.Forge;

/// <summary>
/// Draws all pictures of the game. Pictures that are drawn in one go must share one page; the atlases here keep them together.
/// </summary>
internal static class Pictures
{
    public static void Run(string assets)
    {
        string game = Path.Combine(assets, "Image", "Game");
        Atlas.Save(Path.Combine(game, "ships"), [.. Ships.Pictures], 1024);
        Atlas.Save(Path.Combine(game, "enemies"), [.. Enemies.Bodies]);
        Atlas.Save(Path.Combine(game, "enemy_outlines"), [.. Enemies.Outlines]);
        DotLayouts.Save(Path.Combine(assets, "Poly"));
    }
}
