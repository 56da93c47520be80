using Quorvane.Content;
using static Quorvane.Game.GmEmySpec_GD;

namespace Quorvane.Game;

/// <summary>A battleship that fires straight ahead and in broadsides, in turn. Its guns can be shot off one by one.</summary>
internal static class GD00
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kGD00] = Ship(life: 700, trueLife: 1000),
    };

    // What it does; its guns are GG00 and GH00

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GD00 = new(
        SetupAppear, setup_dead: BreakUp, update_dead: BurnOut);

    private static void SetupAppear(GmEnemy enemy) => Launch(enemy, GmEnemyType.kGG00, GmEnemyType.kGH00);
}
