/*
 * Lists life, look and drops for the six station kinds. The rows for kH03, kH04 and kH05 repeat
 * the figures in those kinds' own classes, so a change to one place leaves the other as it was.
 */
using Quorvane.Content;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.GmEnemyType;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>The turning stations. None takes orders.</summary>
internal static class KindsOfH
{
    private static readonly EnemyKindTable s_kinds = new()
    {
        [kH00] = Large(Look.kH, life: 620, trueLife: 720),
        [kH01] = Large(Look.kH, life: 400, trueLife: 420),
        [kH02] = Large(Look.kH, life: 700, trueLife: 1000),
        [kH03] = Large(Look.kH, life: 900, trueLife: 1300),
        [kH04] = Middle(Look.kH, life: 240, trueLife: 360).Drops(4, 3),
        [kH05] = Large(Look.kH, life: 1900, trueLife: 2800),
    };
}
