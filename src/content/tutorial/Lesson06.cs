/*
 * Lets the player try the barrier, explains the gauge, and then sets the same siege again through
 * Meet, so that only the skill is new and not the scene.
 */
using Quorvane.Game;

namespace Quorvane.Content;

/// <summary>Barrier: the safest place is where most shots are.</summary>
internal static class Lesson06
{
    private const string kName = TutorialLevels.kFolder + "stage_tutorial_06_";
    /// <summary>
    /// Shared by Use and Master, as Siege is, so both stay the same exercise.
    /// </summary>
    private const string kIdea = "slow shots from all around: stay, and raise the barrier";

    [LevelScript(kName + "00")]
    public static void Begin(StageScore stage) => Lessons.Begin(stage);

    [LevelScript(kName + "01")]
    public static void Use(StageScore stage) => stage.Explain(1).Practise(kIdea, Siege);

    [LevelScript(kName + "02")]
    public static void Gauge(StageScore stage) => stage.Explain(2, 3).Bar(1, beat: 4f).End();

    [LevelScript(kName + "03")]
    public static void Master(StageScore stage) => stage.Meet(4, kIdea, Siege);

    [LevelScript(kName + "04")]
    public static void End(StageScore stage) => stage.Finish(5, 6);

    /// <summary>
    /// Returns nothing, so that it can be passed by name wherever a wave is to be filled.
    /// </summary>
    private static void Siege(EnemyWave wave) => wave
        .HalfCircle(GmEnemyType.kTutorial02, count: 12, radius: 135f);
}
