using Quorvane.Content;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.GmEnemyType;

namespace Quorvane.Game;

/// <summary>Tanks.</summary>
internal static class KindsOfGE
{
    private static readonly EnemyKindTable s_kinds = new()
    {
        [kGE00] = Tank(life: 24, trueLife: 36),
        [kGE01] = Tank(life: 30, trueLife: 45),
        [kGE02] = Tank(life: 20, trueLife: 30),
        [kGE03] = Tank(life: 110, trueLife: 165).Drops(3, 1),
    };

    /// <summary>
    /// GE02 and GE03 along a heading for so many frames, GE02 also for ever (<paramref name="frames"/> below 0). GE03 fires
    /// bursts, or fans; the longer it drives, the longer are its breaks.
    /// </summary>
    public static EnemyOrders Drive(float heading, float speed, float frames, bool hasFans = false) =>
        EnemyOrders.Heading(heading, speed, frames, hasFans ? 1f : 0f);

    /// <summary>GE03 stands where it is and fires fans.</summary>
    public static EnemyOrders StandWithFans() => Drive(180f, 0f, 0f, hasFans: true);

    private static EnemyKind Tank(int life, int trueLife) => Small(GmEmyAppearanceType.kGE, life, trueLife)
        .Drops(2).In(GmEmyDrawingPriority.kLowest).With(GmEmySpecFlag.kPlaceItemOnGround);
}
