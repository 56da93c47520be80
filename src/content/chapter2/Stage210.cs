using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;

namespace Quorvane.Content;

/// <summary>
/// The battleship that the town has built. Its drones come out of the streets in crowds for as long as the ship has rockets and
/// wings; with its bare core the player is alone.
/// </summary>
internal static class Stage210
{
    private const int kCrowd = 16;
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
        Crowd(stage, "drones flee along both edges", x: 40f);
        Chapter2Moods.Shipyard.Write(stage.Bar(3), over: StageScore.kBar);
        stage.ScrollSpeed(9f, over: 2f * StageScore.kBar);
        int barsPerRed = By(4, 4, 2, 4, 6); // most where great numbers are asked for, and the boss fires less
        for (int bar = 6; bar < kLastBar; bar++)
        {
            bool isLeft = bar % (2 * barsPerRed) == 0;
            if (bar % 5 == 1) Crowd(stage.Bar(bar), "a crowd beside the ship: save a bomb for it, or leave it alone", x: 55f);
            if (barsPerRed == 2 && bar % 4 == 3) stage.Bar(bar).Wave("rings for the red ones to end").Weaver(x: 160f);
            if (bar % barsPerRed == 0) stage.Bar(bar).Wave("a red one: let the air fill, then break it").One(GmEnemyType.kA10, x: isLeft ? 50f : 270f);
        }
        stage.Bar(kLastBar).WaitUntilClear();
    }

    /// <summary>The fight has left only lines of the town. Its lights come back, and all that is worth something flies to the ship.</summary>
    [LevelScript(Chapter2Levels.kFolder + "stage210_clear_wait")]
    public static void WaitForClear(StageScore stage)
    {
        stage.WaitUntilClear();
        stage.CollectItems();
        Chapter2Moods.Town.Write(stage.Bar(3), over: StageScore.kBar);
        stage.ScrollSpeed(2f, over: StageScore.kBar);
        stage.Bar(4).End();
    }

    private static void Crowd(StageScore stage, string idea, float x) => stage.Wave(idea)
        .Mirror(side => side.Bow(x, count: kCrowd / 2, width: 24f));
}
