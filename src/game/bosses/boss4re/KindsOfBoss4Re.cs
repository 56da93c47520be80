/*
 * Gives the remix of the land fortress its own life values, while the recipes for hull, gun, tank
 * and ball come from KindsOfBoss4 through the static using. A change to score, drops, flags or
 * behavior in those helpers therefore reaches both forms of the boss; a change to the numbers here
 * stays in the remix.
 */
using Quorvane.Content;
using static Quorvane.Game.GmEnemyType;
using static Quorvane.Game.KindsOfBoss4;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>The remix of the land fortress. The second life of each part is also that of the fifth chapter.</summary>
internal static class KindsOfBoss4Re
{
    /// <summary>
    /// Hulls take no life because they are unbreakable. The tire names its behavior after Tank,
    /// since Tank goes through Part, which has already set GmBoss04BehaviorParts. Keep both ball
    /// values above 250: a circling ball is left with 300 - 250 = 50, or 650 - 250 = 400 with the
    /// second life.
    /// </summary>
    private static readonly EnemyKindTable s_kinds = new()
    {
        [kBoss04ReCore] = KindsOfBoss1.Core(life: 1800, trueLife: 2500).Behaves(nameof(GmBoss04Behavior)),
        [kBoss04ReBody] = Hull(Look.kBoss04Body),
        [kBoss04ReShip] = Hull(Look.kBoss04Ship),

        [kBoss04ReBatteryMain] = Part(Look.kBoss04BatteryMain, life: 1000, trueLife: 1400),
        [kBoss04ReBatteryTop] = Part(Look.kBoss04BatteryRotational, life: 900, trueLife: 1300),
        [kBoss04ReBatterySmall] = SmallGun(Look.kBoss04BatterySmall, life: 130, trueLife: 190),
        [kBoss04ReTankFrontSmall] = Tank(Look.kBoss04TankFrontSmall, life: 300, trueLife: 430),
        [kBoss04ReTankFrontLarge] = Tank(Look.kBoss04TankFrontLarge, life: 360, trueLife: 520),

        [kBoss04ReShipBatteryMain] = Part(Look.kBoss04ShipBatteryMain, life: 700, trueLife: 1000),
        [kBoss04ReShipBatteryTop] = Part(Look.kBoss04ShipBatteryTop, life: 1300, trueLife: 1850),
        [kBoss04ReShipBatteryWing] = Tank(Look.kBoss04ShipBatteryWing, life: 320, trueLife: 460),

        [kBoss04ReBatteryCockpit] = Part(Look.kBoss04BatteryCockpit, life: 1000, trueLife: 1400),
        [kBoss04ReBatteryBack] = Part(Look.kBoss04BatteryRotational, life: 550, trueLife: 800),
        [kBoss04ReTankBack] = Tank(Look.kBoss04TankBack, life: 420, trueLife: 600),

        [kBoss04ReTire] = Tank(Look.kBoss04ReTire, life: 260, trueLife: 380).Behaves(nameof(GmBoss04ReBehaviorTire)),

        // Circling balls come with 250 less.
        [kBoss04ReBall] = Ball(life: 300, trueLife: 650),
    };
}
