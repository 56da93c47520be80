using Quorvane.Content;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmySpec_OA;

namespace Quorvane.Game;

/// <summary>A drifting mine. It tumbles down the screen toward the farther side, and does nothing else.</summary>
internal static class OA00
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kOA00] = Mine(life: 36, trueLife: 54),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OA00 = new(
        SetupAppear, GrowIn, setup_dead: Bang, update_dead: Burst);

    private static void SetupAppear(GmEnemy enemy)
    {
        Tumble(enemy);
        Timeline.Of(enemy).FlashIn(1.25f, 0.75f, 20f).Run();
    }
}
