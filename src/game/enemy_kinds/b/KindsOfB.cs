using Quorvane.Content;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.GmEnemyType;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>The broad gunships.</summary>
internal static class KindsOfB
{
    private static readonly EnemyKindTable s_kinds = new()
    {
        [kB00] = Large(Look.kB, life: 620, trueLife: 560), // it leaves earlier there
        [kB01] = Middle(Look.kB01, life: 200, trueLife: 300),
        [kB02] = Middle(Look.kB, life: 260, trueLife: 380).Drops(4, 3),
        [kB03] = Large(Look.kB, life: 520, trueLife: 580),
        [kB04] = Middle(Look.kB, life: 300, trueLife: 440).Drops(4, 3),
        [kB05] = Middle(Look.kB, life: 130, trueLife: 200).Usually(Dive()),
        [kB06] = Large(Look.kB, life: 560, trueLife: 700),
        [kB07] = Middle(Look.kB07, life: 280, trueLife: 420).Drops(4, 3).Usually(Post(160f, 120f)),
    };

    /// <summary>B05, along a heading (180 is down); it leaves to the side to which it drifts.</summary>
    public static EnemyOrders Dive(float heading = 180f) => EnemyOrders.Heading(heading);

    /// <summary>B07, to a place in the field; perhaps with another life than usual.</summary>
    public static EnemyOrders Post(float x, float y, float life = 0f) => EnemyOrders.GoTo(x, y, life);
}
