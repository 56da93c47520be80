using Quorvane.Game;

namespace Quorvane.Content;

/// <summary>How the flights into the haze before the belt begin.</summary>
internal static class PreChapter3Settings
{
    private const float kScrollSpeed = 2f * GmStageMapData.kChipSize / StageScore.kBar; // two chips a bar

    [LevelScript(PreChapter3Levels.kFolder + "_stageP301_310_settings_color")]
    public static void Color(StageScore stage)
    {
        stage.Settings().Shadow(true);
        PreChapter3Moods.Haze.Write(stage);
    }

    /// <summary>High over the belt.</summary>
    [LevelScript(PreChapter3Levels.kFolder + "_stageP301_310_settings00")]
    public static void Fly(StageScore stage) => stage.Settings().ScrollSpeed(kScrollSpeed).Camera(
        GmStage3dDrawType.kCubeArt, eye: new Point3f(0f, 78f, -12f), lookAt: new Point3f(0f, 0f, 30f));

    [LevelScript(PreChapter3Levels.kFolder + "_stageP301_310_settings01")]
    public static void Start(StageScore stage) => stage.Settings().Music("PRE_03").PlayerIn();
}
