using Quorvane.Content;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.GmEnemyType;

namespace Quorvane.Game;

/// <summary>Reactors. Stop the ground before they come out, and go on after a while: nobody has to destroy them.</summary>
internal static class KindsOfGC
{
    private static readonly EnemyKindTable s_kinds = new()
    {
        [kGC00] = Reactor(life: 700, trueLife: 1000),
        [kGC01] = Reactor(life: 600, trueLife: 900),
        [kGC02] = Reactor(life: 900, trueLife: 1300),
        [kGC03] = Reactor(life: 1000, trueLife: 1400),
        [kGC04] = Reactor(life: 900, trueLife: 1300),
        [kGC05] = Reactor(life: 1000, trueLife: 1400),
        [kGC06] = Reactor(life: 1200, trueLife: 1700),
        [kGC07] = Reactor(life: 900, trueLife: 1300),
        [kGC08] = Reactor(life: 450, trueLife: 650),
        [kGC09] = Reactor(life: 1100, trueLife: 1600),
        [kGC10] = Reactor(life: 1500, trueLife: 2200).Drops(5, 12),
    };

    /// <summary>It doesn't announce itself and throws no debris.</summary>
    public static EnemyOrders AtOnce() => EnemyOrders.Values(1f);

    private static EnemyKind Reactor(int life, int trueLife) =>
        Large(GmEmyAppearanceType.kGC, life, trueLife).With(GmEmySpecFlag.kPlaceItemOnGround);
}
