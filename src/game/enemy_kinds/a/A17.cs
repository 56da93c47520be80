/*
 * Runs an escort that circles with a changing radius and shoots along its own rotation. It borrows
 * A08.SetupAppear, which stores the centre of the circle, and A08.BreakAway, which departs along
 * the current rotation, so a change to either affects both kinds.
 */
using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_A;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>An escort like A08, but its circle breathes, and all its shots fly outward.</summary>
internal static class A17
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kA17] = Small(Look.kA, life: 10, trueLife: 15),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_A17 = new(
        A08.SetupAppear, UpdateAppear, SetupNormal, UpdateNormal, update_dead: Burst);

    private static bool UpdateAppear(GmEnemy enemy, float elapsed) => GrowIn(enemy, elapsed) || UpdateNormal(enemy, elapsed);

    /// <summary>
    /// The first volley needs at most 80 frames (4 shots, 20 apart), so it is over well before the
    /// escort breaks away at 200. The second is fired on the way out.
    /// </summary>
    private static void SetupNormal(GmEnemy enemy) => Timeline.Of(enemy)
        .Fire(GmBlaType.kA17_00)
        .Wait(200f)
        .Do(A08.BreakAway)
        .Fire(GmBlaType.kA17_00)
        .Run();

    private static bool UpdateNormal(GmEnemy enemy, float elapsed)
    {
        // Once BreakAway has set it moving, circling must stop, and the rotation stays as it was,
        // so the last shots still point along the way out.
        if (!enemy.Vel.IsZero()) return false;
        // The cosine keeps this between 0.5 and 0.75, so the circle shrinks and widens but never
        // closes.
        float breath = 0.625f + 0.125f * VclMath.Cos((int)(307f * enemy.Behavior!.TotalTime));
        enemy.Rotation = Circle(enemy, growFrames: 30f, breath) + VclMath.kAngle90;
        return false;
    }

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // Outward from the breathing circle, four at a time.
        [GmBlaType.kA17_00] = s => s
            .Look(kMini, kPurple)
            .Repeat(By(1, 2, 4, 5, 7), shot => shot.Fire(Turned(0f), speed: "1.2 + 0.9 * $rank").Wait(By(40f, 30f, 20f, 15f, 11f))),
    };
}
