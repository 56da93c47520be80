namespace Quorvane.Content;

/// <summary>How the stages of the first chapter begin: night over blocks in glass.</summary>
internal static class Chapter1Settings
{
    [LevelScript(Chapter1Levels.kFolder + "_stage101_110_settings_color")]
    public static void Color(StageScore stage)
    {
        stage.Settings().Shadow(true).ScrollSpeed(1.5f);
        Chapter1Moods.Night.Write(stage);
    }

    [LevelScript(Chapter1Levels.kFolder + "_stage101_110_settings00")]
    public static void Start(StageScore stage) => stage.Settings().Music("CHAPTER_01").PlayerIn();
}
