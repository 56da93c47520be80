/*
 * Defines lesson 7 as five level scripts, played from 00 to 04 in the order of
 * TutorialLevels.kStages. Practice (01) and mission (03) send the same Corners wave.
 */
using Quorvane.Game;

namespace Quorvane.Content;

/// <summary>Homing laser: it finds those whom no shot reaches.</summary>
internal static class Lesson07
{
    private const string kName = TutorialLevels.kFolder + "stage_tutorial_07_";
    private const string kIdea = "far apart, and none of them ahead";

    [LevelScript(kName + "00")]
    public static void Begin(StageScore stage) => Lessons.Begin(stage);

    /// <summary>
    /// With the default of 5 bars, Corners returns at bars 6, 11 and 16; bar 21 then waits for the
    /// lesson.
    /// </summary>
    [LevelScript(kName + "01")]
    public static void Use(StageScore stage) => stage.Explain(1).Practise(kIdea, Corners);

    [LevelScript(kName + "02")]
    public static void Gauge(StageScore stage) => stage.Explain(2, 3).Bar(1, beat: 4f).End();

    [LevelScript(kName + "03")]
    public static void Master(StageScore stage) => stage.Meet(4, kIdea, Corners);

    [LevelScript(kName + "04")]
    public static void End(StageScore stage) => stage.Finish(5, 6);

    /// <summary>
    /// Within a side the second and third target follow 1 and 2 beats after the first.
    /// </summary>
    private static void Corners(EnemyWave wave) => wave
        .Mirror(side => side
            .One(GmEnemyType.kTutorial02, x: 24f, y: 60f)
            .One(GmEnemyType.kTutorial02, x: 24f, y: 150f, after: 1f)
            .One(GmEnemyType.kTutorial02, x: 24f, y: 240f, after: 2f));
}
