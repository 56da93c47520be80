/*
 * Spawns a small enemy that grows in, follows the ship while a timeline fires its one script, and
 * then leaves. Movement and firing run side by side in the normal state: UpdateNormal steers on
 * each update, while the timeline from SetupNormal decides when to fire and when DriftOff ends the
 * chase.
 */
using Quorvane.Content;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_A;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>Creeps after the ship, ever slower, and its rings beat like a heart. Then it drifts off.</summary>
internal static class A21
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kA21] = Small(Look.kA, life: 28, trueLife: 42).Drops(2),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_A21 = new(
        SetupAppear, GrowIn, SetupNormal, UpdateNormal, update_dead: Burst);

    private static void SetupAppear(GmEnemy enemy)
    {
        SetupLook(enemy);
        enemy.Vel = new Vector2(0f, 2f);
        Timeline.Of(enemy).FadeIn(0.4f, 0.32f, 15f).Run();
    }

    /// <summary>
    /// The two waits add up to 300 frames at every difficulty, 20 + 280 or 0 + 300, so only the
    /// moment of firing shifts and not the departure.
    /// </summary>
    private static void SetupNormal(GmEnemy enemy) => Timeline.Of(enemy)
        .Wait(By(20f, 20f, 0f, 0f, 0f))
        .Fire(GmBlaType.kA21_00)
        .Wait(By(280f, 280f, 300f, 300f, 300f))
        .Do(DriftOff)
        .Run();

    private static bool UpdateNormal(GmEnemy enemy, float elapsed)
    {
        // Runs from 0 to 1 between StateTime 120 and 180. At 150 it is 0.5, so Creep gets 1 - 0.25
        // = 0.75; from 180 on it gets 0.5.
        float tired = VclMath.Clamp((enemy.Behavior!.StateTime - 120f) / 60f, 0f, 1f);
        FallSilentWhenLow(enemy);
        return Creep(enemy, 1f - 0.5f * tired);
    }

    /// <summary>
    /// Keeps to the side it is already moving to; a sideways speed of exactly zero counts as
    /// rightward.
    /// </summary>
    private static void DriftOff(GmEnemy enemy) => Leave(enemy, enemy.Vel.X < 0f ? -0.1f : 0.1f, -0.025f);

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // A slow heart beats: two rings, a rest.
        [GmBlaType.kA21_00] = s => s
            .Look(kCircle, kPurple)
            .Repeat(By(2, 3, 4, 5, 6), beat => beat
                .OpenRing(By(6, 8, 11, 15, 20), gap: By(110f, 90f, 70f, 56f, 46f), speed: "1.1 + 0.6 * $rank").Wait(12f)
                .OpenRing(By(0, 0, 11, 15, 20), gap: By(110f, 90f, 90f, 76f, 62f), speed: "1.1 + 0.6 * $rank")
                .Wait(By(70f, 60f, 48f, 38f, 32f))),
    };
}
