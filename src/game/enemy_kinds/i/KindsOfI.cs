using Quorvane.Audio;
using Quorvane.Content;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.GmEnemyType;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>The rockets. They are in reach for a second or two, so they die quickly. I01 and I02 break off even sooner.</summary>
internal static class KindsOfI
{
    private static readonly EnemyKindTable s_kinds = new()
    {
        [kI00] = Small(Look.kI, life: 30, trueLife: 46).Drops(3, 1).Sounds(CmnSeType.kNone),
        [kI01] = Small(Look.kI, life: 28, trueLife: 28).Drops(3, 1).Sounds(CmnSeType.kNone),
        [kI02] = Small(Look.kI, life: 26, trueLife: 26).Drops(3, 1).Sounds(CmnSeType.kNone),
        [kI03] = Small(Look.kI, life: 30, trueLife: 44).Drops(2, 1).Sounds(CmnSeType.kNone),
        [kI04] = Small(Look.kI04, life: 8, trueLife: 12),
        [kI05] = Small(Look.kI04, life: 8, trueLife: 12).Usually(Fly()),
        [kI06] = Small(Look.kI04, life: 10, trueLife: 15),
    };

    /// <summary>I05, straight along a heading (180 is down).</summary>
    public static EnemyOrders Fly(float heading = 180f) => EnemyOrders.Heading(heading);
}
