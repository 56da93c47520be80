namespace Quorvane.Content;

/// <summary>How stages with a boss begin and end, whichever chapter they belong to.</summary>
internal static class BossStages
{
    private const int kFadeFrames = 40;

    /// <summary>The ship flies in as always; then the music dies, and the alarm is all that is heard.</summary>
    [LevelScript("stage_warning_boss")]
    public static void Warn(StageScore stage)
    {
        stage.StoreBackground();
        stage.Bar(1).Banner();
        stage.Bar(2).StopMusic(fadeOut: kFadeFrames);
        stage.Bar(2, beat: 3f).BossWarning();
        stage.Bar(5, beat: 4f).End();
    }

    /// <summary>The sky from before the fight comes back.</summary>
    [LevelScript("stage_settings_boss")]
    public static void Restore(StageScore stage) => stage.Settings().RestoreBackground(over: StageScore.kBar);

    [LevelScript("TrueChapter/stage_settings_boss")]
    public static void RestoreTrue(StageScore stage) => Restore(stage);

    /// <summary>One bar without a shot, in which all that the boss left flies to the ship.</summary>
    [LevelScript("stage_clear_wait")]
    public static void WaitForClear(StageScore stage)
    {
        stage.WaitUntilClear();
        stage.CollectItems();
        stage.Bar(2).End();
    }
}
