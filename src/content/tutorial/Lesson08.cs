/*
 * Carries lesson 8 through five scripts, in which the shared Lessons helpers do the timing and
 * Wall supplies the targets for practice and mission alike.
 */
using Quorvane.Game;

namespace Quorvane.Content;

/// <summary>Blade: let the shots come close.</summary>
internal static class Lesson08
{
    private const string kName = TutorialLevels.kFolder + "stage_tutorial_08_";
    private const string kIdea = "a wall of slow shots closes in: cut it";

    [LevelScript(kName + "00")]
    public static void Begin(StageScore stage) => Lessons.Begin(stage);

    [LevelScript(kName + "01")]
    public static void Use(StageScore stage) => stage.Explain(1).Practise(kIdea, Wall);

    /// <summary>
    /// Step 2 shows on beat 1 and step 3 on beat 2, so the end on beat 4 comes after both.
    /// </summary>
    [LevelScript(kName + "02")]
    public static void Gauge(StageScore stage) => stage.Explain(2, 3).Bar(1, beat: 4f).End();

    [LevelScript(kName + "03")]
    public static void Master(StageScore stage) => stage.Meet(4, kIdea, Wall);

    [LevelScript(kName + "04")]
    public static void End(StageScore stage) => stage.Finish(5, 6);

    /// <summary>
    /// The second row stands 35 higher and begins 20 further in at both ends.
    /// </summary>
    private static void Wall(EnemyWave wave) => wave
        .Row(GmEnemyType.kTutorial02, from: (30f, 150f), to: (290f, 150f), count: 12)
        .Row(GmEnemyType.kTutorial02, from: (50f, 115f), to: (270f, 115f), count: 10);
}
