/*
 * Holds the stats of a second family in a table that the game finds by its field type, one row for
 * each kind.
 */
using Quorvane.Game;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.GmEnemyType;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Content;

/// <summary>The darts.</summary>
internal static class KindsOfC
{
    /// <summary>
    /// kC09 stands apart: the only Large one, with its own look and 700 life where the others have
    /// at most 14.
    /// </summary>
    private static readonly EnemyKindTable s_kinds = new()
    {
        [kC00] = Small(Look.kC, life: 12, trueLife: 18),
        [kC01] = Small(Look.kC, life: 5, trueLife: 8),
        [kC02] = Small(Look.kC, life: 5, trueLife: 8),
        [kC03] = Small(Look.kC, life: 4, trueLife: 6),
        [kC04] = Small(Look.kC, life: 14, trueLife: 20).Drops(2),
        [kC05] = Small(Look.kC, life: 14, trueLife: 20).Drops(2),
        [kC06] = Small(Look.kC, life: 8, trueLife: 12),
        [kC07] = Small(Look.kC, life: 8, trueLife: 12),
        [kC08] = Small(Look.kC, life: 8, trueLife: 12),
        [kC09] = Large(Look.kC09, life: 700, trueLife: 1000),
    };
}
