using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;

namespace Quorvane.Content;

/// <summary>
/// Two weights on lines stamp down the street. Drones run down its walls for as long as the boss is patient, and now and then
/// a red one hangs there, whose death ends all shots.
/// </summary>
internal static class Stage110
{
    private const float kWall = 36f;
    private const int kRows = 16; // 256 drones
    private const int kBarsPerRow = 3;
    private const int kLastBar = 82; // nobody joins the fight after it

    [LevelScript(Chapter1Levels.kFolder + "stage110_1")]
    public static void Fight(StageScore stage)
    {
        Chapter1Moods.Embers.Write(stage, over: StageScore.kBar);
        stage.Music("BOSS");
        stage.Wave("a core and its two weights: be where one has just been")
            .One(GmEnemyType.kBoss01ReCoreChapter, x: 160f, y: 0f);
        int barsPerLantern = By(6, 6, 2, 4, 6); // most where great numbers are asked for, and the boss fires less
        for (int bar = 2; bar < kLastBar; bar++)
        {
            if ((bar - 2) % kBarsPerRow == 0 && bar < 2 + kRows * kBarsPerRow) Drones(stage.Bar(bar));
            if (bar > 2 && bar % barsPerLantern == 0) Lantern(stage.Bar(bar), x: bar % (2 * barsPerLantern) == 0 ? 320f - kWall : kWall);
            if (barsPerLantern == 2 && bar % 8 == 7) Lantern(stage.Bar(bar), x: 160f);
        }
        stage.Bar(kLastBar).WaitUntilClear();
    }

    private static void Drones(StageScore stage) => stage
        .Wave("drones down one wall, then down the other: leave the boss alone for them, or save a bomb")
        .Stream(GmEnemyType.kG00, kWall, count: 8, everyBeats: 0.5f, orders: KindsOfG.Fly(amplitude: 12f))
        .Mirrored(static side => side.Stream(
            GmEnemyType.kG00, kWall, count: 8, everyBeats: 0.5f, after: 6f, orders: KindsOfG.Fly(amplitude: 12f)));

    private static void Lantern(StageScore stage, float x) => stage
        .Wave("let the air fill with shots, then break it")
        .One(GmEnemyType.kA10, x);
}
