namespace Quorvane.Content;

/// <summary>How the first flights of a newcomer begin.</summary>
internal static class PreChapter1Settings
{
    /// <summary>At this speed the ground moves on by two chips a bar.</summary>
    public const float kScrollSpeed = 1.5f;

    public static void Color(StageScore stage)
    {
        stage.Settings().Shadow(true).ScrollSpeed(kScrollSpeed);
        PreChapter1Moods.ClearNight.Write(stage);
    }

    public static void Start(StageScore stage) => stage.Settings().Music("PRE_01").PlayerIn();
}
