/*
 * Runs a glowing diver: SetupAppear starts the dive, HomeIn steers it after GrowIn, and
 * SetupNormal may queue a single aimed shot.
 */
using Quorvane.App;
using Quorvane.Content;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_A;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>Dives like A00 but glows brightly, and from normal on fires one slow shot as it comes.</summary>
internal static class A13
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kA13] = Small(Look.kA, life: 4, trueLife: 6),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_A13 = new(
        SetupAppear, GrowIn, SetupNormal, HomeIn, update_dead: Burst);

    private static void SetupAppear(GmEnemy enemy)
    {
        Dive(enemy, 0.24f);
        enemy.BackGlowAlpha = 1f;
    }

    private static void SetupNormal(GmEnemy enemy)
    {
        // Below normal no timeline is started, so it dives without a shot. The 7 frames count from
        // the start of the normal phase, not from its appearance.
        if (Difficulty >= ApDifficulty.kNormal) Timeline.Of(enemy).Wait(7f).Do(Fire).Run();
    }

    /// <summary>
    /// Speed rises evenly with Rank, for example to 2 at Rank 0.5.
    /// </summary>
    private static void Fire(GmEnemy enemy) => FireAimed(enemy, 1f + 2f * Rank, kEllipse, kMagenta);
}
