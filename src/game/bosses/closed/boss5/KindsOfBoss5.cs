/*
 * Ties the core and each ball type of this boss to its life values and to the behaviour class that
 * drives it. The core's entry chains five kinds with ThenAs, one for each life in order, while a
 * ball has a single kind. Behaviours are stored by class name, not as types.
 */
using Quorvane.Content;
using static Quorvane.Game.GmEnemyType;

namespace Quorvane.Game;

/// <summary>A core with a life for each grade in which it shows itself, and the balls of all grades.</summary>
internal static class KindsOfBoss5
{
    private static readonly EnemyKindTable s_kinds = new()
    {
        [kBoss05Core] = Core(life: 1900, trueLife: 2500)
            .ThenAs(Core(life: 1600, trueLife: 2200))
            .ThenAs(Core(life: 1300, trueLife: 1800))
            .ThenAs(Core(life: 1400, trueLife: 1900))
            .ThenAs(Core(life: 4800, trueLife: 6400)),
        [kBoss05Ball01] = Ball<GmBoss05BehaviorBall01>(life: 520, trueLife: 700),
        [kBoss05Ball02] = Ball<GmBoss05BehaviorBall01>(life: 620, trueLife: 840),
        [kBoss05Ball03] = Ball<GmBoss05BehaviorBall01>(life: 500, trueLife: 500), // nothing hurts it
        [kBoss05Ball04] = Ball<GmBoss05BehaviorBallExplosion>(life: 230, trueLife: 310),
        [kBoss05Ball05] = Ball<GmBoss05BehaviorBall01>(life: 300, trueLife: 420),
        [kBoss05Ball06] = Ball<GmBoss05BehaviorBall01>(life: 420, trueLife: 560),
        [kBoss05Ball07] = Ball<GmBoss05BehaviorBall00>(life: 380, trueLife: 520),
    };

    /// <summary>
    /// The five lives all name the same class, so they differ here only in their life values.
    /// </summary>
    private static EnemyKind Core(int life, int trueLife) =>
        BossKinds.Core(life, trueLife).Behaves(nameof(GmBoss05Behavior));

    /// <summary>
    /// The constraint keeps a class that isn't a parts behaviour from compiling here. Name is the
    /// bare class name without its namespace, such as GmBoss05BehaviorBall01, so renaming the class
    /// changes what is stored.
    /// </summary>
    private static EnemyKind Ball<TBehavior>(int life, int trueLife) where TBehavior : GmBossPartsBehavior =>
        BossKinds.Ball(life, trueLife).Behaves(typeof(TBehavior).Name);
}
