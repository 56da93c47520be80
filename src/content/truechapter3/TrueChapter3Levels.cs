/*
 * Names the level scripts of ten stages as plain text, a stage a line, with the shared settings
 * scripts repeated wherever a stage needs them. A name here has to match a [LevelScript] attribute
 * without its folder, so a script is renamed in both places; a misspelled one still compiles.
 */
namespace Quorvane.Content;

/// <summary>Which level scripts make up the third true chapter.</summary>
internal static class TrueChapter3Levels
{
    /// <summary>
    /// Stands before the script name in the attributes, while kStages leaves it out. It must stay
    /// const, as attribute arguments have to be, and keep its last slash, because names are joined
    /// straight onto it.
    /// </summary>
    public const string kFolder = "TrueChapter/301-310/";

    /// <summary>The scripts of each stage in the order in which they are played, a line a stage.</summary>
    public const string kStages = """
        stageT301_0 _stageT301_310_settings00 _stageT301_310_settings01 stageT301_1
        _stageT301_310_settings_color _stageT301_310_settings00 _stageT301_310_settings01 stageT302_1
        _stageT301_310_settings_color _stageT301_310_settings00 _stageT301_310_settings01 stageT303_1
        _stageT301_310_settings_color _stageT301_310_settings00 _stageT301_310_settings01 stageT304_1
        _stageT301_310_settings_color stageT305_0 _stageT301_310_settings01 stageT305_1 stageT305_2 stageT305_3
        _stageT301_310_settings_color _stageT301_310_settings_3d_2 stageT306_0 _stageT301_310_settings01 stageT306_1
        _stageT301_310_settings_color _stageT301_310_settings_3d_1 stageT307_0 _stageT301_310_settings01 stageT307_1
        _stageT301_310_settings_color _stageT301_310_settings_3d_2 stageT308_0 _stageT301_310_settings01 stageT308_1
        _stageT301_310_settings_color _stageT301_310_settings_3d_1 stageT309_0 _stageT301_310_settings01 stageT309_1 stageT309_2 stageT309_3
        _stageT301_310_settings_color _stageT301_310_settings_3d_1 _stageT301_310_settings01 /stage_warning_boss stageT310_00 stageT310_settings stageT310_01 stageT310_02 stageT310_04 stageT310_05 stageT310_06 stageT310_10 stageT310_clear_wait
        """;
}
