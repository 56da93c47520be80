namespace Quorvane.Content;

/// <summary>Which level scripts make up the fifth chapter.</summary>
internal static class Chapter5Levels
{
    public const string kFolder = "Chapter/501-510/";

    /// <summary>The scripts of each stage in the order in which they are played, a line a stage.</summary>
    public const string kStages = """
        _stage501_510_settings_color _stage501_510_settings00 _stage501_510_settings01 stage501_1
        _stage501_510_settings_color2 _stage501_510_settings00 _stage501_510_settings01 stage502_1
        _stage501_510_settings_color3 _stage501_510_settings00 _stage501_510_settings01 stage503_1 stage503_2 stage503_3 stage503_4
        _stage501_510_settings_color4 _stage501_510_settings01 stage504_1
        _stage501_510_settings_color4 _stage501_510_settings01 stage505_1 stage505_2 stage505_3
        stage506_0 stage506_1 stage506_2 stage506_3
        stage507_0 stage507_1 stage507_2 stage507_3
        stage508_0 stage508_1 stage508_2 stage508_3
        stage509_0 stage509_1 stage509_2 stage509_3
        stage510_1 /stage_clear_wait
        """;
}
