namespace Quorvane.Content;

/// <summary>How the stages of the first chapter begin: night over blocks in glass.</summary>
internal static class Chapter1Settings
{
    public static void Color(StageScore stage)
    {
        stage.Settings().Shadow(true).ScrollSpeed(1.5f);
        Chapter1Moods.Night.Write(stage);
    }

    public static void Start(StageScore stage) => stage.Settings().Music("CHAPTER_01").PlayerIn();
}
