using Quorvane.Content;
using static Quorvane.Game.GmEnemyType;

namespace Quorvane.Game;

/// <summary>The core with four balls, which are those of its remix.</summary>
internal static class KindsOfBoss3
{
    private static readonly EnemyKindTable s_kinds = new()
    {
        [kBoss03Core] = KindsOfBoss3Re.Core(life: 1900, trueLife: 2700),
        [kBoss03Ball] = KindsOfBoss3Re.Ball(),
    };
}
