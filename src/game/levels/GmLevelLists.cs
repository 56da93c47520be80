/*
 * Holds the play order of the level scripts as plain text, to be cut into stages at the line
 * breaks and into names at the blanks. The position of a line is what ties it to a stage, so an
 * added, removed or empty line shifts the stages after it. Most lines begin with shared settings
 * scripts, named with an underscore in front, and go on with the stage's own. The dictionary at
 * the end works differently: its key names the stage, and its value is a single line.
 */
using Quorvane.App;

namespace Quorvane.Game;

/// <summary>
/// The level scripts of each stage in the order in which they are played, a line a stage. Names stand in the chapter's
/// folder, those with a slash in front at the top.
/// </summary>
internal static class GmLevelLists
{
    /// <summary>
    /// A single line, hence one stage with three scripts.
    /// </summary>
    public const string kTestFlight = "testflight00_0 testflight00_1 testflight00_2";

    /// <summary>
    /// Ten lines for ten stages, of three to six scripts each. The indentation is not part of the
    /// text: a raw string drops as much of it as stands before the closing quotes, so keep those
    /// aligned with the lines. There is no line break after the last line either.
    /// </summary>
    public const string kTutorial = """
        stage_tutorial_01_00 stage_tutorial_01_01 stage_tutorial_01_02 stage_tutorial_01_03 stage_tutorial_01_04
        stage_tutorial_02_00 stage_tutorial_02_01 stage_tutorial_02_02 stage_tutorial_02_03
        stage_tutorial_03_00 stage_tutorial_03_01 stage_tutorial_03_02
        stage_tutorial_04_00 stage_tutorial_04_01 stage_tutorial_04_02
        stage_tutorial_05_00 stage_tutorial_05_01 stage_tutorial_05_02 stage_tutorial_05_03 stage_tutorial_05_04 stage_tutorial_05_05
        stage_tutorial_06_00 stage_tutorial_06_01 stage_tutorial_06_02 stage_tutorial_06_03 stage_tutorial_06_04
        stage_tutorial_07_00 stage_tutorial_07_01 stage_tutorial_07_02 stage_tutorial_07_03 stage_tutorial_07_04
        stage_tutorial_08_00 stage_tutorial_08_01 stage_tutorial_08_02 stage_tutorial_08_03 stage_tutorial_08_04
        stage_tutorial_09_00 stage_tutorial_09_01 stage_tutorial_09_02 stage_tutorial_09_03 stage_tutorial_09_04
        stage_tutorial_10_00 stage_tutorial_10_01 stage_tutorial_10_02 stage_tutorial_10_03 stage_tutorial_10_04
        """;

    /// <summary>
    /// The fifth line, for example, is one stage of four scripts: two shared settings, then
    /// stage105_1 and stage105_2. From the sixth line on the 3d settings replace the colour ones,
    /// and the seventh has stage107_0 in place of settings00. The last line frames its boss script
    /// with a warning, settings and a clear wait, which come from the top folder because of the
    /// slash.
    /// </summary>
    public const string kChapter1 = """
        _stage101_110_settings_color _stage101_110_settings00 stage101_1
        _stage101_110_settings_color _stage101_110_settings00 stage102_1
        _stage101_110_settings_color _stage101_110_settings00 stage103_1
        _stage101_110_settings_color _stage101_110_settings00 stage104_1
        _stage101_110_settings_color _stage101_110_settings00 stage105_1 stage105_2
        _stage101_110_settings_3d _stage101_110_settings00 stage106_1
        _stage101_110_settings_3d stage107_0 stage107_1
        _stage101_110_settings_3d _stage101_110_settings00 stage108_1
        _stage101_110_settings_3d _stage101_110_settings00 stage109_1 stage109_2 stage109_3 stage109_4
        _stage101_110_settings_3d _stage101_110_settings00 /stage_warning_boss stage110_1 /stage_settings_boss /stage_clear_wait
        """;

    /// <summary>
    /// From the fifth line on a script ending in _0 comes before the shared settings, so it is
    /// played ahead of them. Lines six to nine leave the colour settings out. The boss line ends
    /// with a clear wait of its own, without a slash, and so from the chapter's folder.
    /// </summary>
    public const string kChapter2 = """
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

    /// <summary>
    /// Here the scripts ending in _0 stand between the shared settings, after the colour and 3d
    /// ones but before settings01. The 3d settings alternate between _2 and _1 on lines six to
    /// nine. In the boss line the numbers jump from 03 to 06 and then to 10: the order of the list
    /// counts, not an unbroken numbering.
    /// </summary>
    public const string kChapter3 = """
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

    /// <summary>
    /// The first three lines use the colour settings with settings00. After that a 3d variant takes
    /// the place of both: the plain one on line four, _2 on line five and _3 from line six on.
    /// settings01 appears on all ten lines.
    /// </summary>
    public const string kChapter4 = """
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

    /// <summary>
    /// The colour settings change with the stage, from the plain ones to color4, which serves lines
    /// four and five and goes without settings00. Lines six to nine use no shared settings, only
    /// the stage's own scripts from _0 to _3. The last line has no boss warning and closes with the
    /// common clear wait.
    /// </summary>
    public const string kChapter5 = """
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

    /// <summary>
    /// Only three stages, so three lines. The names carry a P, also in the shared settings, which
    /// keeps them apart from those of chapter 1.
    /// </summary>
    public const string kPreChapter1 = """
        _stageP101_110_settings_color _stageP101_110_settings00 stageP101_1
        _stageP101_110_settings_color _stageP101_110_settings00 stageP102_1
        _stageP101_110_settings_color _stageP101_110_settings00 stageP103_1
        """;

    public const string kPreChapter2 = """
        _stageP201_210_settings_color _stageP201_210_settings00 stageP201_1
        _stageP201_210_settings_color _stageP201_210_settings00 stageP202_1
        _stageP201_210_settings_color _stageP201_210_settings00 stageP203_1
        """;

    /// <summary>
    /// Unlike the two before it, this chapter needs settings01 as well, always after settings00 and
    /// before the stage's own script.
    /// </summary>
    public const string kPreChapter3 = """
        _stageP301_310_settings_color _stageP301_310_settings00 _stageP301_310_settings01 stageP301_1
        _stageP301_310_settings_color _stageP301_310_settings00 _stageP301_310_settings01 stageP302_1
        _stageP301_310_settings_color _stageP301_310_settings00 _stageP301_310_settings01 stageP303_1
        """;

    /// <summary>True chapters repeat the chapters with scripts of their own, but for these stages.</summary>
    public static readonly Dictionary<ApStage, string> kTrueChapterExceptions = new()
    {
        [(ApStage)71] =
            "stageT101_0 _stageT101_110_settings00 stageT101_1",
        [(ApStage)80] =
            "_stageT101_110_settings_3d _stageT101_110_settings00 /stage_warning_boss stageT110_1 /TrueChapter/stage_settings_boss /stage_clear_wait",
        [(ApStage)81] =
            "stageT201_0 _stageT201_210_settings00 stageT201_1",
        [(ApStage)90] =
            "stageT210_0 _stageT201_210_settings_color _stageT201_210_settings00 /stage_warning_boss stageT210_1 /TrueChapter/stage_settings_boss stageT210_clear_wait",
        [(ApStage)91] =
            "stageT301_0 _stageT301_310_settings00 _stageT301_310_settings01 stageT301_1",
        [(ApStage)100] =
            "_stageT301_310_settings_color _stageT301_310_settings_3d_1 _stageT301_310_settings01 /stage_warning_boss stageT310_00 stageT310_settings stageT310_01 stageT310_02 stageT310_04 stageT310_05 stageT310_06 stageT310_10 stageT310_clear_wait",
        [(ApStage)110] =
            "_stageT401_410_settings_3d_3 _stageT401_410_settings01 /stage_warning_boss stageT410_1 /TrueChapter/stage_settings_boss stageT410_clear_wait",
    };
}
