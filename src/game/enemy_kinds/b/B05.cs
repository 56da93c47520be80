/*
 * Takes a heading from the enemy's order, turns it into a velocity with a matching brake, and lets
 * a timeline do the rest: fire, release the brake, fire again, accelerate away. No update function
 * runs in the normal phase, so the enemy never turns to the ship. Leave depends on the velocity
 * that the dive and DriftOn have left behind.
 */
using Quorvane.Content;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_B;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>
/// A light gunship that dives along a line of its order and brakes. It fires two flocks of birds and speeds away to the side to
/// which it drifts.
/// </summary>
internal static class B05
{
    /// <summary>
    /// The usual order is Dive() with heading 180, which SetupAppear reads back from m_work0.
    /// </summary>
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kB05] = Middle(Look.kB, life: 130, trueLife: 200).Usually(Dive()),
    };

    /// <summary>Along a heading; 180 is down.</summary>
    public static EnemyOrders Dive(float heading = 180f) => EnemyOrders.Heading(heading);

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_B05 = new(
        SetupAppear, GrowIn, SetupNormal, null, SetupDead, ExplodeSmall);

    private static void SetupAppear(GmEnemy enemy)
    {
        enemy.SetupLifeInChapter();
        SetupLook(enemy);
        enemy.Attr |= StgObject.Attribute.kRotateDir;
        // Replaces the downward rotation that SetupLook has just set, so the order of these calls
        // matters.
        enemy.Rotation = VclMath.Deg2Ang(enemy.m_create_spec.m_work0);
        Vector2 vel = StgObject.RotationToVec(enemy.Rotation, 2f);
        // The brake points against the flight: speed 2 loses 0.01 per frame, so it would stand
        // still after 200 frames and then fly backwards. DriftOn has to clear the brake before
        // that.
        enemy.SetVelAndAcc(vel, vel * -0.005f);
        Timeline.Of(enemy).FadeIn(0.45f, 0.35f, 35f).Run();
    }

    private static void SetupNormal(GmEnemy enemy)
    {
        var nose = new Vector2(0f, -10f);
        Timeline.Of(enemy)
            .Fire(GmBlaType.kB05_00, muzzle: nose)
            .Wait(120f)
            .Do(DriftOn)
            .Wait(10f)
            .Fire(GmBlaType.kB05_00, muzzle: nose)
            .Wait(50f)
            .Do(Leave)
            .Run();
    }

    private static void SetupDead(GmEnemy enemy)
    {
        FallApart(enemy);
        enemy.Attr &= ~StgObject.Attribute.kRotateDir; // a wreck spins
    }

    /// <summary>
    /// Only the brake goes; the velocity left over stays, and Leave reads its direction.
    /// </summary>
    private static void DriftOn(GmEnemy enemy) => enemy.Acc = Vec2f.Zero;

    private static void Leave(GmEnemy enemy)
    {
        float drift = enemy.Vel.X;
        // Without sideways drift the position decides: left of the world's centre it leaves to the
        // left, otherwise to the right, also when it is exactly in the centre.
        if (drift == 0f) drift = enemy.GetGlobalPos2f().X - StgEnvironment.WorldCenterX;
        enemy.Acc = new Vector2(drift < 0f ? -0.03f : 0.03f, -0.005f);
    }

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // Birds: the middle shot leads.
        [GmBlaType.kB05_00] = s => s
            .Look(kTriangle, kMagenta)
            .Repeat(By(1, 1, 2, 2, 3), flock => flock
                .Arrow(By(3, 3, 5, 7, 9), spread: By(30f, 30f, 40f, 50f, 56f), speed: By(1.8f, 2.1f, 2.6f, 3f, 3.6f), slowest: By(1.5f, 1.7f, 2f, 2.3f, 2.6f))
                .Wait(22f)),
    };
}
