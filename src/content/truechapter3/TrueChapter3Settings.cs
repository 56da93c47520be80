namespace Quorvane.Content;

/// <summary>How the stages of the third true chapter begin: the belt lies in white light, and craft throw hard shadows on it.</summary>
internal static class TrueChapter3Settings
{
    [LevelScript(TrueChapter3Levels.kFolder + "_stageT301_310_settings_color")]
    public static void Color(StageScore stage) => Light(stage, TrueChapter3Moods.White);

    [LevelScript(TrueChapter3Levels.kFolder + "_stageT301_310_settings00")]
    public static void Over(StageScore stage) => Chapter3Views.Over.Write(stage.Settings());

    /// <summary>Low along the belt.</summary>
    [LevelScript(TrueChapter3Levels.kFolder + "_stageT301_310_settings_3d_2")]
    public static void Along(StageScore stage) => Chapter3Views.Along.Write(stage.Settings().ScrollSpeed(2f));

    /// <summary>Between its edges.</summary>
    [LevelScript(TrueChapter3Levels.kFolder + "_stageT301_310_settings_3d_1")]
    public static void Through(StageScore stage) => Chapter3Views.Through.Write(stage.Settings().ScrollSpeed(2f));

    [LevelScript(TrueChapter3Levels.kFolder + "_stageT301_310_settings01")]
    public static void Start(StageScore stage) => stage.Settings().Music("TRUE_03").PlayerIn();

    public static void Light(StageScore stage, StageLook look) =>
        look.Write(stage.Settings().Shadow(true).ScrollSpeed(1.5f));
}
