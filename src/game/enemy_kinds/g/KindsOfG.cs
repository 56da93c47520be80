using Quorvane.Content;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.GmEnemyType;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>Small things in streams, mines, orbiters and sprayers.</summary>
internal static class KindsOfG
{
    private static readonly EnemyKindTable s_kinds = new()
    {
        [kG00] = Small(Look.kG, life: 4, trueLife: 6).Usually(Fly()),
        [kG01] = Small(Look.kG, life: 4, trueLife: 6).Usually(Fly()),
        [kG02] = Small(Look.kG, life: 8, trueLife: 12).With(GmEmySpecFlag.kNotCountDestructionRate), // it may go off first
        [kG03] = Small(Look.kG, life: 30, trueLife: 44).Drops(2).Exists(900), // alone it would circle for ever
        [kG04] = Small(Look.kG, life: 130, trueLife: 190).Drops(3, 2),
    };

    /// <summary>G00 and G01, along a heading (180 is down), straight or weaving, perhaps on the ground that passes.</summary>
    public static EnemyOrders Fly(
        float heading = 180f, float speed = 2.5f, float amplitude = 0f, float rate = 1000f, bool isOnGround = false) =>
        EnemyOrders.Weave(heading, speed, amplitude, rate).And(isOnGround ? 1f : 0f);

    /// <summary>G02 glows up in so many frames.</summary>
    public static EnemyOrders Glow(float frames = 60f) => EnemyOrders.Values(frames);

    /// <summary>G03 and G04 begin to fire after so many frames; a G03 begins so much further along its loops, too.</summary>
    public static EnemyOrders FireAfter(float frames) => EnemyOrders.Values(frames);
}
