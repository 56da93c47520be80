using Quorvane.Content;
using static Quorvane.Game.GmEnemyType;

namespace Quorvane.Game;

/// <summary>The remix of the first boss: a core with a life for each grade that it fights, and its balls.</summary>
internal static class KindsOfBoss1Re
{
    internal const int kWalking = 1;
    internal const int kPursuing = 2;

    private static readonly EnemyKindTable s_kinds = new()
    {
        [kBoss01ReCoreChapter] = Duel().ThenAs(LongWalk()).ThenAs(Pursuit()).ThenAs(Crash()),
        [kBoss01ReCore] = Duel().ThenAs(Scales()).ThenAs(LongWalk()).ThenAs(Pursuit()).ThenAs(Crash()),
        [kBoss01ReBall] = Ball(life: 380, trueLife: 520),
        [kBoss01ReBallScales] = Ball(life: 420, trueLife: 560),
        [kBoss01ReBrokenBall] = BossKinds.UnbreakableBall().Behaves(nameof(GmBoss01ReBehaviorParts)),
        [kBoss01ReCrashBall] = Ball(life: 200, trueLife: 280).Behaves(nameof(GmBoss01ReBehaviorCrashParts)),
    };

    // Orders for the core outside the chapters. Without one it also fights the scales and the pursuit from hard on.

    /// <summary>Duel, walk and crash.</summary>
    public static EnemyOrders Walk() => EnemyOrders.Values(kWalking);

    /// <summary>Duel, pursuit and crash.</summary>
    public static EnemyOrders Pursue() => EnemyOrders.Values(kPursuing);

    private static EnemyKind Duel() => BossKinds.Core(life: 1900, trueLife: 2500);

    private static EnemyKind Scales() => BossKinds.Core(life: 1500, trueLife: 2000);

    private static EnemyKind LongWalk() => BossKinds.Core(life: 2100, trueLife: 2800);

    private static EnemyKind Pursuit() => BossKinds.Core(life: 540, trueLife: 760);

    /// <summary>Each ball that crashes into it takes 500.</summary>
    private static EnemyKind Crash() => BossKinds.Core(life: 4200, trueLife: 5200);

    private static EnemyKind Ball(int life, int trueLife) =>
        BossKinds.Ball(life, trueLife).Behaves(nameof(GmBoss01ReBehaviorParts));
}
