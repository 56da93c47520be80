using Quorvane.Audio;
using Quorvane.Content;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.GmEmySpecDef;
using static Quorvane.Game.GmEnemyType;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>The first boss: a core with a life for each grade with an attack, and its balls.</summary>
internal static class KindsOfBoss1
{
    private const float kSecond = 60f;

    private static readonly EnemyKindTable s_kinds = new()
    {
        [kBoss01Core] = Core(life: 1500, trueLife: 2000)
            .ThenAs(Core(life: 1600, trueLife: 2100))
            .ThenAs(Core(life: 1600, trueLife: 2100))
            .ThenAs(Core(life: 1700, trueLife: 2200))
            .ThenAs(Core(life: 2300, trueLife: 3000)),
        [kBoss01Ball] = Ball(life: 380, trueLife: 520),
        [kBoss01BallUnbreakable] = UnbreakableBall(),
    };

    /// <summary>One grade of a core.</summary>
    public static EnemyKind Core(int life, int trueLife, Look look = Look.kBoss01Core) =>
        Large(look, life, trueLife).Scores(kScoreBossCoreDefault)
            .Awards(kScoreRankMinBossDefault, kScoreRankMaxBossDefault, fullFor: 12f * kSecond, fallsOver: 18f * kSecond)
            .Drops(kItemDropBossDefault).Sounds(CmnSeType.kNone)
            .With(GmEmySpecFlag.kDispScoreRankLonger | GmEmySpecFlag.kNotDisappearEnemyAll)
            .Behaves(nameof(GmBoss01Behavior)); // the core itself chooses the one of its grade

    /// <summary>It is drawn over the lines, which belong to the core.</summary>
    public static EnemyKind Ball(int life, int trueLife) =>
        Large(Look.kBoss01Ball, life, trueLife).Scores(kScoreBossBallDefault)
            .Awards(kScoreRankMinEarlyBossDefault, kScoreRankMaxEarlyBossDefault, fullFor: 8f * kSecond, fallsOver: 12f * kSecond)
            .Drops(kItemDropEarlyBossDefault).Sounds(CmnSeType.kNone)
            .In(GmEmyDrawingPriority.kMiddle).With(GmEmySpecFlag.kNotDisappearEnemyAll).Behaves(nameof(GmBoss01BehaviorParts));

    public static EnemyKind UnbreakableBall() =>
        Unbreakable(Look.kBoss01Ball)
            .In(GmEmyDrawingPriority.kMiddle).With(GmEmySpecFlag.kNotDisappearEnemyAll | GmEmySpecFlag.kDispBackGlow1 | GmEmySpecFlag.kDispBackGlow2)
            .Behaves(nameof(GmBoss01BehaviorParts));
}
