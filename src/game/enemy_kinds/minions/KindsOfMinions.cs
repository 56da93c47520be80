using Quorvane.Content;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.GmEnemyType;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>Companions that bosses release.</summary>
internal static class KindsOfMinions
{
    private static readonly EnemyKindTable s_kinds = new()
    {
        [kBoss04ReShipBit] = Middle(Look.kBoss04ReShipBit, life: 260, trueLife: 380).Usually(GlideOut(0f, 140f)),
        [kBoss05ReBall00] = Small(Look.kBoss01Ball, life: 30, trueLife: 44).Drops(2), // one becomes 21
        [kBoss05ReBall01] = Small(Look.kBoss01Ball, life: 160, trueLife: 230).Drops(3, 2),
    };

    /// <summary>The ship bit, from its carrier to its post.</summary>
    public static EnemyOrders GlideOut(float x, float y) => EnemyOrders.Velocity(x, y);
}
