/*
 * Runs a large gun whose create order gives it an offset and a scale. It grows and slides for 60
 * frames, then a timeline fires its scripts while SwayAndAim moves and turns it on each update.
 * Its own death and the loss of its carrier both go through FallOff, but only SetupDead clears
 * shots and may fire a last ring. GG07 reuses the appearing, swaying and dying methods with its
 * own timeline.
 */
using Quorvane.App;
using Quorvane.Content;
using Quorvane.Framework;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_GG;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>
/// A large gun that slides out of its carrier, sways beside it and follows the ship heavily. When the carrier dies, it falls off
/// and bursts by itself.
/// </summary>
internal static class GG05
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kGG05] = Gun(Look.kBoss02BatteryCenter, life: 240, trueLife: 360).Drops(4, 3),
    };

    /// <summary>From the carrier to its place.</summary>
    public static EnemyOrders SlideBy(float x, float y, float scale = 0.5f) => EnemyOrders.Velocity(x, y, scale);

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GG05 = new(
        SetupAppear, GrowIn, SetupNormal, UpdateNormal, SetupDead, UpdateDead, FallOff, UpdateDisappear);

    public static void SetupAppear(GmEnemy enemy)
    {
        // Stands in when the order's m_work2 is exactly 0, so an order can't ask for a scale of 0.
        const float usualScale = 0.5f;
        ref GMS_ENEMY_CREATE_SPEC order = ref enemy.m_create_spec;
        SetupLook(enemy);
        enemy.Rotation = VclMath.kAngle180;
        // This and the glow size below undo what SetupLook has just set, so they have to follow
        // it.
        enemy.PauseBltEmitter = false;
        enemy.BackGlowOffsetPos = new Vector2(0f, 40f);
        enemy.BackGlowSize = Vec2f.New(180f);
        Timeline.Of(enemy)
            .FadeIn(0.02f, order.m_work2 == 0f ? usualScale : order.m_work2, 60f)
            .Meanwhile.MoveBy(order.m_work0, order.m_work1, 60f)
            .Run();
    }

    /// <summary>
    /// Below normal only the endless GG05_00 fires. Normal adds GG05_01 once early and once at the
    /// end; hard adds an early GG05_00 and makes the last GG05_01 endless.
    /// </summary>
    private static void SetupNormal(GmEnemy enemy)
    {
        bool isNormal = Difficulty >= ApDifficulty.kNormal;
        bool isHard = Difficulty >= ApDifficulty.kHard;
        Timeline.Of(enemy)
            .Wait(30f).FireIf(isHard, GmBlaType.kGG05_00, muzzle: kLargeMuzzle)
            .Wait(90f).FireIf(isNormal, GmBlaType.kGG05_01, muzzle: kLargeMuzzle)
            .Wait(180f).Fire(GmBlaType.kGG05_00, kEndless, kLargeMuzzle)
            .Wait(240f).FireIf(isNormal, GmBlaType.kGG05_01, isHard ? kEndless : 1, kLargeMuzzle)
            .Run();
    }

    private static bool UpdateNormal(GmEnemy enemy, float elapsed) => SwayAndAim(enemy, elapsed, 6144);

    public static bool SwayAndAim(GmEnemy enemy, float elapsed, int step)
    {
        // This is a change of position, not an offset: 0.4 limits the speed, and scaling by
        // elapsed keeps that speed the same for long and short frames.
        float sway = -0.4f * VclMath.Sin((int)(enemy.Behavior!.StateTime * 440f)) * elapsed;
        enemy.SetLocalPos2f(enemy.GetLocalPos2f() + new Vector2(0f, sway));
        // The angle from RotateToPlayer is only a goal. Blending towards it at a rate of 0.05 is
        // what makes the gun lag behind the ship, even with a large step.
        enemy.Rotation = (int)GeUtility.InterpolationRateInFrameFloat(
            enemy.Rotation, RotateToPlayer(enemy, elapsed, step), 0.05f, elapsed);
        return false;
    }

    public static void SetupDead(GmEnemy enemy)
    {
        FallOff(enemy);
        TurnShotsIntoItems(enemy, isAll: true, withFlash: true);
        // The ring comes after the shots were turned into items, or it could be swept up with
        // them.
        if (Difficulty < ApDifficulty.kHard) return;
        // The cast drops the fraction: a Rank of 0.3 gives 24.4, so 24 shots.
        int shots = (int)(16f + 28f * Rank);
        FireRing(enemy, shots, 0, 1.5f, kEllipseFat, kPurple);
    }

    public static bool UpdateDead(GmEnemy enemy, float elapsed) => UpdateDeadExplosion(enemy, elapsed, 120f, 140f);

    /// <summary>It and its carrier part in the air.</summary>
    public static void FallOff(GmEnemy enemy)
    {
        // The gun is cut loose before it starts to tumble, and the pause stops scripts that may
        // still be running endlessly.
        LeaveCarrier(enemy);
        enemy.PauseBltEmitter = true;
        Tumble(enemy);
    }

    public static bool UpdateDisappear(GmEnemy enemy, float elapsed) => UpdateDeadExplosion(enemy, elapsed, 70f, 90f);

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // The large gun follows the ship heavily: its fans come from where the ship has just been.
        [GmBlaType.kGG05_00] = s => s
            .Look(kEllipse, kMagenta)
            .Fan(By(1, 2, 3, 4, 5), spread: By(0f, 16f, 30f, 42f, 52f), speed: "1.5 + 1.2 * $rank", Turned(0f))
            .Wait(By(110f, 95f, 80f, 66f, 54f)),

        // A heavy volley with a long breath after it.
        [GmBlaType.kGG05_01] = s => s
            .Look(kEllipseFat, kPurple)
            .Repeat(By(1, 1, 2, 3, 4), row => row
                .Fan(By(3, 3, 4, 4, 5), spread: By(50f, 50f, 54f, 54f, 60f), speed: "1.3 + 0.8 * $rank", Turned(0f))
                .Wait(12f))
            .Wait(By(160f, 150f, 130f, 110f, 90f)),
    };
}
