/*
 * Pairs the table row of kN00 with its behavior. SetupAppear paints it and runs the flash-in,
 * GrowInAhead takes it through appearing, UpdateNormal hands each step to HuntShip, and Burst ends
 * it.
 */
using Quorvane.Content;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmySpec_K;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>The hunter: a flying bomb (K02) that never bursts. Fire holds it up.</summary>
internal static class N00
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kN00] = Small(Look.kN, life: 50, trueLife: 74).Drops(3),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_N00 = new(
        SetupAppear, GrowInAhead, null, UpdateNormal, update_dead: Burst);

    private static readonly Color4f kBaseColor = new(0.5f, 0f, 1f, 1f);
    private static readonly Color4f kSpreadColor = new(0.2f, 0f, 0.5f, 1f);

    private static void SetupAppear(GmEnemy enemy)
    {
        SetupLook(enemy, kBaseColor, kSpreadColor, glow: 1f);
        Timeline.Of(enemy).FlashIn(0.02f, 0.5f, 15f).Run();
    }

    /// <summary>
    /// HuntShip does the steering and its result goes straight back to the caller. The speed under
    /// fire is half the usual one, 1.25 against 2.5.
    /// </summary>
    private static bool UpdateNormal(GmEnemy enemy, float elapsed) =>
        HuntShip(enemy, elapsed, speed: 2.5f, speedUnderFire: 1.25f, Color4f.Blue);
}
