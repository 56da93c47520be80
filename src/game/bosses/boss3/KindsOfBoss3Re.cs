using Quorvane.Content;
using static Quorvane.Game.GmEnemyType;

namespace Quorvane.Game;

/// <summary>The core with four balls.</summary>
internal static class KindsOfBoss3Re
{
    private static readonly EnemyKindTable s_kinds = new()
    {
        [kBoss03ReCore] = Core(life: 1600, trueLife: 2250),
        [kBoss03ReCoreChapter] = Core(life: 480, trueLife: 680)
            .ThenAs(Core(life: 1600, trueLife: 2250))
            .ThenAs(Core(life: 1600, trueLife: 2250)), // only awake
        [kBoss03ReBall] = Ball(),
    };

    public const int kAwake = 1;

    /// <summary>An order for the core that ends a chapter: it doesn't hide, its walls move, and all keeps time with its beat.</summary>
    public static EnemyOrders Wake() => EnemyOrders.Values(kAwake);

    public static EnemyKind Core(int life, int trueLife) => BossKinds.Core(life, trueLife).Behaves(nameof(GmBoss03Behavior));

    /// <summary>They are quick, so few shots reach them.</summary>
    public static EnemyKind Ball() => BossKinds.Ball(life: 260, trueLife: 380).Behaves(nameof(GmBoss03BehaviorBall));
}
