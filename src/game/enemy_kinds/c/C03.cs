/*
 * Keeps an enemy weaving from its appearance on. SetupAppear prepares the weave before either
 * update advances it, and the same step serves both states, so the normal state needs no setup of
 * its own.
 */
using Quorvane.Content;
using Quorvane.Stg;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;
using static Quorvane.Game.GmEmySpec_C;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>Weaves along its way and never shoots.</summary>
internal static class C03
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kC03] = Small(Look.kC, life: 4, trueLife: 6).Usually(EnemyOrders.Weave()),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_C03 = new(
        SetupAppear, UpdateAppear, null, UpdateNormal, update_dead: Burst);

    private static void SetupAppear(GmEnemy enemy)
    {
        SetupSinMove(enemy);
        enemy.Attr |= StgObject.Attribute.kRotateDir;
        SetupLook(enemy);
        Timeline.Of(enemy).FlashIn(0.75f, 0.45f, 5f).Run();
    }

    /// <summary>
    /// UpdateNormal returns false, so GrowIn alone decides the result. When GrowIn returns true,
    /// the weave step is skipped for that call.
    /// </summary>
    private static bool UpdateAppear(GmEnemy enemy, float elapsed) => GrowIn(enemy, elapsed) || UpdateNormal(enemy, elapsed);

    private static bool UpdateNormal(GmEnemy enemy, float elapsed)
    {
        UpdateSinMove(enemy, elapsed);
        return false;
    }
}
