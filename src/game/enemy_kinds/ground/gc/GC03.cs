/*
 * Runs a reactor that lays triangles, squares and hexagons around itself in rotation. The kind
 * table sets its life, the function set leads from hiding through firing to burning out, and
 * SetupNormal starts three endless scripts side by side. Those scripts stay in step only because
 * their waits add up to the same three ShapePause lengths.
 */
using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_GC;

namespace Quorvane.Game;

/// <summary>Triangles, squares and hexagons grow out of it. Leave each through a corner.</summary>
internal static class GC03
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kGC03] = Reactor(life: 1000, trueLife: 1400),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GC03 = new(
        Hide, WaitInGround, SetupNormal, Breathe, BreakDown, UpdateDead);

    private static void SetupNormal(GmEnemy enemy)
    {
        // Clears the ground before ComeOut makes the reactor visible and starts its timeline.
        ClearAround(enemy, 80f);
        ComeOut(enemy)
            .Fire(GmBlaType.kGC03_00, kEndless)
            .Fire(GmBlaType.kGC03_01, kEndless)
            .Fire(GmBlaType.kGC03_02, kEndless)
            .Run();
    }

    private static bool UpdateDead(GmEnemy enemy, float elapsed) => BurnOutAndClear(enemy, elapsed, radius: 120f);

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // Triangles, squares and hexagons in turn. Their corners are open.
        [GmBlaType.kGC03_00] = s => s
            .Look(kCircle, kPurple)
            .PolygonSides(3, By(4, 6, 8, 11, 14), speed: By(0.8f, 0.9f, 1f, 1.2f, 1.35f), Closed, Turned(0f))
            .Wait(ShapePause * 3f),

        [GmBlaType.kGC03_01] = s => s
            .Look(kCircle, kPurple)
            .Wait(ShapePause)
            .PolygonSides(4, By(3, 4, 6, 8, 11), speed: By(0.8f, 0.9f, 1f, 1.2f, 1.35f), Closed, Turned(0f))
            .Wait(ShapePause * 2f),

        [GmBlaType.kGC03_02] = s => s
            .Look(kCircle, kPurple)
            .Wait(ShapePause * 2f)
            .PolygonSides(6, By(2, 3, 4, 6, 8), speed: By(0.8f, 0.9f, 1f, 1.2f, 1.35f), Closed, Turned(0f))
            .Wait(ShapePause),
    };

    private static float Closed => By(0.6f, 0.65f, 0.7f, 0.76f, 0.8f);

    /// <summary>
    /// One third of a full round. At 84 the triangles come at 0, the squares at 84, the hexagons at
    /// 168, and the triangles again at 252. Change a wait in one script and the shapes drift apart.
    /// </summary>
    private static float ShapePause => By(110f, 100f, 84f, 66f, 54f);
}
