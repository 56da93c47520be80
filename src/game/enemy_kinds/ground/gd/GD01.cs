using Quorvane.Content;
using static Quorvane.Game.GmEmySpec_GD;

namespace Quorvane.Game;

/// <summary>The same battleship with guns that fire fans.</summary>
internal static class GD01
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kGD01] = Ship(life: 750, trueLife: 1050),
    };

    // What it does; its guns are GG01 and GH01

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GD01 = new(
        SetupAppear, setup_dead: BreakUp, update_dead: BurnOut);

    private static void SetupAppear(GmEnemy enemy) => Launch(enemy, GmEnemyType.kGG01, GmEnemyType.kGH01);
}
