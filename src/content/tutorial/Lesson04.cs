using Quorvane.Game;

namespace Quorvane.Content;

/// <summary>Two ships, each for another kind of enemy.</summary>
internal static class Lesson04
{
    private const string kName = TutorialLevels.kFolder + "stage_tutorial_04_";

    [LevelScript(kName + "00")]
    public static void Begin(StageScore stage) => Lessons.Begin(stage);

    [LevelScript(kName + "01")]
    public static void Switch(StageScore stage) => stage.Explain(1).Practise(
        "a wide group, a thick one, a wide one: a ship for each",
        wave => wave
            .Row(GmEnemyType.kTutorial00, from: (30f, 130f), to: (150f, 130f), count: 6)
            .One(GmEnemyType.kB01, x: 240f, after: 4f)
            .Row(GmEnemyType.kTutorial00, from: (30f, 170f), to: (290f, 170f), count: 10, after: 12f),
        everyBars: 8);

    [LevelScript(kName + "02")]
    public static void End(StageScore stage) => stage.Finish(2, 3);
}
