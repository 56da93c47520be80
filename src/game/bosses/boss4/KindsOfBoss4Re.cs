using Quorvane.Content;
using static Quorvane.Game.GmEmySpecDef;
using static Quorvane.Game.GmEnemyType;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>The remix of the land fortress. The second life of each part is also that of the fifth chapter.</summary>
internal static class KindsOfBoss4Re
{
    private static readonly EnemyKindTable s_kinds = new()
    {
        [kBoss04ReCore] = BossKinds.Core(life: 3000, trueLife: 3000).Behaves(nameof(GmBoss04Behavior)),
        [kBoss04ReBody] = Hull(Look.kBoss04Body),
        [kBoss04ReShip] = Hull(Look.kBoss04Ship),

        [kBoss04ReBatteryMain] = Part(Look.kBoss04BatteryMain, life: 1400, trueLife: 1400),
        [kBoss04ReBatteryTop] = Part(Look.kBoss04BatteryRotational, life: 1300, trueLife: 1300),
        [kBoss04ReBatterySmall] = SmallGun(Look.kBoss04BatterySmall, life: 130, trueLife: 190),
        [kBoss04ReTankFrontSmall] = Tank(Look.kBoss04TankFrontSmall, life: 300, trueLife: 430),
        [kBoss04ReTankFrontLarge] = Tank(Look.kBoss04TankFrontLarge, life: 360, trueLife: 520),

        [kBoss04ReShipBatteryMain] = Part(Look.kBoss04ShipBatteryMain, life: 700, trueLife: 1000),
        [kBoss04ReShipBatteryTop] = Part(Look.kBoss04ShipBatteryTop, life: 1300, trueLife: 1850),
        [kBoss04ReShipBatteryWing] = Tank(Look.kBoss04ShipBatteryWing, life: 320, trueLife: 460),

        [kBoss04ReBatteryCockpit] = Part(Look.kBoss04BatteryCockpit, life: 1400, trueLife: 1400),
        [kBoss04ReBatteryBack] = Part(Look.kBoss04BatteryRotational, life: 800, trueLife: 800),
        [kBoss04ReTankBack] = Tank(Look.kBoss04TankBack, life: 420, trueLife: 600),

        [kBoss04ReTire] = Tank(Look.kBoss04ReTire, life: 260, trueLife: 380).Behaves(nameof(GmBoss04ReBehaviorTire)),

        // Circling balls come with 250 less.
        [kBoss04ReBall] = Ball(life: 300, trueLife: 650),
    };

    /// <summary>It can't be destroyed: it goes when all that sits on it is gone.</summary>
    public static EnemyKind Hull(Look look) => EnemyKind.Unbreakable(look).Behaves(nameof(GmBoss04BehaviorParts))
        .With(GmEmySpecFlag.kNotDisappearEnemyAll | GmEmySpecFlag.kDispBackGlow1L);

    /// <summary>A gun that a grade depends on. Asleep it lies on the hull; awake its seat says how high.</summary>
    public static EnemyKind Part(Look look, int life, int trueLife) =>
        EnemyKind.Large(look, life, trueLife).Scores(kScoreBossMainPartsDefault)
            .Awards(kScoreRankMinHighObjDefault, kScoreRankMaxHighObjDefault, fullFor: 480f, fallsOver: 720f)
            .Drops(kItemDropEarlyBossDefault).Behaves(nameof(GmBoss04BehaviorParts))
            .In(GmEmyDrawingPriority.kMiddle).With(GmEmySpecFlag.kNotDisappearEnemyAll);

    /// <summary>Worth the while, though no grade waits for it.</summary>
    public static EnemyKind Tank(Look look, int life, int trueLife) =>
        Part(look, life, trueLife).Scores(kScoreBossMidPartsDefault).Drops(kItemDropHighObjDefault);

    public static EnemyKind SmallGun(Look look, int life, int trueLife) =>
        Part(look, life, trueLife).Scores(kScoreBossSmallPartsDefault).Drops(kItemDropHighObjDefault)
            .Behaves(nameof(GmBoss04BehaviorSmallParts));

    public static EnemyKind Ball(int life, int trueLife) =>
        Part(Look.kBoss01Ball, life, trueLife).Scores(kScoreBossMidPartsDefault).Behaves(nameof(GmBoss04BehaviorBall));
}
