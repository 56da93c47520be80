/*
 * Lists the enemy kinds that make up the fourth boss, with the look and the life of each. The
 * helpers of KindsOfBoss4Re build the hulls, guns, tanks and balls, while the core comes from
 * BossKinds and is the only entry that names its behavior here.
 */
using Quorvane.Content;
using static Quorvane.Game.GmEnemyType;
using static Quorvane.Game.KindsOfBoss4Re;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>The land fortress. Its parts end the first grades, so the core's one life is that of the last.</summary>
internal static class KindsOfBoss4
{
    /// <summary>
    /// Where life is given, trueLife is about 1.4 to 1.5 times as much, as 2100 and 3000 for the
    /// core; keep the two in step. The hulls are given no life here. BatteryTop and BatteryBack
    /// share one look but not their life.
    /// </summary>
    private static readonly EnemyKindTable s_kinds = new()
    {
        [kBoss04Core] = BossKinds.Core(life: 2100, trueLife: 3000).Behaves(nameof(GmBoss04Behavior)),
        [kBoss04Body] = Hull(Look.kBoss04Body),
        [kBoss04Ship] = Hull(Look.kBoss04Ship),

        [kBoss04BatteryMain] = Part(Look.kBoss04BatteryMain, life: 1000, trueLife: 1400),
        [kBoss04BatteryTop] = Part(Look.kBoss04BatteryRotational, life: 900, trueLife: 1300),
        [kBoss04BatterySmall] = SmallGun(Look.kBoss04BatterySmall, life: 150, trueLife: 220),
        [kBoss04TankFrontSmall] = Tank(Look.kBoss04TankFrontSmall, life: 320, trueLife: 460),
        [kBoss04TankFrontLarge] = Tank(Look.kBoss04TankFrontLarge, life: 380, trueLife: 540),

        [kBoss04ShipBatteryMain] = Part(Look.kBoss04ShipBatteryMain, life: 800, trueLife: 1150),
        [kBoss04ShipBatteryTop] = Part(Look.kBoss04ShipBatteryTop, life: 1300, trueLife: 1850),
        [kBoss04ShipBatteryWing] = Tank(Look.kBoss04ShipBatteryWing, life: 350, trueLife: 500),

        [kBoss04BatteryCockpit] = Part(Look.kBoss04BatteryCockpit, life: 1000, trueLife: 1400),
        [kBoss04BatteryBack] = Part(Look.kBoss04BatteryRotational, life: 600, trueLife: 850),
        [kBoss04TankBack] = Tank(Look.kBoss04TankBack, life: 450, trueLife: 640),

        [kBoss04Ball] = Ball(life: 320, trueLife: 460),
    };
}
