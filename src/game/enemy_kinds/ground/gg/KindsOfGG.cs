/*
 * Builds the table of life, look and drops for guns that ride on other enemies. Rows go through
 * two helpers, Gun for the GG types and SideGun for the GH types, so a change in a helper reaches
 * each row built with it.
 */
using Quorvane.Content;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.GmEnemyType;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>Guns that ride on others.</summary>
internal static class KindsOfGG
{
    /// <summary>
    /// Each row keeps trueLife above life, for example 170 over 120.
    /// </summary>
    private static readonly EnemyKindTable s_kinds = new()
    {
        [kGG00] = Gun(life: 120, trueLife: 170),
        [kGG01] = Gun(life: 120, trueLife: 170),
        [kGG02] = Gun(life: 60, trueLife: 90),
        [kGG03] = Gun(life: 60, trueLife: 90),
        [kGG04] = Gun(life: 140, trueLife: 200),
        [kGG05] = Gun(Look.kBoss02BatteryCenter, life: 240, trueLife: 360).Drops(4, 3),
        [kGG06] = Gun(life: 160, trueLife: 240).Drops(4, 2),
        [kGG07] = Gun(Look.kBoss02BatteryCenter, life: 260, trueLife: 390).Drops(4, 3),
        [kGG08] = Gun(life: 160, trueLife: 240).Drops(4, 2),
        [kGH00] = SideGun(),
        [kGH01] = SideGun(),
        [kGH02] = SideGun(),
    };

    /// <summary>GG05 and GG07 slide to their place; a GG07 fires its first fan a while later.</summary>
    public static EnemyOrders SlideBy(float x, float y, float scale = 0.5f, float wait = 0f) =>
        EnemyOrders.Velocity(x, y, scale, wait);

    /// <summary>
    /// Rows that name no look get kGG here; GG05 and GG07 pass their own to the overload below.
    /// </summary>
    private static EnemyKind Gun(int life, int trueLife) => Gun(Look.kGG, life, trueLife);

    private static EnemyKind Gun(Look look, int life, int trueLife) =>
        Middle(look, life, trueLife).Drops(3, 1).In(GmEmyDrawingPriority.kMiddle);

    private static EnemyKind SideGun() => Small(Look.kGH, life: 64, trueLife: 90).Drops(2);
}
