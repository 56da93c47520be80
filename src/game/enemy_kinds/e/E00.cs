using Quorvane.App;
using Quorvane.Content;
using Quorvane.Stg;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_E;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>
/// Long ribbons of shots wind down from its nose as it comes. Later it turns a little away from the nearer side and rises.
/// When it is destroyed, all shots become items.
/// </summary>
internal static class E00
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kE00] = Large(Look.kE, life: 640, trueLife: 920).Usually(Come()),
    };

    /// <summary>Along a heading; 180 is down.</summary>
    public static EnemyOrders Come(float heading = 180f) => EnemyOrders.Heading(heading);

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_E00 = new(
        SetupAppear, GrowIn, SetupNormal, HoldFireBesideShip, FallWithAllShots, ExplodeInSight);

    private static void SetupAppear(GmEnemy enemy)
    {
        SetupLook(enemy);
        enemy.Rotation = VclMath.Deg2Ang(enemy.m_create_spec.m_work0);
        enemy.RunBltEmitterBLA(GmBlaType.kE00_00, 1, kNose);
        MoveAhead(Timeline.Of(enemy).FlashIn(1f, 0.65f, 60f), enemy, 220f).Run();
    }

    private static void SetupNormal(GmEnemy enemy)
    {
        Timeline timeline = Timeline.Of(enemy);
        if (Difficulty >= ApDifficulty.kHard) timeline = FireWings(timeline, GmBlaType.kE00_01);
        timeline.Wait(120f).Then(TurnInward(enemy)).Wait(120f).Do(RiseAway).Run();
    }

    /// <summary>A ribbon that begins beside the ship would wind into it at once.</summary>
    private static bool HoldFireBesideShip(GmEnemy enemy, float elapsed)
    {
        const float leastDistance = 85f;
        Vector2 nose = enemy.GetGlobalPos2f() + StgObject.RotationToVec(enemy.Rotation, -kNose.Y);
        enemy.PauseBltEmitter = StgKit.CalcToPlayerVector(nose).LengthSquared() < leastDistance * leastDistance;
        return false;
    }

    private static VclAction TurnInward(GmEnemy enemy)
    {
        const int turn = 2731; // 15 degrees
        const float frames = 300f;
        float side = enemy.GetGlobalPos2f().X - StgEnvironment.WorldCenterX;
        if (side == 0f) return VclAction.Wait(frames);
        VclAction action = enemy.ActionRotateTo(side > 0f ? kFacingDown + turn : kFacingDown - turn, frames);
        action.TimingMode = VclActionTimingMode.kEaseInEaseOut;
        return action;
    }

    private static void RiseAway(GmEnemy enemy)
    {
        enemy.SetVelAndAcc(0f, 0f, 0f, -0.05f);
        FireFarewell(enemy);
    }

    public static void FireFarewell(GmEnemy enemy)
    {
        if (Difficulty >= ApDifficulty.kNormal) enemy.RunBltEmitterBLA(GmBlaType.kE00_02, 1);
    }

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // Long ribbons wind down the sky: fly inside a bend, not across it. They are torn here and there.
        [GmBlaType.kE00_00] = s => s
            .Look(kCircle, kPurple)
            .Wait(30f)
            .Repeat(3, ribbon => ribbon
                .Repeat(By(12, 13, 18, 17, 18), shot => shot
                    .Fan(By(1, 1, 2, 2, 2), spread: By(0f, 0f, 60f, 70f, 80f), speed: "1.2 + 0.5 * $rank", Turned(0f), Flights.Snake(130f, By(84f, 84f, 76f, 76f, 64f)))
                    .Wait(By(11f, 10.5f, 9.5f, 8.5f, 8f)))
                .Wait(By(40f, 38f, 32f, 30f, 24f))),

        // The wings aim between the ribbons.
        [GmBlaType.kE00_01] = s => s
            .Look(kEllipseThin, kMagenta)
            .Repeat(6, burst => burst.Wait(70f).Burst(By(1, 2, 2, 3, 5), speed: "2 + 1.3 * $rank", wait: 7f)),

        // A farewell with a door where the ship is.
        [GmBlaType.kE00_02] = s => s
            .Look(kCircle, kPurple)
            .OpenRing(By(8, 12, 16, 22, 30), gap: By(100f, 80f, 60f, 50f, 40f), speed: "1.4 + 0.9 * $rank"),
    };
}
