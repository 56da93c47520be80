namespace Quorvane.Content;

/// <summary>Which level scripts make up the first pre-chapter.</summary>
internal static class PreChapter1Levels
{
    public const string kFolder = "PreChapter/101-110/";

    /// <summary>The scripts of each stage in the order in which they are played, a line a stage.</summary>
    public const string kStages = """
        _stageP101_110_settings_color _stageP101_110_settings00 stageP101_1
        _stageP101_110_settings_color _stageP101_110_settings00 stageP102_1
        _stageP101_110_settings_color _stageP101_110_settings00 stageP103_1
        """;
}
