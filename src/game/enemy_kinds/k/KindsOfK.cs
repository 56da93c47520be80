using Quorvane.Content;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.GmEnemyType;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>The flying bombs. They go off by themselves, so nobody has to catch them.</summary>
internal static class KindsOfK
{
    private static readonly EnemyKindTable s_kinds = new()
    {
        [kK00] = Small(Look.kK, life: 24, trueLife: 36).Drops(2).With(GmEmySpecFlag.kNotCountDestructionRate),
        [kK01] = Small(Look.kK, life: 20, trueLife: 30).Drops(2).With(GmEmySpecFlag.kNotCountDestructionRate),
        [kK02] = Small(Look.kK, life: 70, trueLife: 100).Drops(3).With(GmEmySpecFlag.kNotCountDestructionRate).Usually(Hunt()),
    };

    /// <summary>K02, first along a heading (180 is down).</summary>
    public static EnemyOrders Hunt(float speed = 3f, float heading = 180f) => new([speed, heading], [speed, 360f - heading]);
}
