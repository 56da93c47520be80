using Quorvane.Content;
using static Quorvane.Game.GmEnemyType;

namespace Quorvane.Game;

/// <summary>The core with four balls, and its remix, which comes with the same balls.</summary>
internal static class KindsOfBoss3
{
    private static readonly EnemyKindTable s_kinds = new()
    {
        [kBoss03Core] = Core(life: 1900, trueLife: 2700),
        [kBoss03ReCore] = Core(life: 1600, trueLife: 2250),
        [kBoss03ReCoreChapter] = Core(life: 480, trueLife: 680).ThenAs(Core(life: 1600, trueLife: 2250)),
        [kBoss03Ball] = Ball(),
        [kBoss03ReBall] = Ball(),
    };

    private static EnemyKind Core(int life, int trueLife) => KindsOfBoss1.Core(life, trueLife).Behaves(nameof(GmBoss03Behavior));

    /// <summary>They are quick, so few shots reach them.</summary>
    private static EnemyKind Ball() => KindsOfBoss1.Ball(life: 260, trueLife: 380).Behaves(nameof(GmBoss03BehaviorBall));
}
