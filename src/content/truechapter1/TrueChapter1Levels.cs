namespace Quorvane.Content;

/// <summary>Which level scripts make up the first true chapter.</summary>
internal static class TrueChapter1Levels
{
    public const string kFolder = "TrueChapter/101-110/";

    /// <summary>The scripts of each stage in the order in which they are played, a line a stage.</summary>
    public const string kStages = """
        stageT101_0 _stageT101_110_settings00 stageT101_1
        _stageT101_110_settings_color _stageT101_110_settings00 stageT102_1
        _stageT101_110_settings_color _stageT101_110_settings00 stageT103_1
        _stageT101_110_settings_color _stageT101_110_settings00 stageT104_1
        _stageT101_110_settings_color _stageT101_110_settings00 stageT105_1 stageT105_2
        _stageT101_110_settings_3d _stageT101_110_settings00 stageT106_1
        _stageT101_110_settings_3d stageT107_0 stageT107_1
        _stageT101_110_settings_3d _stageT101_110_settings00 stageT108_1
        _stageT101_110_settings_3d _stageT101_110_settings00 stageT109_1 stageT109_2 stageT109_3 stageT109_4
        _stageT101_110_settings_3d _stageT101_110_settings00 /stage_warning_boss stageT110_1 /TrueChapter/stage_settings_boss /stage_clear_wait
        """;
}
