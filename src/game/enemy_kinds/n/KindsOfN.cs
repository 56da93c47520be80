/*
 * Holds one table row that gives kN00 its small build, its look, its two life figures and three
 * drops.
 */
using Quorvane.Content;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.GmEnemyType;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>The hunters. They take no orders.</summary>
internal static class KindsOfN
{
    private static readonly EnemyKindTable s_kinds = new()
    {
        [kN00] = Small(Look.kN, life: 50, trueLife: 74).Drops(3),
    };
}
