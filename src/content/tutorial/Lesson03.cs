/*
 * Lays a winding trail of crates as the ground, and sends targets up both sides of it in a single
 * practice script.
 */
using Quorvane.Game;
using Quorvane.Stg;

namespace Quorvane.Content;

/// <summary>Items come to those who let go.</summary>
internal static class Lesson03
{
    private const string kName = TutorialLevels.kFolder + "stage_tutorial_03_";
    /// <summary>
    /// Used twice: with the folder in front to register the map, and bare in stage.Map. Both must
    /// name the same map.
    /// </summary>
    private const string kGround = "tutorial_crates";

    /// <summary>
    /// Must stay above Map, whose initializer reads it: static fields are set in the order of the
    /// text. The path leaves at one edge and returns at the other, and the last row (column 1)
    /// leads on to the first (column 2), so copies join smoothly.
    /// </summary>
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
        // Four targets a quarter beat apart end at 0.75, so the second row, at 1, carries on in
        // the same rhythm.
        stage.Explain(1).Practise(
            "two trails lead upward over the crates: shoot, then let go",
            wave => wave.Mirror(side => side
                .Row(GmEnemyType.kTutorial00, from: (70f, 270f), to: (130f, 180f), count: 4, everyBeats: 0.25f)
                .Row(GmEnemyType.kTutorial00, from: (110f, 150f), to: (50f, 60f), count: 4, everyBeats: 0.25f, after: 1f)));
    }

    [LevelScript(kName + "02")]
    public static void End(StageScore stage) => stage.Finish(2);
}
