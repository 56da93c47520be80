/*
 * Shows two uses of a bomb in separate scripts, one for each goal of tutorial 2: Shots lets fire
 * pile up, and Enemies packs targets together.
 */
using Quorvane.Game;

namespace Quorvane.Content;

/// <summary>What a bomb does for the score: to shots, and to enemies.</summary>
internal static class Lesson02
{
    private const string kName = TutorialLevels.kFolder + "stage_tutorial_02_";

    [LevelScript(kName + "00")]
    public static void Begin(StageScore stage) => Lessons.Begin(stage);

    [LevelScript(kName + "01")]
    public static void Shots(StageScore stage) => stage.Explain(1).Practise(
        "slow rings fill the sky: let them come, then bomb",
        wave => wave.Mirror(side => side.One(GmEnemyType.kTutorial01, x: 80f, y: -200f)),
        everyBars: 10);

    /// <summary>
    /// Both rows are spaced by 30, and the second starts 15 further in, so its four stand in the
    /// gaps between the five above.
    /// </summary>
    [LevelScript(kName + "02")]
    public static void Enemies(StageScore stage) => stage.Explain(2, 3).Practise(
        "they stand close together: one bomb for all",
        wave => wave
            .Row(GmEnemyType.kTutorial02, from: (100f, 100f), to: (220f, 100f), count: 5)
            .Row(GmEnemyType.kTutorial02, from: (115f, 130f), to: (205f, 130f), count: 4));

    [LevelScript(kName + "03")]
    public static void End(StageScore stage) => stage.Finish(4);
}
