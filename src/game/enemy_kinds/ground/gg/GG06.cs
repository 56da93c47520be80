/*
 * Runs a broad gun that fires one script while it grows in and a timed series afterwards.
 * GrowFiring sets the look, starts the first script at once and leaves the growing to a timeline;
 * FollowCarrier then takes over scale and rotation. GG08 calls GrowFiring with its own script and
 * muzzle and shares SetupDead.
 */
using Quorvane.App;
using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_GG;

namespace Quorvane.Game;

/// <summary>A broad gun on the shoulder of its carrier. It greets the ship while it still grows, and then lays rails.</summary>
internal static class GG06
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kGG06] = Gun(life: 160, trueLife: 240).Drops(4, 2),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GG06 = new(
        SetupAppear, GrowIn, SetupNormal, FollowCarrier, SetupDead, ExplodeSoon, FadeAway, UpdateDeadPatternAlpha);

    private static void SetupAppear(GmEnemy enemy) => GrowFiring(enemy, GmBlaType.kGG06_01, kLargeMuzzle);

    public static void GrowFiring(GmEnemy enemy, GmBlaType script, Vector2 muzzle)
    {
        SetupLook(enemy);
        enemy.SubColor = new Color4f(0f, 1f, 0.77f, 1f);
        // Holds while the gun grows. From the normal phase on, FollowCarrier overwrites it with
        // the carrier's rotation.
        enemy.Rotation = VclMath.kAngle180;
        // SetupLook has paused the emitter and no update of this gun clears the flag, so without
        // this line neither the greeting nor the later scripts would be heard.
        enemy.PauseBltEmitter = false;
        // Started directly and not through the timeline, so that it doesn't wait for the fade to
        // end. The count of 1 keeps it from running on into the normal phase.
        enemy.RunBltEmitterBLA(script, 1, muzzle);
        Timeline.Of(enemy).FadeIn(0.6f, 0.75f, 60f).Run();
    }

    /// <summary>
    /// Below normal both rail steps are skipped but their waits remain, so only the two late
    /// greetings fire. Normal adds the endless rails, hard also an early run of them.
    /// </summary>
    private static void SetupNormal(GmEnemy enemy) => Timeline.Of(enemy)
        .Wait(120f).FireIf(Difficulty >= ApDifficulty.kHard, GmBlaType.kGG06_00, muzzle: kLargeMuzzle)
        .Wait(200f).FireIf(Difficulty >= ApDifficulty.kNormal, GmBlaType.kGG06_00, kEndless, kLargeMuzzle)
        .Wait(220f).Fire(GmBlaType.kGG06_01, muzzle: kLargeMuzzle)
        .Wait(420f).Fire(GmBlaType.kGG06_01, muzzle: kLargeMuzzle)
        .Run();

    public static void SetupDead(GmEnemy enemy)
    {
        BreakOff(enemy);
        // Unlike GG05, which passes isAll as true, this doesn't ask for all shots to be turned.
        TurnShotsIntoItems(enemy, isAll: false, withFlash: false);
    }

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // Two rails straight down from both shoulders of the carrier.
        [GmBlaType.kGG06_00] = s => s
            .Look(kRectangle, kPurple)
            .Burst(By(3, 3, 5, 7, 9), speed: "1.8 + 1.2 * $rank", wait: 7f, Turned(0f))
            .Wait(By(100f, 90f, 70f, 56f, 44f)),

        // A greeting: fans that open step by step.
        [GmBlaType.kGG06_01] = s => s
            .Look(kCircle, kPurple)
            .Fan(1, 0f, "1.3 + 0.9 * $rank", Turned(0f)).Wait(18f)
            .Fan(2, By(40f, 36f, 30f, 26f, 24f), "1.3 + 0.9 * $rank", Turned(0f)).Wait(18f)
            .Fan(By(0, 3, 3, 5, 7), By(0f, 80f, 66f, 80f, 90f), "1.3 + 0.9 * $rank", Turned(0f)).Wait(18f)
            .Fan(By(0, 0, 4, 6, 8), By(0f, 0f, 100f, 110f, 116f), "1.3 + 0.9 * $rank", Turned(0f)),
    };
}
