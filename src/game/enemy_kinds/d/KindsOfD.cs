using Quorvane.Content;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.GmEnemyType;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>The cruisers. None takes orders; D06 appears right where a stage places it, so that must be in the field.</summary>
internal static class KindsOfD
{
    private static readonly EnemyKindTable s_kinds = new()
    {
        [kD00] = Middle(Look.kD, life: 380, trueLife: 560).Drops(5, 3),
        [kD01] = Large(Look.kD, life: 520, trueLife: 760),
        [kD02] = Large(Look.kD, life: 560, trueLife: 820),
        [kD03] = Middle(Look.kD, life: 260, trueLife: 380).Drops(4, 3),
        [kD04] = Large(Look.kD, life: 560, trueLife: 820),
        [kD05] = Large(Look.kD, life: 860, trueLife: 1250),
        [kD06] = Large(Look.kD, life: 1000, trueLife: 1400),
    };
}
