/*
 * Ties each enemy type of this boss to its look, life values, score, drops and the behaviour that
 * drives it. Behaviours are given through nameof, so a renamed class cannot leave a stale name
 * here without a compile error.
 */
using Quorvane.Content;
using static Quorvane.Game.GmEmySpecDef;
using static Quorvane.Game.GmEnemyType;
using static Quorvane.Game.KindsOfBoss2Re;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>The battleship. Its parts end the grades, so the core's one life is that of the last.</summary>
internal static class KindsOfBoss2
{
    /// <summary>
    /// Where an entry gives both values, trueLife is the larger, as in 2500 and 3000. The ball
    /// borrows the look kBoss01Ball, so a change to that look shows here too.
    /// </summary>
    private static readonly EnemyKindTable s_kinds = new()
    {
        [kBoss02Core] = BossKinds.Core(life: 2200, trueLife: 2600).Behaves(nameof(GmBoss02Behavior)),
        [kBoss02Body] = Hull(nameof(GmBoss02BehaviorParts)),
        [kBoss02BatteryTop] = Gun(Look.kBoss02BatteryTop, life: 2500, trueLife: 3000),
        [kBoss02BatteryCenter] = Gun(Look.kBoss02BatteryCenter, life: 1400, trueLife: 1600),
        [kBoss02BatterySide] = Gun(Look.kBoss02BatterySide, life: 500, trueLife: 600).Scores(kScoreBossMidPartsDefault),
        [kBoss02BatterySmall] = Part(Look.kBoss02BatterySmall, life: 180, trueLife: 220, nameof(GmBoss02BehaviorSmallParts))
            .Scores(kScoreBossSmallPartsDefault).Drops(kItemDropHighObjDefault),
        [kBoss02Rocket] = Gun(Look.kBoss02Rocket, life: 540, trueLife: 640).Scores(kScoreBossMidPartsDefault),
        [kBoss02Ball] = Part(Look.kBoss01Ball, life: 260, trueLife: 320, nameof(GmBoss02BehaviorBall))
            .Scores(kScoreBossMidPartsDefault),
    };

    /// <summary>
    /// Fixes the behaviour to GmBoss02BehaviorParts. Kinds with another one, such as the small
    /// battery and the ball, go to Part directly.
    /// </summary>
    private static EnemyKind Gun(Look look, int life, int trueLife) =>
        Part(look, life, trueLife, nameof(GmBoss02BehaviorParts));
}
