using Quorvane.Game;
using Quorvane.Stg;

namespace Quorvane.Content;

/// <summary>Items come to those who let go.</summary>
internal static class Lesson03
{
    private const string kName = TutorialLevels.kFolder + "stage_tutorial_03_";
    private const string kGround = "tutorial_crates";

    private static readonly string[] s_trail = ["  c  ", " c   ", "c   c", "   c ", "  c  ", "   c ", "c   c", " c   "];

    /// <summary>A trail of crates that winds upward.</summary>
    [LevelMap(TutorialLevels.kFolder + kGround)]
    public static readonly SMP_HEAD Map = LevelMaps.Draw(
        static letter => letter == 'c' ? (GmMapChipType)((int)GmMapChipType.kEnemyOC00 << 8) : GmMapChipType.kDispNone,
        [.. s_trail, .. s_trail, .. s_trail, .. s_trail, .. s_trail, "", "", "", "", ""]);

    [LevelScript(kName + "00")]
    public static void Begin(StageScore stage) => Lessons.Begin(stage);

    [LevelScript(kName + "01")]
    public static void LetGo(StageScore stage)
    {
        stage.Map(kGround);
        stage.Explain(1).Practise(
            "a trail leads upward over the crates: shoot, then let go",
            wave => wave
                .Row(GmEnemyType.kTutorial00, from: (100f, 300f), to: (220f, 220f), count: 4, everyBeats: 0.5f)
                .Row(GmEnemyType.kTutorial00, from: (200f, 190f), to: (100f, 130f), count: 4, everyBeats: 0.5f, after: 2f)
                .Row(GmEnemyType.kTutorial00, from: (120f, 100f), to: (220f, 40f), count: 4, everyBeats: 0.5f, after: 4f));
    }

    [LevelScript(kName + "02")]
    public static void End(StageScore stage) => stage.Finish(2);
}
