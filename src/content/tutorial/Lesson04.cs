/*
 * Shows in Switch why one ship isn't enough, then has Use call for both in turn: wide, thick,
 * wide.
 */
using Quorvane.Game;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>Two ships, each for another kind of enemy.</summary>
internal static class Lesson04
{
    private const string kName = TutorialLevels.kFolder + "stage_tutorial_04_";

    [LevelScript(kName + "00")]
    public static void Begin(StageScore stage) => Lessons.Begin(stage);

    [LevelScript(kName + "01")]
    public static void Switch(StageScore stage) => stage.Explain(1).Practise(
        "a crowd that spreads: the strong shot is too narrow",
        wave => wave.Row(GmEnemyType.kTutorial00, from: (30f, 130f), to: (290f, 130f), count: 11));

    [LevelScript(kName + "02")]
    public static void Use(StageScore stage)
    {
        stage.Explain(2);
        // Written by hand and not through Practise, since the three groups need set times in a
        // single pass.
        stage.Bar(1, beat: 2f).Wave("a wide group, a thick one, a wide one: a ship for each")
            .Row(GmEnemyType.kTutorial00, from: (20f, 130f), to: (150f, 130f), count: 7)
            .One(kGunship, x: 240f, after: 2f)
            .Row(GmEnemyType.kTutorial00, from: (30f, 170f), to: (290f, 170f), count: 11, after: 14f);
        // Waits only after the late third group has had its time, as an earlier wait could find
        // the field clear between groups. It gives up after six bars, so the lesson goes on even
        // if something survives.
        stage.Bar(5).WaitUntilClear(atMost: 6f * StageScore.kBar);
        stage.Lesson(3).End();
    }
}
