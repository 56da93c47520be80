using Quorvane.Audio;
using Quorvane.Content;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.GmEmySpecDef;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>What the cores and the balls of all bosses have in common.</summary>
internal static class BossKinds
{
    private const float kSecond = 60f;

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
