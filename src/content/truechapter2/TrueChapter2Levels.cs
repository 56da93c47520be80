namespace Quorvane.Content;

/// <summary>Which level scripts make up the second true chapter.</summary>
internal static class TrueChapter2Levels
{
    public const string kFolder = "TrueChapter/201-210/";

    /// <summary>The scripts of each stage in the order in which they are played, a line a stage.</summary>
    public const string kStages = """
        stageT201_0 _stageT201_210_settings00 stageT201_1
        _stageT201_210_settings_color _stageT201_210_settings00 stageT202_1
        _stageT201_210_settings_color _stageT201_210_settings00 stageT203_1
        _stageT201_210_settings_color _stageT201_210_settings00 stageT204_1
        stageT205_0 _stageT201_210_settings_color _stageT201_210_settings00 stageT205_1 stageT205_2
        stageT206_0 _stageT201_210_settings00 stageT206_1
        stageT207_0 _stageT201_210_settings00 stageT207_1
        stageT208_0 _stageT201_210_settings00 stageT208_1
        stageT209_0 _stageT201_210_settings00 stageT209_1 stageT209_2 stageT209_3
        stageT210_0 _stageT201_210_settings_color _stageT201_210_settings00 /stage_warning_boss stageT210_1 /TrueChapter/stage_settings_boss stageT210_clear_wait
        """;
}
