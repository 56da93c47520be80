using Quorvane.App;
using Quorvane.Game;

namespace Quorvane.Content;

/// <summary>
/// The journey back through all chapters, before the end of the last one. Its music never stops: each stage arrives at an old
/// place, calls wave upon wave there for as long as its bars last, and meets the old boss without a warning.
/// </summary>
internal static class JourneyStages
{
    private const int kCallingBars = 40;
    private const int kBarsPerWave = 2;
    private const int kFewEnemies = 3;

    /// <summary>The light of the old place, and the music, which goes on if it plays already.</summary>
    public static void Depart(StageScore stage, StageLook look, string music, float scrollSpeed)
    {
        stage.Settings().Shadow(true).ScrollSpeed(scrollSpeed);
        look.Write(stage);
        stage.Music(music).PlayerIn();
    }

    /// <summary>
    /// Each wave comes as soon as there are few enemies left of the one before, and behind the last the first comes again:
    /// who is quick sees more of them.
    /// </summary>
    public static void CallWaves(StageScore stage, params Action<StageScore>[] waves)
    {
        stage.RepeatFor(kCallingBars);
        for (int i = 0; i < waves.Length; i++)
        {
            waves[i](stage.Bar(1 + i * kBarsPerWave));
            stage.Bar(1 + (i + 1) * kBarsPerWave).WaitUntilLeft(kFewEnemies);
        }
    }

    /// <summary>
    /// After a breath the boss is there, perhaps with somebody who keeps the ship busy until it has come near. What it leaves
    /// flies to the ship, and garlands with it.
    /// </summary>
    public static void MeetBoss(
        StageScore stage, GmEnemyType core, EnemyOrders orders, Action<EnemyWave>? escort = null, int lanterns = 0,
        Action<EnemyWave>? company = null, float barsPerLantern = 14f)
    {
        stage.EnemiesLeave().CollectItems();
        stage.Bar(2).Wave("an old enemy, and the music goes on").One(core, x: SysScreen.kGameWorldSize.X / 2f, y: 0f, orders: orders);
        escort?.Invoke(stage.Bar(3).Wave("its escort is here first"));
        BossStages.HelpUntilClear(stage.Bar(5), lanterns, barsPerLantern, left: 60f, company);
        stage.Wave("its echo harms nobody").Mirror(static side => side.Garland(x: 100f, count: 8));
        stage.Bar(6).CollectItems();
        stage.Bar(7).End();
    }
}
