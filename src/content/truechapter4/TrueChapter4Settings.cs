using Quorvane.Game;

namespace Quorvane.Content;

/// <summary>How the stages of the fourth true chapter begin: over the same plain, but the sky is white, and the sun lies on it.</summary>
internal static class TrueChapter4Settings
{
    [LevelScript(TrueChapter4Levels.kFolder + "_stageT401_410_settings_color")]
    public static void Color(StageScore stage)
    {
        stage.Settings().Shadow(true);
        (TrueChapter4Moods.WhiteSky with { Place = Vector2.Zero }).Write(stage);
    }

    /// <summary>High, and turned a little toward the sun.</summary>
    [LevelScript(TrueChapter4Levels.kFolder + "_stageT401_410_settings00")]
    public static void Far(StageScore stage) =>
        LookAhead(stage.Settings(), new Point3f(-8f, 40f, -42f), new Point3f(4f, 0f, 50f), speed: 1.5f);

    [LevelScript(TrueChapter4Levels.kFolder + "_stageT401_410_settings01")]
    public static void Start(StageScore stage) => stage.Settings().Music("TRUE_04").PlayerIn();

    /// <summary>So high that the land has no end, and hardly moves.</summary>
    [LevelScript(TrueChapter4Levels.kFolder + "_stageT401_410_settings_3d")]
    public static void High(StageScore stage)
    {
        Color(stage);
        TrueChapter4Moods.NoHorizon.Write(stage);
        LookAhead(stage, new Point3f(0f, 62f, -26f), new Point3f(0f, 0f, 26f), speed: 0.4f);
    }

    /// <summary>The ship leans away from the light.</summary>
    [LevelScript(TrueChapter4Levels.kFolder + "_stageT401_410_settings_3d_2")]
    public static void Banked(StageScore stage)
    {
        Color(stage);
        TrueChapter4Moods.Steel.Write(stage);
        LookAhead(stage, new Point3f(0f, 44f, -40f), new Point3f(0f, 0f, 46f), speed: 2f, roll: 12f);
    }

    /// <summary>Low, where the shadows are long.</summary>
    [LevelScript(TrueChapter4Levels.kFolder + "_stageT401_410_settings_3d_3")]
    public static void Low(StageScore stage)
    {
        Color(stage);
        LookAhead(stage, new Point3f(6f, 28f, -34f), new Point3f(-4f, 0f, 42f), speed: 2.5f);
    }

    /// <summary>The places of the other chapter, raised out of their water or sunk into it, and moved aside.</summary>
    public static void MoveLand(StageScore stage, float up, float right = 0f, float over = 0f) =>
        stage.Cubes(cubes => cubes.Offset(right, up).Over(over));

    /// <summary>From so high that the whole shape on the ground can be seen.</summary>
    public static void LookDown(StageScore stage, float roll = 0f) => stage.Camera(
        GmStage3dDrawType.kCubeArt, new Point3f(8f, 70f, -32f), new Point3f(-5f, 0f, 28f), roll);

    private static void LookAhead(StageScore stage, Point3f eye, Point3f lookAt, float speed, float roll = 0f) => stage
        .ScrollSpeed(speed)
        .Camera(GmStage3dDrawType.kCubeArt, eye, lookAt, roll);
}
