/*
 * Lists the stats of one enemy family as data: each row ties a kind to its size class, look and
 * two life values, and chained calls then set what departs from the size class. No code here reads
 * the table; the game finds it through its type, so the field has to stay a static EnemyKindTable.
 */
using Quorvane.Audio;
using Quorvane.Game;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.GmEnemyType;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Content;

/// <summary>The small spinning fighters.</summary>
internal static class KindsOfA
{
    /// <summary>
    /// Rows are assigned by key, so a second row for the same kind would silently replace the first
    /// instead of throwing. trueLife is higher than life in every row, by roughly half: 4 becomes
    /// 6, 80 becomes 110. Only kA01 and kA26 have a look of their own; the others share kA and
    /// differ by numbers and size class.
    /// </summary>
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
        [kA10] = Small(Look.kA, life: 80, trueLife: 110).Drops(3, 1).Sounds(CmnSeType.kNone),
        [kA11] = Small(Look.kA, life: 10, trueLife: 15),
        [kA12] = Small(Look.kA, life: 10, trueLife: 15),
        [kA13] = Small(Look.kA, life: 4, trueLife: 6),
        [kA14] = Small(Look.kA, life: 20, trueLife: 30).Drops(2),
        [kA15] = Small(Look.kA, life: 28, trueLife: 42).Drops(3),
        [kA16] = Small(Look.kA, life: 60, trueLife: 90).Drops(3, 1),
        [kA17] = Small(Look.kA, life: 10, trueLife: 15),
        [kA18] = Small(Look.kA, life: 44, trueLife: 64).Drops(2),
        [kA19] = Small(Look.kA, life: 36, trueLife: 54).Drops(2),
        [kA20] = Middle(Look.kA, life: 170, trueLife: 250),
        [kA21] = Small(Look.kA, life: 28, trueLife: 42).Drops(2),
        [kA22] = Small(Look.kA, life: 12, trueLife: 18),
        [kA23] = Small(Look.kA, life: 5, trueLife: 8),
        [kA24] = Small(Look.kA, life: 14, trueLife: 20),
        [kA25] = Small(Look.kA, life: 20, trueLife: 30).Drops(2),
        [kA26] = Small(Look.kA26, life: 40, trueLife: 60).Drops(3),
        [kA27] = Small(Look.kA, life: 24, trueLife: 36).Drops(2),
        [kA28] = Middle(Look.kA, life: 700, trueLife: 1000).Drops(5, 5).Exists(2400),
    };
}
