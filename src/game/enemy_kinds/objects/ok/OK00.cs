/*
 * Defines a piece of ground scenery that fires nothing itself: it appears the way OF00 does, and
 * its normal update only calls ReleaseFromGround.
 */
using Quorvane.Content;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GroundObjects;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>A piece of a great ring on the ground.</summary>
internal static class OK00
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kOK00] = Scenery(Look.kOK, life: 90, trueLife: 130),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OK00 = new(OF00.SetupAppear, update_normal: UpdateNormal);

    private static bool UpdateNormal(GmEnemy enemy, float elapsed)
    {
        ReleaseFromGround(enemy);
        return false;
    }
}
