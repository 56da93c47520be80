/*
 * Opens a stage through small scripts that kStages strings together: first a colour, then the
 * scroll speed, then music and the player's entry. The colour scripts differ only in the look they
 * pass to Light, and the other two are shared between stages. Stages 504 and 505 skip settings00,
 * so no scroll speed is set for them here.
 */
namespace Quorvane.Content;

/// <summary>How the stages of the fifth true chapter begin: under a sun that stands still, each a little nearer to it.</summary>
internal static class TrueChapter5Settings
{
    /// <summary>
    /// StageT509.Depart passes this on too, without running these scripts, so a new track here
    /// changes both.
    /// </summary>
    public const string kMusic = "TRUE_05";

    [LevelScript(TrueChapter5Levels.kFolder + "_stageT501_510_settings_color")]
    public static void Noon(StageScore stage) => Light(stage, TrueChapter5Moods.Noon);

    [LevelScript(TrueChapter5Levels.kFolder + "_stageT501_510_settings_color2")]
    public static void Lake(StageScore stage) => Light(stage, TrueChapter5Moods.Lake);

    [LevelScript(TrueChapter5Levels.kFolder + "_stageT501_510_settings_color3")]
    public static void Towers(StageScore stage) => Light(stage, TrueChapter5Moods.Towers);

    [LevelScript(TrueChapter5Levels.kFolder + "_stageT501_510_settings_color4")]
    public static void Heights(StageScore stage) => Light(stage, TrueChapter5Moods.Heights);

    [LevelScript(TrueChapter5Levels.kFolder + "_stageT501_510_settings00")]
    public static void Descend(StageScore stage) => stage.Settings().ScrollSpeed(2f);

    [LevelScript(TrueChapter5Levels.kFolder + "_stageT501_510_settings01")]
    public static void Start(StageScore stage) => stage.Settings().Music(kMusic).PlayerIn();

    private static void Light(StageScore stage, StageLook look)
    {
        stage.Settings().Shadow(true);
        look.Write(stage);
    }
}
