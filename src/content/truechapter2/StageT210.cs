using Quorvane.Game;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// The battleship over the roofs: its small ships, its rockets, and then the great gun, from below. What it throws swallows
/// fire, so a way to its muzzle has to be kept open.
/// </summary>
internal static class StageT210
{
    private const float kLane = 30f; // beside the hull

    [LevelScript(TrueChapter2Levels.kFolder + "stageT210_1")]
    public static void Fight(StageScore stage)
    {
        const int shifts = 12;
        const int barsPerShift = 4;
        const int escortShifts = 5; // later the ship itself fills the air
        TrueChapter2Moods.Launch.Write(stage, over: StageScore.kBar);
        stage.ScrollSpeed(10f, over: 2f * StageScore.kBar);
        stage.Music("BOSS");
        stage.Wave("it comes over the roofs with everything it has")
            .One(GmEnemyType.kBoss02ReCore, x: 160f, y: 0f, orders: KindsOfBoss2Re.ShowBow());
        stage.Bar(2).Wave("scouts ahead of it").RoofLookout(x: 60f).SlowHeart(x: 260f, after: 4f);
        for (int shift = 0; shift < shifts; shift++)
        {
            stage.Bar(4 + shift * barsPerShift).Wave("drones down both edges: more for the next bomb")
                .Mirror(static side => side.Bow(kLane, count: 12, width: 10f));
            if (shift <= escortShifts || shift % 3 == 0)
                stage.Wave("splitters behind them: break them high").Mirror(static side => side.One(GmEnemyType.kA12, kLane, after: 8f));
            if (shift % 2 == 1) stage.Wave("a lamp with a bomb").Bearer(kLantern, x: shift % 4 == 3 ? 320f - kLane : kLane);
            if (shift == escortShifts + 1) stage.Wave("and one more as the rockets come").Bearer(kLantern, x: 320f - kLane);
            if (shift % 2 == 1) RedOne(stage, x: shift % 4 == 1 ? kLane : 320f - kLane);
        }
        stage.Bar(4 + shifts * barsPerShift).WaitUntilClear();
        stage.End();
    }

    private static void RedOne(StageScore stage, float x) => stage
        .Wave("let the air fill with shots, then break it")
        .One(kRedOne, x, after: 6f);

    /// <summary>The town slows down under the wreck, and all that it left flies to the ship.</summary>
    [LevelScript(TrueChapter2Levels.kFolder + "stageT210_clear_wait")]
    public static void ComeToRest(StageScore stage)
    {
        stage.WaitUntilClear();
        stage.ScrollSpeed(2f, over: 2f * StageScore.kBar);
        stage.CollectItems();
        stage.Bar(3).End();
    }
}
