using Quorvane.Game;

namespace Quorvane.Content;

/// <summary>How the first flights of a newcomer begin.</summary>
internal static class PreChapter1Settings
{
    private const float kScrollSpeed = 2f * GmStageMapData.kChipSize / StageScore.kBar; // two chips a bar

    public static void Color(StageScore stage)
    {
        stage.Settings().Shadow(true).ScrollSpeed(kScrollSpeed);
        PreChapter1Moods.ClearNight.Write(stage);
    }

    public static void Start(StageScore stage) => stage.Settings().Music("PRE_01").PlayerIn();
}
