using Quorvane.Game;

namespace Quorvane.Content;

/// <summary>How the stages of the fourth chapter begin: over a wide plain, with the horizon ahead.</summary>
internal static class Chapter4Settings
{
    private static readonly Point3f s_farEye = new(0f, 36f, -45f);
    private static readonly Point3f s_farAhead = new(0f, 0f, 58f);

    [LevelScript(Chapter4Levels.kFolder + "_stage401_410_settings_color")]
    public static void Color(StageScore stage)
    {
        stage.Settings().Shadow(true);
        (Chapter4Moods.Clear with { Place = Vector2.Zero }).Write(stage);
    }

    /// <summary>High and calm.</summary>
    [LevelScript(Chapter4Levels.kFolder + "_stage401_410_settings00")]
    public static void Far(StageScore stage) => LookAhead(stage.Settings(), s_farEye, s_farAhead, speed: 1.5f);

    [LevelScript(Chapter4Levels.kFolder + "_stage401_410_settings01")]
    public static void Start(StageScore stage) => stage.Settings().Music("CHAPTER_04").PlayerIn();

    /// <summary>Closer to the ground, at dawn.</summary>
    [LevelScript(Chapter4Levels.kFolder + "_stage401_410_settings_3d")]
    public static void Dawn(StageScore stage)
    {
        Color(stage);
        Chapter4Moods.Dawn.Write(stage);
        LookAhead(stage, new Point3f(0f, 30f, -40f), new Point3f(0f, 0f, 58f), speed: 1.5f);
    }

    /// <summary>The ship leans, and the land lies askew below it.</summary>
    [LevelScript(Chapter4Levels.kFolder + "_stage401_410_settings_3d_2")]
    public static void Banked(StageScore stage)
    {
        Color(stage);
        Chapter4Moods.Thunder.Write(stage);
        LookAhead(stage, new Point3f(0f, 44f, -40f), new Point3f(0f, 0f, 46f), speed: 2f, roll: -10f);
    }

    /// <summary>Low and fast.</summary>
    [LevelScript(Chapter4Levels.kFolder + "_stage401_410_settings_3d_3")]
    public static void Low(StageScore stage)
    {
        Color(stage);
        stage.ScrollSpeed(3f);
        LookLow(stage);
    }

    /// <summary>Also after something has bent the view.</summary>
    public static void LookLow(StageScore stage, float over = 0f) => stage.Camera(
        GmStage3dDrawType.kCubeArt, new Point3f(0f, 26f, -34f), new Point3f(0f, 0f, 44f), roll: 0f, over: (ushort)over);

    /// <summary>From so high that the whole shape on the ground can be seen.</summary>
    public static void LookDown(StageScore stage, float roll = 0f) => stage.Camera(
        GmStage3dDrawType.kCubeArt, new Point3f(0f, 62f, -34f), new Point3f(0f, 0f, 24f), roll);

    /// <summary>Between the two: the shape lies before the ship, and the horizon behind it.</summary>
    public static void LookOver(StageScore stage) => stage.Camera(
        GmStage3dDrawType.kCubeArt, new Point3f(0f, 50f, -42f), new Point3f(0f, 0f, 38f), roll: 0f);

    private static void LookAhead(StageScore stage, Point3f eye, Point3f lookAt, float speed, float roll = 0f) => stage
        .ScrollSpeed(speed)
        .Camera(GmStage3dDrawType.kCubeArt, eye, lookAt, roll);
}
