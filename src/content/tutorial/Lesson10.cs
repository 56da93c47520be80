/*
 * Lays out lesson 10 in five scripts: an entry, a practice with Fans, two steps to read, a mission
 * with Fans again and a closing.
 */
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>Decoy: the enemy aims at what stays behind.</summary>
internal static class Lesson10
{
    private const string kName = TutorialLevels.kFolder + "stage_tutorial_10_";
    private const string kIdea = "fans that follow the ship: leave them something else";

    [LevelScript(kName + "00")]
    public static void Begin(StageScore stage) => Lessons.Begin(stage);

    [LevelScript(kName + "01")]
    public static void Use(StageScore stage) => stage.Explain(1).Practise(kIdea, Fans);

    [LevelScript(kName + "02")]
    public static void Gauge(StageScore stage) => stage.Explain(2, 3).Bar(1, beat: 4f).End();

    [LevelScript(kName + "03")]
    public static void Master(StageScore stage) => stage.Meet(4, kIdea, Fans);

    /// <summary>
    /// Steps 5 and 6 show on beats 1 and 2 of bar 1, and the script ends at bar 2, beat 2.
    /// </summary>
    [LevelScript(kName + "04")]
    public static void End(StageScore stage) => stage.Finish(5, 6);

    private static void Fans(EnemyWave wave) => wave
        .Row(kSentry, from: (60f, 80f), to: (260f, 80f), count: 3, everyBeats: 1f);
}
