/*
 * Runs the first lesson as five scripts, 00 to 04: begin, fly, shoot, bomb and finish. The numbers
 * given to Explain and Finish run on from 1 to 8 across them, so a new one in the middle moves
 * those after it.
 */
using Quorvane.Game;

namespace Quorvane.Content;

/// <summary>The ship: fly, shoot, and throw a bomb.</summary>
internal static class Lesson01
{
    private const string kName = TutorialLevels.kFolder + "stage_tutorial_01_";

    [LevelScript(kName + "00")]
    public static void Begin(StageScore stage) => Lessons.Begin(stage);

    [LevelScript(kName + "01")]
    public static void Fly(StageScore stage)
    {
        stage.Explain(1);
        // Flying has no targets to practise on, so a wait at bar 14 takes the place of Practise.
        stage.Bar(14).WaitForLesson(0f);
    }

    /// <summary>
    /// Eleven targets against a goal of 8 leave room for three misses.
    /// </summary>
    [LevelScript(kName + "02")]
    public static void Shoot(StageScore stage) => stage.Explain(2, 3).Practise(
        "targets all around: get below them",
        wave => wave.HalfCircle(GmEnemyType.kTutorial00, count: 11, radius: 125f, everyBeats: 0.25f));

    [LevelScript(kName + "03")]
    public static void Bomb(StageScore stage) => stage.Explain(4, 5).Practise(
        "a crowd that fires: worth a bomb",
        wave => wave
            .HalfCircle(GmEnemyType.kTutorial00, count: 9, radius: 130f)
            .HalfCircle(GmEnemyType.kTutorial02, count: 5, radius: 90f));

    [LevelScript(kName + "04")]
    public static void Items(StageScore stage) => stage.Finish(6, 7, 8);
}
