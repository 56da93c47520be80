using Quorvane.Game;

namespace Quorvane.Content;

/// <summary>How the flights over the outskirts of the town begin.</summary>
internal static class PreChapter2Settings
{
    public const float kScrollSpeed = 2f * GmStageMapData.kChipSize / StageScore.kBar; // two chips a bar

    [LevelScript(PreChapter2Levels.kFolder + "_stageP201_210_settings_color")]
    public static void Color(StageScore stage)
    {
        stage.Settings().Shadow(true).ScrollSpeed(kScrollSpeed);
        PreChapter2Moods.Canal.Write(stage);
    }

    [LevelScript(PreChapter2Levels.kFolder + "_stageP201_210_settings00")]
    public static void Start(StageScore stage) => stage.Settings().Music("PRE_02").PlayerIn();
}
