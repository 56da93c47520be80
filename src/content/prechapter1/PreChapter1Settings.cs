/*
 * Opens each stage of the first pre-chapter with two scripts: Color sets shadow, scroll speed and
 * the ClearNight look, then Start sets the music and calls the player in.
 */
using Quorvane.Game;

namespace Quorvane.Content;

/// <summary>How the first flights of a newcomer begin.</summary>
internal static class PreChapter1Settings
{
    private const float kScrollSpeed = 2f * GmStageMapData.kChipSize / StageScore.kBar; // two chips a bar

    [LevelScript(PreChapter1Levels.kFolder + "_stageP101_110_settings_color")]
    public static void Color(StageScore stage)
    {
        // StageP102 and StageP103 write their own look over ClearNight.
        stage.Settings().Shadow(true).ScrollSpeed(kScrollSpeed);
        PreChapter1Moods.ClearNight.Write(stage);
    }

    [LevelScript(PreChapter1Levels.kFolder + "_stageP101_110_settings00")]
    public static void Start(StageScore stage) => stage.Settings().Music("PRE_01").PlayerIn();
}
