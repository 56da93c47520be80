/*
 * Runs a diver that strews its shots by script: SetupAppear starts the dive, HomeIn steers it once
 * GrowIn is done, and SetupNormal sets off the script that drops the pairs.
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

/// <summary>Dives like A00, and drops pairs of shots behind it.</summary>
internal static class A11
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kA11] = Small(Look.kA, life: 10, trueLife: 15),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_A11 = new(
        SetupAppear, GrowIn, SetupNormal, HomeIn, update_dead: Burst);

    private static void SetupAppear(GmEnemy enemy) => Dive(enemy, 0.28f);

    /// <summary>
    /// One run is enough, because the script itself repeats: 1 to 7 pairs by difficulty, with waits
    /// of 20 down to 6 frames. At the top that makes 14 shots over about 42 frames.
    /// </summary>
    private static void SetupNormal(GmEnemy enemy) => enemy.RunBltEmitterBLA(GmBlaType.kA11_00, repeat: 1);

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // A few drops behind it as it dives.
        [GmBlaType.kA11_00] = s => s
            .Look(kMini, kMagenta)
            .Repeat(By(1, 2, 3, 5, 7), drop => drop
                .Fan(2, spread: 50f, speed: "0.9 + 0.8 * $rank")
                .Wait(By(20f, 18f, 12f, 8f, 6f))),
    };
}
