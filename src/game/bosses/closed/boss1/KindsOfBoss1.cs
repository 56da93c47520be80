using Quorvane.Content;
using static Quorvane.Game.GmEnemyType;

namespace Quorvane.Game;

/// <summary>The first boss: a core with a life for each grade with an attack, and its balls.</summary>
internal static class KindsOfBoss1
{
    private static readonly EnemyKindTable s_kinds = new()
    {
        [kBoss01Core] = BossKinds.Core(life: 1500, trueLife: 2000)
            .ThenAs(BossKinds.Core(life: 1600, trueLife: 2100))
            .ThenAs(BossKinds.Core(life: 1600, trueLife: 2100))
            .ThenAs(BossKinds.Core(life: 1700, trueLife: 2200))
            .ThenAs(BossKinds.Core(life: 2300, trueLife: 3000)),
        [kBoss01Ball] = BossKinds.Ball(life: 380, trueLife: 520),
        [kBoss01BallUnbreakable] = BossKinds.UnbreakableBall(),
    };
}
