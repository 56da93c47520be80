using Quorvane.Game;

namespace Quorvane.Content;

/// <summary>How the stages of the first true chapter begin: a low sun, and shadows that arrive before their craft.</summary>
internal static class TrueChapter1Settings
{
    private const string kMusic = "TRUE_01";

    [LevelScript(TrueChapter1Levels.kFolder + "_stageT101_110_settings_color")]
    public static void Color(StageScore stage) => Light(stage, TrueChapter1Moods.Morning);

    [LevelScript(TrueChapter1Levels.kFolder + "_stageT101_110_settings00")]
    public static void Start(StageScore stage) => stage.Settings().Music(kMusic).PlayerIn();

    /// <summary>From the sixth stage on the ship flies low over the roofs, and looks along them.</summary>
    [LevelScript(TrueChapter1Levels.kFolder + "_stageT101_110_settings_3d")]
    public static void Roofs(StageScore stage)
    {
        Light(stage, TrueChapter1Moods.Morning);
        stage.Camera(GmStage3dDrawType.kCubeArt, eye: new Point3f(0f, 56f, -30f), lookAt: new Point3f(0f, 0f, 30f));
    }

    public static void Light(StageScore stage, StageLook look)
    {
        stage.Settings().Shadow(true).ScrollSpeed(2f);
        look.Write(stage);
    }
}
