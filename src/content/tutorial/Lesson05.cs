/*
 * Alternates practice and explanation, with Crowd as the common target: one row, then three, then
 * two. Tutorial 5 asks for two uses of the spark, so there has to be a further practice after the
 * first.
 */
using Quorvane.Game;

namespace Quorvane.Content;

/// <summary>Spark: the more there is to shoot, the better.</summary>
internal static class Lesson05
{
    private const string kName = TutorialLevels.kFolder + "stage_tutorial_05_";

    [LevelScript(kName + "00")]
    public static void Begin(StageScore stage) => Lessons.Begin(stage);

    [LevelScript(kName + "01")]
    public static void Use(StageScore stage) => stage.Explain(1).Practise("a crowd for a strong shot", wave => Crowd(wave, rows: 1));

    /// <summary>
    /// No wave here: the part only explains, and ends on beat 4 of bar 1.
    /// </summary>
    [LevelScript(kName + "02")]
    public static void Gauge(StageScore stage) => stage.Explain(2, 3).Bar(1, beat: 4f).End();

    [LevelScript(kName + "03")]
    public static void UseAgain(StageScore stage) => stage.Explain(4).Practise(
        "a rich crowd: its items fill the gauge", wave => Crowd(wave, rows: 3), everyBars: 3);

    [LevelScript(kName + "04")]
    public static void Destroy(StageScore stage) => stage.Explain(5).Practise(
        "a crowd twice as rich", wave => Crowd(wave, rows: 2));

    [LevelScript(kName + "05")]
    public static void End(StageScore stage) => stage.Finish(6, 7);

    /// <summary>
    /// Adds to the wave it is given, so nothing is returned. Nine targets from 40 to 280 stand 30
    /// apart.
    /// </summary>
    private static void Crowd(EnemyWave wave, int rows)
    {
        // Rows lie 40 apart from y 90 down: three rows give 90, 130 and 170, or 27 targets.
        for (int row = 0; row < rows; row++)
            wave.Row(GmEnemyType.kTutorial00, from: (40f, 90f + 40f * row), to: (280f, 90f + 40f * row), count: 9);
    }
}
