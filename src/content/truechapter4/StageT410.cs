using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// The land ship with all that belongs to it. Where its bow left a calm lane, the docked ship waits now; the calm is close to
/// the hull. What drifts past on both sides breaks into many: whoever feeds on it goes home rich.
/// </summary>
internal static class StageT410
{
    private const int kRows = 20;
    private const int kBarsPerRow = 3;
    private const int kLastLanterns = 4;

    [LevelScript(TrueChapter4Levels.kFolder + "stageT410_1")]
    public static void Fight(StageScore stage)
    {
        TrueChapter4Moods.Sunrise.Write(stage, over: StageScore.kBar);
        TrueChapter4Settings.MoveLand(stage, up: -3f);
        stage.Music("BOSS");
        stage.Wave("the land ship: stay close to its hull")
            .One(GmEnemyType.kBoss04ReCore, x: 160f, y: 0f);
        for (int row = 0; row < kRows; row++)
        {
            stage.Bar(3 + row * kBarsPerRow);
            if (row == 7) TrueChapter4Moods.Dust.Write(stage, over: StageScore.kBar);
            if (row == 13) TrueChapter4Moods.Copper.Write(stage, over: StageScore.kBar);
            Escort(stage, isFromRight: row % 2 != 0, isRich: row % By(4, 4, 4, 4, 2) != By(3, 3, 3, 3, 1));
            Bomb(stage, row);
        }
        BossStages.HelpUntilClear(stage.Bar(3 + kRows * kBarsPerRow), kLastLanterns, barsPerLantern: 7f, left: 36f);
    }

    /// <summary>The plain lies in the white light again, and all that is left of the ship flies to the player.</summary>
    [LevelScript(TrueChapter4Levels.kFolder + "stageT410_clear_wait")]
    public static void WaitForClear(StageScore stage)
    {
        TrueChapter4Moods.WhiteSky.Write(stage, over: StageScore.kBar);
        stage.WaitUntilClear();
        stage.CollectItems();
        stage.Bar(3).End();
    }

    private static void Escort(StageScore stage, bool isFromRight, bool isRich)
    {
        EnemyWave wave = stage.Wave("one that splits beside the hull, and drones past the other side: save a bomb for both");
        if (isFromRight) wave.Mirrored(Fly);
        else Fly(wave);
        float second = isFromRight ? 270f : 50f;
        if (isRich) wave.One(GmEnemyType.kA12, second, y: 140f, after: 4f);
        else wave.From(ApDifficulty.kVeryHard, more => more.One(kWeaver, second, after: 4f));

        static void Fly(EnemyWave side) => side
            .One(GmEnemyType.kA12, x: 40f, y: 90f)
            .Stream(GmEnemyType.kG00, x: 290f, count: 10, everyBeats: 0.5f, after: 2f, orders: G00.Fly(amplitude: 12f));
    }

    private static void Bomb(StageScore stage, int row)
    {
        float x = row % 2 == 1 ? 284f : 36f;
        if (row % 2 == 1) stage.Wave("a lantern: let the air fill with shots, then break it for them and a bomb").Bearer(kLantern, x, after: 4f);
        else stage.Wave("a bomb on the other side").Bearer(x, after: 4f);
    }
}
