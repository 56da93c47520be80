using Quorvane.Content;
using static Quorvane.Game.GmEnemyType;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>The last boss: one life inside the ring of balls, and one for the last act.</summary>
internal static class KindsOfBoss5Re
{
    private static readonly EnemyKindTable s_kinds = new()
    {
        [kBoss05ReCore] = Core(life: 2400, trueLife: 2500).ThenAs(Core(life: 8600, trueLife: 6400)),
        [kBoss05ReBall03] = BossKinds.Ball(life: 420, trueLife: 560).Behaves(nameof(GmBoss05ReBehaviorBall)),
    };

    private static EnemyKind Core(int life, int trueLife) =>
        BossKinds.Core(life, trueLife, Look.kBoss05ReCore).Behaves(nameof(GmBoss05Behavior));
}
