using Quorvane.Content;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.GmEnemyType;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>The carriers of guns. They need no orders. M03 is made to last for its minute.</summary>
internal static class KindsOfM
{
    private static readonly EnemyKindTable s_kinds = new()
    {
        [kM00] = Middle(Look.kM, life: 450, trueLife: 650).Drops(4, 3),
        [kM01] = Middle(Look.kM, life: 340, trueLife: 500).Drops(4, 3),
        [kM02] = Large(Look.kM, life: 2000, trueLife: 2800).Drops(5, 8),
        [kM03] = Large(Look.kM, life: 7000, trueLife: 9000).Drops(5, 12),
    };
}
