using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// Two weights on lines stamp down the street. Drones run down its walls for as long as the boss is patient, and red
/// ones come before it, whose death ends all shots.
/// </summary>
internal static class Stage110
{
    private const float kWall = 36f;
    private const int kRows = 16; // 256 drones
    private const int kBeatsPerRow = 12;
    private const int kLastBar = 82; // nobody joins the fight after it

    [LevelScript(Chapter1Levels.kFolder + "stage110_1")]
    public static void Fight(StageScore stage)
    {
        Chapter1Moods.Embers.Write(stage, over: StageScore.kBar);
        stage.Music("BOSS");
        stage.Wave("a core and its two weights: be where one has just been")
            .One(GmEnemyType.kBoss01ReCoreChapter, x: 160f, y: 0f);
        stage.Wave("its outriders, while it comes down")
            .Row(GmEnemyType.kA05, from: (50f, 80f), to: (270f, 120f), count: By(2, 4, 4, 5, 6), everyBeats: 0.5f);
        Drones(stage.Bar(2));
        RedOnes(stage.Bar(4));
        stage.Bar(kLastBar).WaitUntilClear();
    }

    private static void Drones(StageScore stage)
    {
        EnemyWave wave = stage.Wave("drones down one wall, then down the other: leave the boss alone for them, or save a bomb");
        for (int row = 0; row < kRows; row++)
        {
            float after = kBeatsPerRow * row;
            wave.Stream(GmEnemyType.kG00, kWall, count: 8, everyBeats: 0.5f, after: after, orders: G00.Fly(amplitude: 12f))
                .Mirrored(side => side.Stream(
                    GmEnemyType.kG00, kWall, count: 8, everyBeats: 0.5f, after: after + 6f, orders: G00.Fly(amplitude: 12f)));
        }
    }

    /// <summary>
    /// They hang before the boss, in the line of fire. Most come on normal, where the boss fires less and as many shots are to
    /// be taken.
    /// </summary>
    private static void RedOnes(StageScore stage)
    {
        const float low = 40f; // else the boss hides them
        int pairs = By(4, 6, 18, 6, 4);
        float everyBeats = kLastBar * 3.9f / pairs;
        stage.Wave("red ones: broken at once they keep the air clean, left alone they fill it for a harvest")
            .Stream(kRedOne, x: 150f, pairs, everyBeats, low)
            .Stream(kRedOne, x: 170f, pairs, everyBeats, low, after: everyBeats / 2f);
    }
}
