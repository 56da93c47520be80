namespace Quorvane.Content;

/// <summary>Which level scripts make up the fourth true chapter.</summary>
internal static class TrueChapter4Levels
{
    public const string kFolder = "TrueChapter/401-410/";

    /// <summary>The scripts of each stage in the order in which they are played, a line a stage.</summary>
    public const string kStages = """
        _stageT401_410_settings_color _stageT401_410_settings00 _stageT401_410_settings01 stageT401_1
        _stageT401_410_settings_color _stageT401_410_settings00 _stageT401_410_settings01 stageT402_1
        _stageT401_410_settings_color _stageT401_410_settings00 _stageT401_410_settings01 stageT403_1 stageT403_2
        _stageT401_410_settings_3d _stageT401_410_settings01 stageT404_1
        _stageT401_410_settings_3d_2 _stageT401_410_settings01 stageT405_1 stageT405_2
        _stageT401_410_settings_3d_3 _stageT401_410_settings01 stageT406_1
        _stageT401_410_settings_3d_3 _stageT401_410_settings01 stageT407_1
        _stageT401_410_settings_3d_3 stageT408_0 _stageT401_410_settings01 stageT408_1
        _stageT401_410_settings_3d_3 stageT409_0 _stageT401_410_settings01 stageT409_1 stageT409_2 stageT409_3
        _stageT401_410_settings_3d_3 _stageT401_410_settings01 /stage_warning_boss stageT410_1 /TrueChapter/stage_settings_boss stageT410_clear_wait
        """;
}
