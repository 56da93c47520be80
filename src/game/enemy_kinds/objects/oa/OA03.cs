/*
 * Sets up a mine whose SetupAppear tones down the speed and spin it starts with, and whose
 * SetupDead turns the shots on screen into items before Burst ends it.
 */
using Quorvane.Content;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmySpec_OA;

namespace Quorvane.Game;

/// <summary>The yellow mine. It falls slowly and is worth the trouble: when it breaks, all shots become items.</summary>
internal static class OA03
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kOA03] = Mine(life: 110, trueLife: 160).Drops(4, 2),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OA03 = new(
        SetupAppear, GrowIn, setup_dead: SetupDead, update_dead: Burst);

    private static void SetupAppear(GmEnemy enemy)
    {
        Tumble(enemy);
        enemy.Color = new Color4f(1f, 1f, 0f, 0.6f);
        enemy.SubColor = new Color4f(1f, 1f, 0f, 1f);
        enemy.SpreadColor = new Color4f(0.735849f, 0.735849f, 0.01f, 1f);
        enemy.RotationVel /= 2;
        // An eighth of the falling speed is kept, but at least 1: 16 becomes 2, while 4 would give
        // 0.5 and so becomes 1. Sideways speed is dropped.
        enemy.Vel = new Vector2(0f, MathF.Max(enemy.Vel.Y * 0.125f, 1f));
        Timeline.Of(enemy).FlashIn(1.35f, 1f, 30f).Run();
    }

    private static void SetupDead(GmEnemy enemy)
    {
        Bang(enemy);
        TurnShotsIntoItems(enemy, isAll: true, withFlash: true);
    }
}
