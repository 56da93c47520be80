namespace Quorvane.Content;

/// <summary>Which level scripts make up the fourth chapter.</summary>
internal static class Chapter4Levels
{
    public const string kFolder = "Chapter/401-410/";

    /// <summary>The scripts of each stage in the order in which they are played, a line a stage.</summary>
    public const string kStages = """
        _stage401_410_settings_color _stage401_410_settings00 _stage401_410_settings01 stage401_1
        _stage401_410_settings_color _stage401_410_settings00 _stage401_410_settings01 stage402_1
        _stage401_410_settings_color _stage401_410_settings00 _stage401_410_settings01 stage403_1 stage403_2
        _stage401_410_settings_3d _stage401_410_settings01 stage404_1
        _stage401_410_settings_3d_2 _stage401_410_settings01 stage405_1 stage405_2
        _stage401_410_settings_3d_3 _stage401_410_settings01 stage406_1
        _stage401_410_settings_3d_3 _stage401_410_settings01 stage407_1
        _stage401_410_settings_3d_3 stage408_0 _stage401_410_settings01 stage408_1
        _stage401_410_settings_3d_3 stage409_0 _stage401_410_settings01 stage409_1 stage409_2 stage409_3
        _stage401_410_settings_3d_3 _stage401_410_settings01 /stage_warning_boss stage410_1 /stage_settings_boss stage410_clear_wait
        """;
}
