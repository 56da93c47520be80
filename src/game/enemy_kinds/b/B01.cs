/*
 * Runs its enemy through the six functions of kEnemyBehavior_B01: two setups of its own, with
 * shared functions for growing in, facing the ship, falling apart and exploding. Each setup only
 * builds a timeline and starts it, so the pauses and the number of volleys are settled when
 * SetupNormal runs.
 */
using Quorvane.App;
using Quorvane.Content;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_B;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>A small gunship without darts. A fan, and then a second one in the gaps of the first.</summary>
internal static class B01
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kB01] = Middle(Look.kB01, life: 200, trueLife: 300),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_B01 = new(
        SetupAppear, GrowIn, SetupNormal, FaceShip, FallApart, ExplodeSmall);

    private static void SetupAppear(GmEnemy enemy)
    {
        SetupLook(enemy);
        // Must come after SetupLook, which sets the glow to kGlow (0.85) and would overwrite this
        // weaker one.
        enemy.BackGlowAlpha = 0.25f;
        Timeline.Of(enemy)
            .FadeIn(0.6f, 0.35f, 60f).Meanwhile.MoveBy(0f, 200f, 60f, VclActionTimingMode.kEaseInEaseOut)
            .Run();
    }

    private static void SetupNormal(GmEnemy enemy)
    {
        // Time between the first volley and the sinking. In extra mode Rank shortens it: at Rank 0
        // it stays 180, at Rank 1 it is 180 - 130 = 50, as long as the fixed pause.
        float pause = kChapterPause;
        if (IsTrueChapterOrChallenge) pause = 50f;
        else if (IsExtraMode) pause -= 130f * Rank;

        Timeline timeline = Timeline.Of(enemy)
            .Wait(By(20f, 20f, 20f, 20f, 1f))
            .Fire(GmBlaType.kB01_00)
            .Wait(pause)
            .Do(SinkOn)
            .Wait(By(60f, 60f, 60f, 60f, 30f));
        // Below kNormal the second volley is left out, but the waits around it remain.
        if (Difficulty >= ApDifficulty.kNormal) timeline = timeline.Fire(GmBlaType.kB01_00);
        timeline.Wait(120f).Do(SpeedDown).Run();
    }

    /// <summary>
    /// Hides the shared SinkOn of GmEmySpec_B, so the timeline above sinks at 0.95 instead of 1.25.
    /// </summary>
    private static void SinkOn(GmEnemy enemy) => enemy.Vel = new Vector2(0f, 0.95f);

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // A fan, then one in its gaps.
        [GmBlaType.kB01_00] = s => s
            .Look(kEllipse, kMagenta)
            .Repeat(By(1, 1, 2, 3, 3), volley => volley
                .Fan(By(2, 3, 5, 7, 9), spread: By(24f, 30f, 48f, 66f, 76f), speed: "1.7 + 1.3 * $rank").Wait(14f)
                .Fan(By(0, 2, 4, 6, 8), spread: By(0f, 15f, 36f, 55f, 67f), speed: "1.7 + 1.3 * $rank").Wait(14f)),
    };
}
