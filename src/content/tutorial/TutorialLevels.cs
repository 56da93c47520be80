/*
 * Holds the folder and the play order of the tutorial's level scripts. The lesson classes put
 * kFolder before their script names, while kStages lists the bare names, so a script that is
 * renamed or added has to be changed in both places.
 */
namespace Quorvane.Content;

/// <summary>Which level scripts make up the lessons.</summary>
internal static class TutorialLevels
{
    /// <summary>
    /// Must stay a constant, since the lessons build the arguments of their LevelScript attributes
    /// from it. The closing slash belongs to it: they append the name directly.
    /// </summary>
    public const string kFolder = "Tutorial/";

    /// <summary>The scripts of each stage in the order in which they are played, a line a stage.</summary>
    public const string kStages = """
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
}
