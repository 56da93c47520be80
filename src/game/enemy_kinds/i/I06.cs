/*
 * Runs a small enemy that hurls itself at the ship along a straight line. SetupAppear takes aim a
 * single time and sets speed and acceleration along that line; with no update step, nothing here
 * corrects the course if the ship moves. SetupNormal sends a shot ahead of it and, from normal on,
 * a volley as well.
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
using static Quorvane.Game.GmEmySpec_I;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>Starts from rest, straight at the ship. A shot flies before it like a warning.</summary>
internal static class I06
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kI06] = Small(Look.kI04, life: 10, trueLife: 15),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_I06 = new(
        SetupAppear, GrowIn, SetupNormal, null, null, Burst);

    private static void SetupAppear(GmEnemy enemy)
    {
        SetupLook(enemy);
        enemy.SetupLifeInChapter();
        enemy.Rotation = StgKit.CalcToEnemyTargetAngle(enemy.GetGlobalPos2f());
        Vector2 vel = StgObject.RotationToVec(enemy.Rotation, 1f);
        // The acceleration is a fifth of the starting velocity and points the same way, so the
        // path stays straight while the speed climbs from 1 by 0.2 at a time.
        enemy.SetVelAndAcc(vel, vel * 0.2f);
        Timeline.Of(enemy).FadeIn(0.25f, 0.25f, 10f).Run();
    }

    private static void SetupNormal(GmEnemy enemy)
    {
        Timeline timeline = Timeline.Of(enemy).Fire(GmBlaType.kI06_00);
        // The two checks overlap on purpose of order: hard and above pass both, so the wait falls
        // between warning and volley. Normal passes the second alone and fires both with no wait,
        // and below normal the warning flies by itself.
        if (Difficulty >= ApDifficulty.kHard) timeline = timeline.Wait(15f);
        if (Difficulty >= ApDifficulty.kNormal) timeline = timeline.Fire(GmBlaType.kI06_01);
        timeline.Run();
    }

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // Flies before it like a warning.
        [GmBlaType.kI06_00] = s => s
            .Look(kEllipseThin, kMagenta)
            .Fire(Ahead(0f), speed: "2.6 + 2 * $rank"),

        [GmBlaType.kI06_01] = s => s
            .Look(kTriangle, kMagenta)
            .Volley(By(1, 1, 1, 2, 3), shots: 2, spread: 24f, slowest: By(2f, 2f, 2.2f, 2.6f, 2.8f), fastest: By(2f, 2f, 2.2f, 3.2f, 4f)),
    };
}
