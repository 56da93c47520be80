/*
 * Holds the stats of a third family, in a table found by its field type.
 */
using Quorvane.Game;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.GmEnemyType;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Content;

/// <summary>Small things in streams, mines, orbiters and sprayers.</summary>
internal static class KindsOfG
{
    /// <summary>
    /// The size class is chosen by hand, not derived from life: kG04 is Small like the rest, though
    /// its 130 is over four times kG03's 30.
    /// </summary>
    private static readonly EnemyKindTable s_kinds = new()
    {
        [kG00] = Small(Look.kG, life: 4, trueLife: 6),
        [kG01] = Small(Look.kG, life: 4, trueLife: 6),
        [kG02] = Small(Look.kG, life: 8, trueLife: 12).With(GmEmySpecFlag.kNotCountDestructionRate), // it may go off first
        [kG03] = Small(Look.kG, life: 30, trueLife: 44).Drops(2),
        [kG04] = Small(Look.kG, life: 130, trueLife: 190).Drops(3, 2),
    };
}
