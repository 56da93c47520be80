namespace Quorvane.Content;

/// <summary>How the stages of the fifth chapter begin: on stairs of stone, each a little later in the evening.</summary>
internal static class Chapter5Settings
{
    [LevelScript(Chapter5Levels.kFolder + "_stage501_510_settings_color")]
    public static void Evening(StageScore stage) => Light(stage, Chapter5Moods.Evening);

    [LevelScript(Chapter5Levels.kFolder + "_stage501_510_settings_color2")]
    public static void Dusk(StageScore stage) => Light(stage, Chapter5Moods.Dusk);

    [LevelScript(Chapter5Levels.kFolder + "_stage501_510_settings_color3")]
    public static void Embers(StageScore stage) => Light(stage, Chapter5Moods.Embers);

    [LevelScript(Chapter5Levels.kFolder + "_stage501_510_settings_color4")]
    public static void Night(StageScore stage) => Light(stage, Chapter5Moods.Night);

    /// <summary>At the pace of somebody who climbs.</summary>
    [LevelScript(Chapter5Levels.kFolder + "_stage501_510_settings00")]
    public static void Climb(StageScore stage) => stage.Settings().ScrollSpeed(1.5f);

    [LevelScript(Chapter5Levels.kFolder + "_stage501_510_settings01")]
    public static void Start(StageScore stage) => stage.Settings().Music("CHAPTER_05").PlayerIn();

    private static void Light(StageScore stage, StageLook look)
    {
        stage.Settings().Shadow(true);
        look.Write(stage);
    }
}
