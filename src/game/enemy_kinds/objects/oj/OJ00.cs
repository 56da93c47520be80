using Quorvane.Content;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;
using static Quorvane.Game.GmEmySpec_OJ;

namespace Quorvane.Game;

/// <summary>A wall of blocks that only stands in the way. Break a way in, or break its heart and all is gone.</summary>
internal static class OJ00
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kOJ00] = Heart(life: 200, trueLife: 290).Usually(Wall(BlockWall.kPylon)),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OJ00 = new(
        BuildWall, null, null, UpdateNormal, SetupDead, SwellAway);

    private static bool UpdateNormal(GmEnemy enemy, float elapsed)
    {
        ReleaseFromGround(enemy);
        return false;
    }

    private static void SetupDead(GmEnemy enemy) => PlayQuantizedDestroyedLSe();
}
