namespace Quorvane.Content;

/// <summary>Which level scripts make up the second chapter.</summary>
internal static class Chapter2Levels
{
    public const string kFolder = "Chapter/201-210/";

    /// <summary>The scripts of each stage in the order in which they are played, a line a stage.</summary>
    public const string kStages = """
        _stage201_210_settings_color _stage201_210_settings00 stage201_1
        _stage201_210_settings_color _stage201_210_settings00 stage202_1
        _stage201_210_settings_color _stage201_210_settings00 stage203_1
        _stage201_210_settings_color _stage201_210_settings00 stage204_1
        stage205_0 _stage201_210_settings_color _stage201_210_settings00 stage205_1 stage205_2
        stage206_0 _stage201_210_settings00 stage206_1
        stage207_0 _stage201_210_settings00 stage207_1
        stage208_0 _stage201_210_settings00 stage208_1
        stage209_0 _stage201_210_settings00 stage209_1 stage209_2 stage209_3
        stage210_0 _stage201_210_settings_color _stage201_210_settings00 /stage_warning_boss stage210_1 /stage_settings_boss stage210_clear_wait
        """;
}
