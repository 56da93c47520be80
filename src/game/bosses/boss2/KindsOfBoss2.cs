/*
 * Defines the battleship's core, hull and parts by enemy type. The core is set up on its own,
 * while the hull comes from Hull, and the guns, rocket and ball come from Part, which adds their
 * common drops, drawing priority and flags.
 */
using Quorvane.Content;
using static Quorvane.Game.GmEnemyType;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>The battleship. Its parts end the grades, so the core's one life is that of the last.</summary>
internal static class KindsOfBoss2
{
    /// <summary>
    /// The core names no behavior here, unlike the rest. In each entry that has lives, trueLife is
    /// the larger number, as in 500 and 700 for the side battery.
    /// </summary>
    private static readonly EnemyKindTable s_kinds = new()
    {
        [kBoss02Core] = EnemyKind.Large(Look.kBoss01Core, life: 1500, trueLife: 2200).In(GmEmyDrawingPriority.kHigh),
        [kBoss02Body] = Hull(Look.kBoss02Body),
        [kBoss02BatteryTop] = Part<GmBoss02BehaviorParts>(Look.kBoss02BatteryTop, life: 1700, trueLife: 2500),
        [kBoss02BatteryCenter] = Part<GmBoss02BehaviorParts>(Look.kBoss02BatteryCenter, life: 1400, trueLife: 2000),
        [kBoss02BatterySide] = Part<GmBoss02BehaviorParts>(Look.kBoss02BatterySide, life: 500, trueLife: 700),
        [kBoss02BatterySmall] = Part<GmBoss02BehaviorSmallParts>(Look.kBoss02BatterySmall, life: 180, trueLife: 260),
        [kBoss02Rocket] = Part<GmBoss02BehaviorParts>(Look.kBoss02Rocket, life: 420, trueLife: 620),
        [kBoss02Ball] = Part<GmBoss02BehaviorBall>(Look.kBoss01Ball, life: 260, trueLife: 380),
    };

    /// <summary>
    /// Takes no life, since the kind is unbreakable; nameof keeps the behavior's name in step with
    /// its class.
    /// </summary>
    internal static EnemyKind Hull(Look look) => EnemyKind.Unbreakable(look).Behaves(nameof(GmBoss02BehaviorParts))
        .With(GmEmySpecFlag.kNotDisappearEnemyAll | GmEmySpecFlag.kDispBackGlow1L);

    /// <summary>Asleep it lies in the hull; awake it is drawn above it.</summary>
    internal static EnemyKind Part<Behavior>(Look look, int life, int trueLife) where Behavior : GmBossPartsBehavior =>
        EnemyKind.Large(look, life, trueLife).Drops(4, 2).Behaves(typeof(Behavior).Name).In(GmEmyDrawingPriority.kMiddle)
            .With(GmEmySpecFlag.kNotDisappearEnemyAll);
}
