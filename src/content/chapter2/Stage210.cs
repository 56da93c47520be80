using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// The battleship that the town has built: rockets, a wing, and at last its bare core. Drones come out of the streets beside it,
/// and red ones, whose death ends all shots.
/// </summary>
internal static class Stage210
{
    private const int kLastBar = 46; // nobody joins the fight after it

    /// <summary>Over the roofs, from where the ground seems to race.</summary>
    [LevelScript(Chapter2Levels.kFolder + "stage210_0")]
    public static void Climb(StageScore stage) => stage.Settings()
        .Camera(GmStage3dDrawType.kCubeArt, eye: new Point3f(0f, 72f, -40f), lookAt: new Point3f(0f, 0f, 20f));

    [LevelScript(Chapter2Levels.kFolder + "stage210_1")]
    public static void Fight(StageScore stage)
    {
        Chapter2Moods.Blackout.Write(stage, over: StageScore.kBar); // its shadow arrives first
        stage.Music("BOSS");
        stage.Wave("its rockets, its left wing, and what is left of it: the three balls of the core")
            .One(GmEnemyType.kBoss02ReCore, x: 160f, y: 0f, orders: KindsOfBoss2Re.ShowOneWing());
        Crowds(stage, "drones flee along both edges", count: 1);
        stage.Wave("and its outriders fire out of its shadow")
            .Mirror(static side => side.One(kScout, x: 70f, y: 80f, after: 1f))
            .Mirror(static side => side.One(kScout, x: 120f, y: 60f, after: 10f));
        Chapter2Moods.Shipyard.Write(stage.Bar(3), over: StageScore.kBar);
        stage.ScrollSpeed(9f, over: 2f * StageScore.kBar);
        Crowds(stage.Bar(6), "crowds beside the ship: save a bomb for them, or leave them alone", count: 8);
        Reds(stage);
        stage.Bar(kLastBar).WaitUntilClear();
    }

    /// <summary>The fight has left only lines of the town. Its lights come back.</summary>
    [LevelScript(Chapter2Levels.kFolder + "stage210_clear_wait")]
    public static void WaitForClear(StageScore stage)
    {
        stage.WaitUntilClear();
        stage.CollectItems();
        Chapter2Moods.Town.Write(stage.Bar(3), over: StageScore.kBar);
        stage.ScrollSpeed(2f, over: StageScore.kBar);
        stage.Bar(4).End();
    }

    /// <summary>One every five bars.</summary>
    private static void Crowds(StageScore stage, string idea, int count)
    {
        EnemyWave wave = stage.Wave(idea);
        for (int i = 0; i < count; i++) wave.Mirror(side => side.Bow(x: 55f, count: 8, width: 24f, after: 20f * i));
    }

    /// <summary>Most of them come on normal, where the ship fires less and as many shots are to be taken, and others look in or break into pieces.</summary>
    private static void Reds(StageScore stage)
    {
        int pairs = By(5, 5, 7, 5, 3);
        float everyBeats = kLastBar * 3.5f / pairs;
        EnemyWave wave = stage.Wave("red ones on both sides in turn: let the air fill, then break them")
            .Stream(kRedOne, x: 270f, pairs, everyBeats)
            .Stream(kRedOne, x: 50f, pairs, everyBeats, after: everyBeats / 2f);
        for (int i = 0; i < pairs; i++) wave.From(ApDifficulty.kNormal, more => more
            .One(kLantern, x: 160f, y: 240f, after: 12f + everyBeats * i)
            .One(GmEnemyType.kA12, x: i % 2 == 0 ? 50f : 270f, y: 70f, after: 2f + everyBeats * i)
            .Glances(after: 18f + everyBeats * i));
    }
}
