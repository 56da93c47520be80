/*
 * In the normal state the update creeps while a timeline starts the stream of shots and later
 * calls SwerveOff. At some difficulties the stream repeats without end, so SwerveOff must stop it
 * as well as turn the enemy away.
 */
using Quorvane.Content;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_A;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>Creeps toward the ship with a steady trickle of shots, and swerves off to the nearer side.</summary>
internal static class A05
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kA05] = Small(Look.kA, life: 14, trueLife: 20).Drops(2),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_A05 = new(
        SetupAppear, GrowIn, SetupNormal, UpdateNormal, update_dead: Burst);

    private static void SetupAppear(GmEnemy enemy)
    {
        // In a pre-chapter both arguments are half of LifeMax, so 14 becomes 7.
        if (IsPreChapter) enemy.ReviveWithLife(enemy.LifeMax * 0.5f, enemy.LifeMax * 0.5f);
        SetupLook(enemy);
        Timeline.Of(enemy).FadeIn(0.8f, 0.2f, 15f).Run();
    }

    /// <summary>
    /// The waits add up to 120 frames at each difficulty, 40 + 80 or 0 + 120. A repeat of 2 runs
    /// out by itself, while -1 goes on until SwerveOff.
    /// </summary>
    private static void SetupNormal(GmEnemy enemy) => Timeline.Of(enemy)
        .Wait(By(40f, 40f, 0f, 0f, 0f))
        .Fire(GmBlaType.kA05, repeat: By(2, 2, -1, -1, -1))
        .Wait(By(80f, 80f, 120f, 120f, 120f))
        .Do(SwerveOff)
        .Run();

    private static bool UpdateNormal(GmEnemy enemy, float elapsed) => Creep(enemy, 0.35f);

    private static void SwerveOff(GmEnemy enemy)
    {
        // An enemy exactly on the centre line goes right.
        bool isLeft = enemy.GetGlobalPos2f().X < StgEnvironment.WorldCenterX;
        // Only the acceleration is set, so the swerve builds up from the velocity it already has,
        // twice as strongly sideways as upward.
        enemy.Acc = new Vector2(isLeft ? -0.5f : 0.5f, -0.25f);
        enemy.IsHarmless = true;
        // Ends the stream, which the timeline alone wouldn't do, since scripts run beside it.
        enemy.RemoveBltEmitterAll();
    }

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // A steady trickle that follows the ship.
        [GmBlaType.kA05] = s => s
            .Look(kMini, kMagenta)
            .Stream(By(2, 2, 3, 3, 4), speed: "1.8 + 1.6 * $rank", wait: 8f)
            .Wait(By(30f, 24f, 20f, 16f, 12f)),
    };
}
