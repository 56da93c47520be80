namespace Quorvane.Content;

/// <summary>How the stages of the third chapter begin: violet dark, and a belt of hexagons that leads through it.</summary>
internal static class Chapter3Settings
{
    [LevelScript(Chapter3Levels.kFolder + "_stage301_310_settings_color")]
    public static void Color(StageScore stage)
    {
        stage.Settings().Shadow(true).ScrollSpeed(1.5f);
        Chapter3Moods.Belt.Write(stage);
    }

    /// <summary>High over the belt, which lies aslant below.</summary>
    [LevelScript(Chapter3Levels.kFolder + "_stage301_310_settings00")]
    public static void Over(StageScore stage) => LookFrom(stage.Settings(), Chapter3Views.Over);

    /// <summary>Low along the belt.</summary>
    [LevelScript(Chapter3Levels.kFolder + "_stage301_310_settings_3d_2")]
    public static void Along(StageScore stage) => LookFrom(stage.Settings().ScrollSpeed(2f), Chapter3Views.Along);

    /// <summary>Between its edges.</summary>
    [LevelScript(Chapter3Levels.kFolder + "_stage301_310_settings_3d_1")]
    public static void Through(StageScore stage) => LookFrom(stage.Settings().ScrollSpeed(2f), Chapter3Views.Through);

    [LevelScript(Chapter3Levels.kFolder + "_stage301_310_settings01")]
    public static void Start(StageScore stage) => stage.Settings().Music("CHAPTER_03").PlayerIn();

    private static void LookFrom(StageScore stage, BeltView view) => view.Write(stage);
}
