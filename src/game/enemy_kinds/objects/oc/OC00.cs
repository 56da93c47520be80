/*
 * Defines a box that neither moves nor fires, with handlers other ground objects borrow: OE00
 * appears through SetupAppear, and OC01 calls SetupDead before its own answer. A change to either
 * one shows there too.
 */
using Quorvane.Content;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GroundObjects;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>A flat box on the ground.</summary>
internal static class OC00
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kOC00] = Scenery(Look.kOC, life: 24, trueLife: 36),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OC00 = new(
        SetupAppear, setup_dead: SetupDead, update_dead: Burst);

    public static void SetupAppear(GmEnemy enemy)
    {
        PaintAsGround(enemy);
        SetSize(enemy, 0.5f);
    }

    public static void SetupDead(GmEnemy enemy) => CreateVfxOnGround(enemy, GmVfxType.kLineCircleM);
}
