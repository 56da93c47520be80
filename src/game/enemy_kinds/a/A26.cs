/*
 * Runs a diving enemy whose behaviour turns on one question asked on each update: was it hit?
 * There is no setup for the normal state and no timeline here; UpdateNormal takes the answer from
 * ShakeWhenHit and uses it for the return shot, the spin and the push of the dive.
 */
using Quorvane.App;
using Quorvane.Content;
using Quorvane.Stg;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_A;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>Draws in sparks and dives at the ship. Fire slows it down, but it answers every hit.</summary>
internal static class A26
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kA26] = Small(Look.kA26, life: 40, trueLife: 60).Drops(3),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_A26 = new(
        SetupAppear, UpdateAppear, null, UpdateNormal, update_dead: Burst);

    private static readonly Color4f kSparkColor = new(0.8f, 0.2f, 0f, 0.75f);

    private static void SetupAppear(GmEnemy enemy)
    {
        Dive(enemy, 0.24f);
        enemy.BackGlowAlpha = 1f;
    }

    private static bool UpdateAppear(GmEnemy enemy, float elapsed)
    {
        DrawInSparks(enemy);
        return GrowIn(enemy, elapsed);
    }

    /// <summary>
    /// ShakeWhenHit is asked once and its answer kept, so shot, spin and speed agree within an
    /// update. A hit cuts the value given to PressOn from 5 to 1.75. The constant false means that
    /// this method never ends the state.
    /// </summary>
    private static bool UpdateNormal(GmEnemy enemy, float elapsed)
    {
        bool isHit = ShakeWhenHit(enemy);
        if (isHit) Answer(enemy);
        DrawInSparks(enemy);
        enemy.RotationVel = isHit ? 280 : kSpin;
        PressOn(enemy, elapsed, isHit ? 1.75f : 5f);
        return false;
    }

    private static void Answer(GmEnemy enemy)
    {
        bool isHard = Difficulty >= ApDifficulty.kNormal;
        // Y grows downward, so this is the lowest place from which it still answers. From normal
        // on it is 330 at Rank 0.5; below normal it stays at 220.
        float lowest = isHard ? 280f + 100f * Rank : 220f;
        // The interval limits the answers: steady fire draws at most one shot per 6 frames from
        // normal on, or per 10 below.
        if (enemy.GetGlobalPos2f().Y < lowest && enemy.Behavior!.IsBetweenMultipleTime(isHard ? 6 : 10))
            enemy.RunBltEmitterBLA(GmBlaType.kA26_00, repeat: 1);
    }

    private static void DrawInSparks(GmEnemy enemy)
    {
        StgObjBehavior behavior = enemy.Behavior!;
        // Lets the very first update through, then ties the sparks to whole frames rather than to
        // the number of updates.
        if (behavior.StateTime > 0f && !behavior.IsBetweenMultipleTime(1)) return;
        // Three directions a third of a turn apart: 0, 120 and 240 degrees.
        for (int i = 0; i < 3; i++) DrawInParticles(enemy, i * VclMath.kAngle360 / 3, kSparkColor);
    }

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // What hits it comes back.
        [GmBlaType.kA26_00] = s => s
            .Look(kKome, kMagenta)
            .Fire(Aim(), speed: "1.5 + 1.5 * $rank"),
    };
}
