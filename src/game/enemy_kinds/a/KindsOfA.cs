using Quorvane.Audio;
using Quorvane.Content;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.GmEnemyType;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>The small spinning fighters.</summary>
internal static class KindsOfA
{
    private static readonly EnemyKindTable s_kinds = new()
    {
        [kA00] = Small(Look.kA, life: 4, trueLife: 6),
        [kA01] = Small(Look.kA01, life: 8, trueLife: 12),
        [kA02] = Middle(Look.kA, life: 180, trueLife: 260),
        [kA03] = Middle(Look.kA, life: 200, trueLife: 300).Usually(Glide()),
        [kA04] = Small(Look.kA, life: 16, trueLife: 24).Drops(2),
        [kA05] = Small(Look.kA, life: 14, trueLife: 20).Drops(2),
        [kA06] = Small(Look.kA, life: 60, trueLife: 90).Drops(3, 1).Exists(900),
        [kA07] = Middle(Look.kA, life: 220, trueLife: 330).Drops(4, 3),
        [kA08] = Small(Look.kA, life: 8, trueLife: 12),
        [kA09] = Small(Look.kA, life: 4, trueLife: 6),
        [kA10] = Small(Look.kA, life: 80, trueLife: 110).Drops(3, 1).Sounds(CmnSeType.kNone),
        [kA11] = Small(Look.kA, life: 10, trueLife: 15),
        [kA12] = Small(Look.kA, life: 10, trueLife: 15).Usually(Drift()),
        [kA13] = Small(Look.kA, life: 4, trueLife: 6),
        [kA14] = Small(Look.kA, life: 20, trueLife: 30).Drops(2),
        [kA15] = Small(Look.kA, life: 28, trueLife: 42).Drops(3),
        [kA16] = Small(Look.kA, life: 60, trueLife: 90).Drops(3, 1),
        [kA17] = Small(Look.kA, life: 10, trueLife: 15),
        [kA18] = Small(Look.kA, life: 44, trueLife: 64).Drops(2),
        [kA19] = Small(Look.kA, life: 36, trueLife: 54).Drops(2).Usually(EnemyOrders.Weave(speed: 1.5f, amplitude: 40f, rate: 700f)),
        [kA20] = Middle(Look.kA, life: 170, trueLife: 250).Usually(EnemyOrders.Weave(speed: 1.5f, amplitude: 40f, rate: 700f)),
        [kA21] = Small(Look.kA, life: 28, trueLife: 42).Drops(2),
        [kA22] = Small(Look.kA, life: 12, trueLife: 18).Usually(GlideTo(160f, 120f)),
        [kA23] = Small(Look.kA, life: 5, trueLife: 8).Usually(CloseIn()),
        [kA24] = Small(Look.kA, life: 14, trueLife: 20),
        [kA25] = Small(Look.kA, life: 20, trueLife: 30).Drops(2).Usually(Step()),
        [kA26] = Small(Look.kA26, life: 40, trueLife: 60).Drops(3),
        [kA27] = Small(Look.kA, life: 24, trueLife: 36).Drops(2),
        [kA28] = Middle(Look.kA, life: 700, trueLife: 1000).Drops(5, 5).Exists(2400),
    };

    /// <summary>A01 shoots twice, once, or not at all.</summary>
    public static EnemyOrders Shoot(int times) => EnemyOrders.Values(2f - times);

    /// <summary>A03, along a heading (180 is down). It sways to one side first, or to the other.</summary>
    public static EnemyOrders Glide(float heading = 180f, bool isOtherWay = false) =>
        EnemyOrders.Heading(heading, isOtherWay ? 1f : 0f);

    /// <summary>A12, in units a frame.</summary>
    public static EnemyOrders Drift(float x = 0f, float y = 0.5f) => EnemyOrders.Velocity(x, y);

    /// <summary>A14 hovers instead of diving.</summary>
    public static EnemyOrders Hover() => EnemyOrders.Values(1f);

    /// <summary>A22, to a place in the field.</summary>
    public static EnemyOrders GlideTo(float x, float y, float frames = 40f) => EnemyOrders.GoTo(x, y, frames);

    /// <summary>A23 begins somewhere on a ring about the ship (0 is above it) and turns by <paramref name="turn"/> a frame.</summary>
    public static EnemyOrders CloseIn(
        float degrees = 0f, float radius = 160f, bool isCounterclockwise = false, float turn = 307f, float life = 0f) =>
        new(
            [degrees, radius, isCounterclockwise ? 1f : 0f, turn, life],
            [360f - degrees, radius, isCounterclockwise ? 0f : 1f, turn, life]);

    /// <summary>A25 goes to and fro in five steps with a pause after each: 16.4 frames keep it on the beat.</summary>
    public static EnemyOrders Step(float width = 60f, float pause = 37.9f) => EnemyOrders.Values(width, pause);

    /// <summary>A08, A09 and A17 about the place where they appear, from an angle on (0 is to the right, 90 below).</summary>
    public static EnemyOrders Orbit(float radius, float degrees, float turn = 894f) => new(
        [radius, VclMath.Deg2Ang(degrees), turn], [radius, VclMath.Deg2Ang(180f - degrees), -turn]);
}
