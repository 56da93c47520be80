/*
 * Pairs the three battleship types with their life, drops and sailing orders; the two plain ones
 * go through Ship, while the flagship is built directly, with drops and a slower speed.
 */
using Quorvane.Content;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.GmEnemyType;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>Battleships.</summary>
internal static class KindsOfGD
{
    private static readonly EnemyKindTable s_kinds = new()
    {
        [kGD00] = Ship(life: 700, trueLife: 1000),
        [kGD01] = Ship(life: 750, trueLife: 1050),
        [kGD02] = Large(Look.kGD, life: 950, trueLife: 1350).Drops(5, 8).Usually(Sail(speed: 0.2f)),
    };

    /// <summary>Along a heading (180 is down). A ship without speed never leaves.</summary>
    public static EnemyOrders Sail(float heading = 180f, float speed = 0.9f) => EnemyOrders.Heading(heading, speed);

    /// <summary>
    /// Sail() uses its defaults here: straight down at 0.9, against the flagship's 0.2.
    /// </summary>
    private static EnemyKind Ship(int life, int trueLife) => Large(Look.kGD, life, trueLife).Usually(Sail());
}
