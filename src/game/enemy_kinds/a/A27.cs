/*
 * Runs a diving enemy that fires from a script of its own while each update only steers.
 * SetupNormal starts the script once, and UpdateNormal then handles spin and dive without touching
 * it. The parting ring is separate: SetupDead fires it directly, after checking difficulty and
 * place.
 */
using Quorvane.App;
using Quorvane.Content;
using Quorvane.Stg;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_A;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>
/// Dives at the ship, throws sparks to its sides and falters under fire. From normal on it bursts into a ring.
/// </summary>
internal static class A27
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kA27] = Small(Look.kA, life: 24, trueLife: 36).Drops(2),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_A27 = new(
        SetupAppear, GrowIn, SetupNormal, UpdateNormal, SetupDead, Burst);

    private static void SetupAppear(GmEnemy enemy) => Dive(enemy, 0.32f);

    /// <summary>
    /// One run is enough, since the script repeats its own wait and fan: once after 24 frames at
    /// the lowest difficulty, 8 times over 56 frames at the highest.
    /// </summary>
    private static void SetupNormal(GmEnemy enemy) => enemy.RunBltEmitterBLA(GmBlaType.kA27_00, repeat: 1);

    private static bool UpdateNormal(GmEnemy enemy, float elapsed)
    {
        // A hit halves the value given to PressOn and changes the spin for this update only; the
        // next one without a hit restores both.
        bool isHit = ShakeWhenHit(enemy);
        enemy.RotationVel = isHit ? 400 : kSpin;
        PressOn(enemy, elapsed, isHit ? 2.5f : 5f);
        return false;
    }

    private static void SetupDead(GmEnemy enemy)
    {
        const float lowest = 518f;
        const float mostBelowShip = 125f;
        Vector2 pos = enemy.GetGlobalPos2f();
        // The edges count as inside, and the lower limit is 518 rather than the height of the
        // world.
        bool isInField = pos.X >= 0f && pos.X <= StgEnvironment.WorldSizeW && pos.Y is >= 0f and <= lowest;
        // Y grows downward: with the ship at 300, an enemy that dies below 425 leaves no ring.
        if (Difficulty < ApDifficulty.kNormal || !isInField || pos.Y > StgKit.GetPlayerUnhittingPos2f().Y + mostBelowShip) return;
        // The two zeros belong to the difficulties that have already returned above.
        FireAimedRing(enemy, By(0, 0, 10, 20, 20), 0, 2f + 2f * Rank, kEllipseFat, kPurple);
    }

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // Sparks to the sides of its dive.
        [GmBlaType.kA27_00] = s => s
            .Look(kMini, kMagenta)
            .Repeat(By(1, 2, 4, 6, 8), spark => spark
                .Wait(By(24f, 18f, 12f, 9f, 7f))
                .Fan(2, spread: 160f, speed: "0.8 + 0.7 * $rank", Ahead(0f))),
    };
}
