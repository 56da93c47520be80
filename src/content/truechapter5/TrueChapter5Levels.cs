namespace Quorvane.Content;

/// <summary>Which level scripts make up the fifth true chapter.</summary>
internal static class TrueChapter5Levels
{
    public const string kFolder = "TrueChapter/501-510/";

    /// <summary>The scripts of each stage in the order in which they are played, a line a stage.</summary>
    public const string kStages = """
        _stageT501_510_settings_color _stageT501_510_settings00 _stageT501_510_settings01 stageT501_1
        _stageT501_510_settings_color2 _stageT501_510_settings00 _stageT501_510_settings01 stageT502_1
        _stageT501_510_settings_color3 _stageT501_510_settings00 _stageT501_510_settings01 stageT503_1 stageT503_2 stageT503_3 stageT503_4
        _stageT501_510_settings_color4 _stageT501_510_settings01 stageT504_1
        _stageT501_510_settings_color4 _stageT501_510_settings01 stageT505_1 stageT505_2 stageT505_3
        stageT506_0 stageT506_1 stageT506_2 stageT506_3
        stageT507_0 stageT507_1 stageT507_2 stageT507_3
        stageT508_0 stageT508_1 stageT508_2 stageT508_3
        stageT509_0 stageT509_1 stageT509_2 stageT509_3
        stageT510_1 /stage_clear_wait
        """;
}
