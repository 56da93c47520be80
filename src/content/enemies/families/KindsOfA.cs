using Quorvane.Game;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.GmEnemyType;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Content;

/// <summary>The small spinning fighters.</summary>
internal static class KindsOfA
{
    private static readonly EnemyKindTable s_kinds = new()
    {
        [kA00] = Small(Look.kA, life: 4, trueLife: 6),
        [kA01] = Small(Look.kA01, life: 8, trueLife: 12),
        [kA02] = Middle(Look.kA, life: 180, trueLife: 260),
        [kA03] = Middle(Look.kA, life: 200, trueLife: 300),
        [kA04] = Small(Look.kA, life: 16, trueLife: 24).Drops(2),
        [kA05] = Small(Look.kA, life: 14, trueLife: 20).Drops(2),
        [kA06] = Small(Look.kA, life: 60, trueLife: 90).Drops(3, 1).Exists(900),
        [kA07] = Middle(Look.kA, life: 220, trueLife: 330).Drops(4, 3),
        [kA08] = Small(Look.kA, life: 8, trueLife: 12),
        [kA09] = Small(Look.kA, life: 12, trueLife: 18),
    };
}
