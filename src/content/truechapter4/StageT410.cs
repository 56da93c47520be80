using Quorvane.Game;

namespace Quorvane.Content;

/// <summary>
/// The land ship with all that belongs to it. Where its bow left a calm lane, the docked ship waits now; the calm is close to
/// the hull.
/// </summary>
internal static class StageT410
{
    private const int kLanterns = 8;
    private const int kBarsPerLantern = 8;

    [LevelScript(TrueChapter4Levels.kFolder + "stageT410_1")]
    public static void Fight(StageScore stage)
    {
        TrueChapter4Moods.Sunrise.Write(stage, over: StageScore.kBar);
        stage.Music("BOSS");
        stage.Wave("the land ship: stay close to its hull")
            .One(GmEnemyType.kBoss04ReCore, x: 160f, y: 0f);
        for (int i = 0; i < kLanterns; i++)
        {
            stage.Bar(10 + i * kBarsPerLantern).Wave("let the air fill with shots, then break it")
                .One(GmEnemyType.kA10, x: i % 2 == 0 ? 36f : 284f);
        }
        stage.WaitUntilClear();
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
}
