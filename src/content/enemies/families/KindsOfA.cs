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
        [kA00] = Small(Look.kA, life: 3, trueLife: 4),
        [kA01] = Small(Look.kA01, life: 5, trueLife: 8),
        [kA02] = Middle(Look.kA, life: 60, trueLife: 90),
        [kA03] = Middle(Look.kA, life: 80, trueLife: 120),
        [kA04] = Small(Look.kA, life: 10, trueLife: 16).Drops(2),
        [kA05] = Small(Look.kA, life: 8, trueLife: 12).Drops(2),
        [kA06] = Small(Look.kA, life: 30, trueLife: 45).Drops(3, 1).Exists(900),
        [kA07] = Middle(Look.kA, life: 70, trueLife: 110).Drops(4, 3),
        [kA08] = Small(Look.kA, life: 4, trueLife: 6),
        [kA09] = Small(Look.kA, life: 6, trueLife: 9),
    };
}
