using Quorvane.Game;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// The two weights once more, in daylight, so that their shadows tell where they stamp. Drones run down the walls, and then
/// a red one hangs there; what it ends is worth more than the fight.
/// </summary>
internal static class StageT110
{
    private const float kWall = 36f;
    private const int kRounds = 12;
    private const int kBarsPerRound = 5;
    private const int kLastLamps = 4;

    [LevelScript(TrueChapter1Levels.kFolder + "stageT110_1")]
    public static void Fight(StageScore stage)
    {
        TrueChapter1Moods.Daylight.Write(stage, over: StageScore.kBar);
        stage.Music("TRUE_BOSS");
        stage.Wave("a core and its two weights: hit both sides evenly")
            .One(GmEnemyType.kBoss01ReCore, x: 160f, y: 0f);
        stage.Wave("hooks cross below it while it comes down").HooksAcross(left: 110f, right: 170f);
        for (int round = 0; round < kRounds; round++) Round(stage.Bar(3 + round * kBarsPerRound), isLeft: round % 2 == 0, isBearer: round % 3 != 0);
        BossStages.HelpUntilClear(stage.Bar(3 + kRounds * kBarsPerRound), kLastLamps, barsPerLantern: 10f, kWall);
    }

    private static void Round(StageScore stage, bool isLeft, bool isBearer)
    {
        float near = isLeft ? kWall : 320f - kWall;
        stage.Wave("drones down one wall, and a red one at the other: let the air fill with shots, then break it")
            .Stream(GmEnemyType.kG00, near, count: 8, everyBeats: 0.5f, orders: G00.Fly(amplitude: 12f))
            .One(kRedOne, 320f - near, after: 10f);
        if (isBearer) stage.Wave("and a lamp with a bomb").Bearer(kLantern, 320f - near, after: 4f);
    }
}
