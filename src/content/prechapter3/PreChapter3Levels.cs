namespace Quorvane.Content;

/// <summary>Which level scripts make up the third pre-chapter.</summary>
internal static class PreChapter3Levels
{
    public const string kFolder = "PreChapter/301-310/";

    /// <summary>The scripts of each stage in the order in which they are played, a line a stage.</summary>
    public const string kStages = """
        _stageP301_310_settings_color _stageP301_310_settings00 _stageP301_310_settings01 stageP301_1
        _stageP301_310_settings_color _stageP301_310_settings00 _stageP301_310_settings01 stageP302_1
        _stageP301_310_settings_color _stageP301_310_settings00 _stageP301_310_settings01 stageP303_1
        """;
}
