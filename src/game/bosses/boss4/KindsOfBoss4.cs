using Quorvane.Content;
using static Quorvane.Game.GmEmySpecDef;
using static Quorvane.Game.GmEnemyType;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>The land fortress. Its parts end the first grades, so the core's one life is that of the last.</summary>
internal static class KindsOfBoss4
{
    private static readonly EnemyKindTable s_kinds = new()
    {
        [kBoss04Core] = KindsOfBoss1.Core(life: 2100, trueLife: 3000).Behaves(nameof(GmBoss04Behavior)),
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
