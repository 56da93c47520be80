using Quorvane.Content;
using static Quorvane.Game.GmEmySpecDef;
using static Quorvane.Game.GmEnemyType;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>The battleship's remix. Its parts end the grades, so the core's one life is that of the last.</summary>
internal static class KindsOfBoss2Re
{
    public const int kOneWinged = 1;
    public const int kEscorted = 2;
    public const int kWinged = 3;
    public const int kBowFirst = 4;

    private static readonly EnemyKindTable s_kinds = new()
    {
        [kBoss02ReCore] = BossKinds.Core(life: 2000, trueLife: 2700).Behaves(nameof(GmBoss02Behavior)),
        [kBoss02ReBody] = Hull(nameof(GmBoss02ReBehaviorParts)),
        [kBoss02ReBatteryTop] = Gun(Look.kBoss02BatteryTop, life: 1900, trueLife: 2600),
        [kBoss02ReBatteryCenter] = Gun(Look.kBoss02BatteryCenter, life: 1100, trueLife: 1500),
        [kBoss02ReBatterySide] = Gun(Look.kBoss02BatterySide, life: 500, trueLife: 700).Scores(kScoreBossMidPartsDefault),
        [kBoss02ReBatterySmall] = Part(Look.kBoss02BatterySmall, life: 170, trueLife: 240, nameof(GmBoss02BehaviorSmallParts))
            .Scores(kScoreBossSmallPartsDefault).Drops(kItemDropHighObjDefault),
        [kBoss02ReRocket] = Part(Look.kBoss02Rocket, life: 300, trueLife: 420, nameof(GmBoss02ReBehaviorRocket))
            .Scores(kScoreBossMidPartsDefault),
        [kBoss02ReBall] = Part(Look.kBoss01Ball, life: 150, trueLife: 210, nameof(GmBoss02ReBehaviorBall))
            .Scores(kScoreBossMidPartsDefault),
        [kBoss02ReMini00] = Escort(),
        [kBoss02ReMini01] = Escort(),
    };

    // Orders for the core. Without one it shows more of itself, the higher the difficulty.

    /// <summary>Rockets, the left wing and the core.</summary>
    public static EnemyOrders ShowOneWing() => EnemyOrders.Values(kOneWinged);

    /// <summary>Rockets, both wings and the core.</summary>
    public static EnemyOrders ShowWings() => EnemyOrders.Values(kWinged);

    /// <summary>The small ships, rockets and the core.</summary>
    public static EnemyOrders ShowEscort() => EnemyOrders.Values(kEscorted);

    /// <summary>The small ships, rockets, the bow and the core.</summary>
    public static EnemyOrders ShowBow() => EnemyOrders.Values(kBowFirst);

    /// <summary>It can't be destroyed: it goes when all that sits on it is gone.</summary>
    public static EnemyKind Hull(string behavior) => EnemyKind.Unbreakable(Look.kBoss02Body).Behaves(behavior)
        .With(GmEmySpecFlag.kNotDisappearEnemyAll | GmEmySpecFlag.kDispBackGlow1L);

    /// <summary>Asleep it lies in the hull; awake it is drawn above it.</summary>
    public static EnemyKind Part(Look look, int life, int trueLife, string behavior) =>
        EnemyKind.Large(look, life, trueLife).Scores(kScoreBossMainPartsDefault)
            .Awards(kScoreRankMinHighObjDefault, kScoreRankMaxHighObjDefault, fullFor: 480f, fallsOver: 720f)
            .Drops(kItemDropEarlyBossDefault).Behaves(behavior)
            .In(GmEmyDrawingPriority.kMiddle).With(GmEmySpecFlag.kNotDisappearEnemyAll);

    private static EnemyKind Gun(Look look, int life, int trueLife) =>
        Part(look, life, trueLife, nameof(GmBoss02ReBehaviorParts));

    private static EnemyKind Escort() =>
        Part(Look.kBoss02ReMini, life: 800, trueLife: 1100, nameof(GmBoss02ReBehavior_Mini))
            .Scores(kScoreBossMidPartsDefault);
}
