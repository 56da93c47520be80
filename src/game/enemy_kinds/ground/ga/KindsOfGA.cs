using Quorvane.Content;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.GmEnemyType;

namespace Quorvane.Game;

/// <summary>Guns on the ground.</summary>
internal static class KindsOfGA
{
    private static readonly EnemyKindTable s_kinds = new()
    {
        [kGA00] = Gun(life: 60, trueLife: 90),
        [kGA01] = Gun(life: 70, trueLife: 105),
        [kGA02] = Gun(life: 20, trueLife: 30),
        [kGA03] = Gun(life: 70, trueLife: 100).Drops(3, 1),
        [kGA04] = Gun(life: 90, trueLife: 135).Drops(3),
    };

    private static EnemyKind Gun(int life, int trueLife) => Small(GmEmyAppearanceType.kGA, life, trueLife)
        .Drops(2).In(GmEmyDrawingPriority.kLowest)
        .With(GmEmySpecFlag.kPlaceItemOnGround).Usually(Face());

    /// <summary>Each looks one way for ever (180 is down). GA03 has a long ray, or one that sweeps.</summary>
    public static EnemyOrders Face(float heading = 180f, bool isSweeping = false) =>
        EnemyOrders.Heading(heading, isSweeping ? 1f : 0f);
}
