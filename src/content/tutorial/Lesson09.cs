/*
 * Builds the five scripts of lesson 9 around one wave, Hooks, which script 01 repeats for practice
 * and script 03 brings back as the mission.
 */
using Quorvane.Game;

namespace Quorvane.Content;

/// <summary>Time: who is too quick to be hit stands still.</summary>
internal static class Lesson09
{
    private const string kName = TutorialLevels.kFolder + "stage_tutorial_09_";
    private const string kIdea = "across and gone: stop them";

    [LevelScript(kName + "00")]
    public static void Begin(StageScore stage) => Lessons.Begin(stage);

    [LevelScript(kName + "01")]
    public static void Use(StageScore stage) => stage.Explain(1).Practise(kIdea, Hooks);

    [LevelScript(kName + "02")]
    public static void Gauge(StageScore stage) => stage.Explain(2, 3).Bar(1, beat: 4f).End();

    /// <summary>
    /// Here the wave is placed first, and step 4 only follows at bar 2, beat 3.
    /// </summary>
    [LevelScript(kName + "03")]
    public static void Master(StageScore stage) => stage.Meet(4, kIdea, Hooks);

    [LevelScript(kName + "04")]
    public static void End(StageScore stage) => stage.Finish(5, 6);

    /// <summary>
    /// Eight at half a beat take 3.5 beats, so the second stream, after 6, starts once the first is
    /// complete.
    /// </summary>
    private static void Hooks(EnemyWave wave) => wave
        .Mirror(side => side
            .Stream(GmEnemyType.kC02, x: -40f, y: 90f, count: 8, everyBeats: 0.5f)
            .Stream(GmEnemyType.kC02, x: -40f, y: 170f, count: 6, everyBeats: 0.5f, after: 6f));
}
