namespace Quorvane.Content;

/// <summary>Which level scripts make up the second pre-chapter.</summary>
internal static class PreChapter2Levels
{
    public const string kFolder = "PreChapter/201-210/";

    /// <summary>The scripts of each stage in the order in which they are played, a line a stage.</summary>
    public const string kStages = """
        _stageP201_210_settings_color _stageP201_210_settings00 stageP201_1
        _stageP201_210_settings_color _stageP201_210_settings00 stageP202_1
        _stageP201_210_settings_color _stageP201_210_settings00 stageP203_1
        """;
}
