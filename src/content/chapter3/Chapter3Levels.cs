/*
 * Holds the play order of the third chapter as text: one line a stage, with script names set apart
 * by spaces. A stage goes from light to a view or an opening of its own, then to
 * _stage301_310_settings01, which starts the music and brings the player in, and only then to its
 * fights. The names are those the LevelScript attributes add to the folder, so rename both
 * together.
 */
namespace Quorvane.Content;

/// <summary>Which level scripts make up the third chapter.</summary>
internal static class Chapter3Levels
{
    /// <summary>
    /// Constant, because attributes take only constant arguments. Names are joined straight on, so
    /// the closing slash must stay: with "stage301_1" it gives Chapter/301-310/stage301_1.
    /// </summary>
    public const string kFolder = "Chapter/301-310/";

    /// <summary>The scripts of each stage in the order in which they are played, a line a stage.</summary>
    public const string kStages = """
        _stage301_310_settings_color _stage301_310_settings00 _stage301_310_settings01 stage301_1
        _stage301_310_settings_color _stage301_310_settings00 _stage301_310_settings01 stage302_1
        _stage301_310_settings_color _stage301_310_settings00 _stage301_310_settings01 stage303_1
        _stage301_310_settings_color _stage301_310_settings00 _stage301_310_settings01 stage304_1
        _stage301_310_settings_color stage305_0 _stage301_310_settings01 stage305_1 stage305_2 stage305_3
        _stage301_310_settings_color _stage301_310_settings_3d_2 stage306_0 _stage301_310_settings01 stage306_1
        _stage301_310_settings_color _stage301_310_settings_3d_1 stage307_0 _stage301_310_settings01 stage307_1
        _stage301_310_settings_color _stage301_310_settings_3d_2 stage308_0 _stage301_310_settings01 stage308_1
        _stage301_310_settings_color _stage301_310_settings_3d_1 stage309_0 _stage301_310_settings01 stage309_1 stage309_2 stage309_3
        _stage301_310_settings_color _stage301_310_settings_3d_1 _stage301_310_settings01 /stage_warning_boss stage310_00 stage310_settings stage310_01 stage310_02 stage310_03 stage310_06 stage310_10 stage310_clear_wait
        """;
}
