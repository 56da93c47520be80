namespace Quorvane.Content;

/// <summary>Which level scripts make up the first chapter.</summary>
internal static class Chapter1Levels
{
    public const string kFolder = "Chapter/101-110/";

    /// <summary>The scripts of each stage in the order in which they are played, a line a stage.</summary>
    public const string kStages = """
        _stage101_110_settings_color _stage101_110_settings00 stage101_1
        _stage101_110_settings_color _stage101_110_settings00 stage102_1
        _stage101_110_settings_color _stage101_110_settings00 stage103_1
        _stage101_110_settings_color _stage101_110_settings00 stage104_1
        _stage101_110_settings_color _stage101_110_settings00 stage105_1 stage105_2
        _stage101_110_settings_3d _stage101_110_settings00 stage106_1
        _stage101_110_settings_3d stage107_0 stage107_1
        _stage101_110_settings_3d _stage101_110_settings00 stage108_1
        _stage101_110_settings_3d _stage101_110_settings00 stage109_1 stage109_2 stage109_3 stage109_4
        _stage101_110_settings_3d _stage101_110_settings00 /stage_warning_boss stage110_1 /stage_settings_boss /stage_clear_wait
        """;
}
