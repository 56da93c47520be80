/*
 * Builds the list of scenery pages: one for each chapter and true chapter, then single kinds of
 * scenery. Place uses a finished StageLook, while Lines and Flat start from a plain background in
 * the colours of the first chapter. Nothing is applied to a stage here: each helper wraps its
 * changes in a delegate that SceneryPage runs during Setup.
 */
using Quorvane.App;
using Quorvane.Content;
using Quorvane.Game;

namespace Quorvane.Playtest;

/// <summary>Every place of the game, and every other kind of scenery.</summary>
public static class SceneryPages
{
    private static readonly StageLook s_night = StageLooks.Chapters[0];

    /// <summary>
    /// Each read builds a new set of pages. The chapter looks need at least five entries, because
    /// the rings page takes index 4.
    /// </summary>
    public static IEnumerable<GalleryPage> All =>
    [
        .. StageLooks.Chapters.Select((look, i) => Place($"Chapter {i + 1}", ApGameMode.kChapter, i, look)),
        .. StageLooks.TrueChapters.Select((look, i) => Place($"True chapter {i + 1}", ApGameMode.kTrueChapter, i, look)),
        Place("Rings", ApGameMode.kChapter, 4, StageLooks.Chapters[4] with { Kinds = GmStageDrawTypeFlag.kHexRing3D }),
        Lines("Flat grid", GmStageDrawTypeFlag.kGrid2D),
        Lines("Grids along both sides", GmStageDrawTypeFlag.kGridBothSide2D),
        Lines("Grid along the left side", GmStageDrawTypeFlag.kGridLeftSide2D),
        Lines("Floor of lines", GmStageDrawTypeFlag.kGrid3D),
        Lines("Tube of wire", GmStageDrawTypeFlag.kTubeLine3D),
        Flat("Clouds and gates", AddClouds),
        Flat("Map chips", AddChips),
    ];

    /// <summary>
    /// The chapter counts from zero, although the titles count from one. Passing look.Apply as a
    /// delegate delays it until a stage exists.
    /// </summary>
    private static SceneryPage Place(string title, ApGameMode mode, int chapter, StageLook look) =>
        new(title, ApDefinition.GetFirstStageInChapter(chapter, mode), look.Apply);

    /// <summary>
    /// Goes through Flat, so the background and default grid colour are in place before this draw
    /// type and its own fainter line colour are set.
    /// </summary>
    private static SceneryPage Lines(string title, GmStageDrawTypeFlag kind) => Flat(title, stage =>
    {
        stage.SetDrawType(kind, 0f);
        stage.ChangeGridColor(s_night.Lines with { a = 0.4f }, 0f, 0f, kind);
        stage.Stage3D.SetCameraEye(GmStage3dDrawType.kGridArt, new Point3f(0f, 0f, -200f), 0f); // as high as a ship flies
    });

    private static SceneryPage Flat(string title, Action<GmStage> arrange) =>
        new(title, ApDefinition.GetFirstStage(ApGameMode.kChapter), stage =>
        {
            stage.ChangeBgColor(s_night.Top, s_night.Bottom, 0f, 0f);
            stage.ChangeGridColor(GmStageDrawType.kGrid2D, s_night.Lines, 0f, 0f);
            // Runs last, so a page can override the common colours above.
            arrange(stage);
        });

    private static void AddClouds(GmStage stage)
    {
        AddLayer(stage, GmStageLayerType.kNormal0, texture: 0, new Color4f(0.3f, 0.4f, 0.8f, 0.3f), speed: 0.3f);
        // This layer moves faster than the first, 1 against 0.3, which separates the two in depth.
        // The returned layer is used to open it.
        AddLayer(stage, GmStageLayerType.kNormal1, texture: 3, new Color4f(0.2f, 0.5f, 0.7f, 0.5f), speed: 1f).OpenVertically(420f);
    }

    private static void AddChips(GmStage stage)
    {
        AddLayer(stage, GmStageLayerType.kMap, texture: 3, new Color4f(0.12f, 0.3f, 0.42f), speed: 1f);
        // Letters become chip numbers counted from 1, so 'a' is 1 and 'q' is 17. Each of the 20
        // strings has five characters; keep that width when editing.
        stage.Map.AddMapData(
            new GmStageMapData(LevelMaps.Draw(
                static letter => (GmMapChipType)(letter - 'a' + 1),
                "ab  a", "c   d", "qq ss", "e   b", "aa  c", "  tu ", "b   a", "cc qq", "s   e", "ab  a", "aa bc", "a   a", "ss qq",
                "b   e", "cc  d", "a   a", "aa ss", "e   c", "ab cd", "qs tu")),
            isDummy: false);
        // Chosen after AddMapData, which has to supply the map first.
        stage.Map.ChangeMap(0);
    }

    private static GmStageLayer AddLayer(GmStage stage, GmStageLayerType type, int texture, Color4f color, float speed)
    {
        // The null-forgiving mark only quiets the compiler: a type without a layer would fail at
        // the next line.
        GmStageLayer layer = stage.GetLayer(type)!;
        layer.Enable = true;
        layer.Speed = new Vector2(0f, speed);
        stage.SetLayerTexture(type, texture);
        stage.SetLayerColor(type, color);
        stage.SetLayerColor2(type, color);
        return layer;
    }
}
