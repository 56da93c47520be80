using Quorvane.Content;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.GmEnemyType;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>The bombers.</summary>
internal static class KindsOfE
{
    private static readonly EnemyKindTable s_kinds = new()
    {
        [kE00] = Large(Look.kE, life: 640, trueLife: 920).Usually(Come()),
        [kE01] = Middle(Look.kE, life: 260, trueLife: 380).Drops(4, 3),
        [kE02] = Middle(Look.kE, life: 220, trueLife: 320).Drops(4, 3),
        [kE03] = Middle(Look.kE, life: 180, trueLife: 260),
        [kE04] = Middle(Look.kE04, life: 170, trueLife: 250).Usually(LayCarpet()),
        [kE05] = Middle(Look.kE05, life: 90, trueLife: 135),
        [kE06] = Large(Look.kE, life: 480, trueLife: 700).Usually(Come()),
        [kE07] = Large(Look.kE, life: 480, trueLife: 700).Usually(Come()),
    };

    /// <summary>E00, E06 and E07, along a heading (180 is down); the last two perhaps with another life than usual.</summary>
    public static EnemyOrders Come(float heading = 180f, float life = 0f) => EnemyOrders.Heading(heading, life);

    /// <summary>
    /// E04 comes along one heading, lays its carpet, and leaves along another. Without speed it never leaves.
    /// </summary>
    /// <param name="isHovering">Its shots wait and then dart at the ship, instead of drifting on.</param>
    /// <param name="isOnGround">It moves with the ground.</param>
    /// <param name="way">How far it comes in before it fires. Bombers from behind need more than the usual way.</param>
    public static EnemyOrders LayCarpet(
        float heading = 180f, float exit = 0f, float speed = 2f, float stay = 60f, float life = 0f,
        bool isHovering = false, bool isOnGround = false, float way = 0f)
    {
        float[] others = [speed, isOnGround ? 1f : 0f, stay, life, isHovering ? 1f : 0f, way];
        return new EnemyOrders([heading, exit, .. others], [360f - heading, 360f - exit, .. others]);
    }
}
