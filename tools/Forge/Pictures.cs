/*
 * Collects the pictures from the classes that draw them and writes them below the assets folder.
 * Those packed together go through Atlas.Save, which replaces the atlas folder of that name;
 * backdrops and stage tiles are saved as single files. The dot layouts are written last, into a
 * folder of their own.
 */
namespace Quorvane.Forge;

/// <summary>
/// Draws all pictures of the game. Pictures that are drawn in one go must share one page; the atlases here keep them together.
/// </summary>
internal static class Pictures
{
    /// <summary>
    /// Pictures beyond this height go onto a second page without an error, which would break the
    /// sharing, so watch it when adding to the common atlas.
    /// </summary>
    private const int kCommonPageHeight = 2048;

    public static void Run(string assets)
    {
        string image = Path.Combine(assets, "Image"), game = Path.Combine(image, "Game"), menu = Path.Combine(image, "Menu");
        // The number at the end is the page width; a narrower page makes more and shorter rows.
        Atlas.Save(Path.Combine(game, "ships"), [.. Ships.Pictures], 1056);
        Atlas.Save(Path.Combine(game, "enemies"), [.. Enemies.Bodies]);
        Atlas.Save(Path.Combine(game, "enemy_outlines"), [.. Enemies.Outlines]);
        Atlas.Save(Path.Combine(game, "ply_blts"), [.. PlayerShots.Pictures], 1060);
        Atlas.Save(Path.Combine(game, "emy_blts"), [.. EnemyShots.Pictures, .. Beams.Pictures], 1060);
        Atlas.Save(Path.Combine(game, "glows"), [.. Glows.Pictures], 1036);
        Atlas.Save(Path.Combine(game, "items"), [.. Items.Pictures]);
        Atlas.Save(Path.Combine(game, "particles"), [.. Particles.Pictures], 528);
        // With no gap the cubes lie edge to edge and at the very edge of the page.
        Atlas.Save(Path.Combine(game, "cubes"), [.. Tiles.Cubes], gap: 0);
        Atlas.Save(Path.Combine(image, "common"), [.. Hud.Pictures, .. Buttons.Pictures, .. MenuPictures.Pictures, .. BossPanels.Pictures], pageHeight: kCommonPageHeight);
        Atlas.Save(Path.Combine(menu, "tutorial"), [.. Tutorial.Pictures]);
        foreach (var picture in Backdrops.Game) picture.Save(game);
        foreach (var picture in Tiles.Stage) picture.Save(Path.Combine(image, "Stage"));
        foreach (var picture in Backdrops.Menu) picture.Save(menu);
        DotLayouts.Save(Path.Combine(assets, "Poly"));
    }
}
