using Quorvane.Game;

namespace Quorvane.Content;

/// <summary>How the stages of the first chapter begin: night over blocks in glass.</summary>
internal static class Chapter1Settings
{
    private const float kAhead = 56f; // behind the first rows nothing is drawn

    /// <summary>From straight above, as high as it takes for the ground to move on the screen with all that stands on it.</summary>
    public static void LookDown(StageScore stage, float roofs, ushort over = 0) => stage.Camera(
        GmStage3dDrawType.kCubeArt, eye: new Point3f(0f, 70f + roofs, kAhead), lookAt: new Point3f(0f, roofs, kAhead + 6f), over: over);

    [LevelScript(Chapter1Levels.kFolder + "_stage101_110_settings_color")]
    public static void Color(StageScore stage)
    {
        stage.Settings().Shadow(true).ScrollSpeed(1.5f);
        Chapter1Moods.Night.Write(stage);
    }

    [LevelScript(Chapter1Levels.kFolder + "_stage101_110_settings00")]
    public static void Start(StageScore stage) => stage.Settings().Music("CHAPTER_01").PlayerIn();

    /// <summary>From the sixth stage on the ship flies low, and looks ahead along the streets.</summary>
    [LevelScript(Chapter1Levels.kFolder + "_stage101_110_settings_3d")]
    public static void Streets(StageScore stage)
    {
        stage.Settings().Shadow(true).ScrollSpeed(2f);
        Chapter1Moods.Street.Write(stage);
        stage.Camera(GmStage3dDrawType.kCubeArt, eye: new Point3f(0f, 52f, -34f), lookAt: new Point3f(0f, 0f, 34f));
    }
}
