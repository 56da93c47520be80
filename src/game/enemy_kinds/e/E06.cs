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
/// Stays long, closes tongs of curved lasers about the ship, and backs away. E07 is the same, for the wings of a boss.
/// </summary>
internal static class E06
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kE06] = Large(Look.kE, life: 480, trueLife: 700).Usually(Come()),
        [GmEnemyType.kE07] = Large(Look.kE, life: 480, trueLife: 700).Usually(Come()),
    };

    /// <summary>Along a heading (180 is down); perhaps with another life than usual.</summary>
    public static EnemyOrders Come(float heading = 180f, float life = 0f) => EnemyOrders.Heading(heading, life);

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_E06 = new(
        SetupAppear, GrowIn, SetupNormal, null, SetupDead, ExplodeInSight);

    private static void SetupAppear(GmEnemy enemy)
    {
        SetupLook(enemy);
        float life = enemy.m_create_spec.m_work1;
        if (life > 0f) enemy.ReviveWithLife(life, life);
        enemy.Rotation = VclMath.Deg2Ang(enemy.m_create_spec.m_work0);
        enemy.RunBltEmitterBLA(GmBlaType.kE06_00, 1, kNose);
        MoveAhead(Timeline.Of(enemy).FadeIn(0.5f, 0.5f, 60f), enemy, 100f).Run();
    }

    private static void SetupNormal(GmEnemy enemy) => Timeline.Of(enemy).Wait(400f).Do(BackAway).Run();

    private static void BackAway(GmEnemy enemy)
    {
        enemy.SetVelAndAcc(Vec2f.Zero, StgObject.RotationToVec(enemy.Rotation, -0.03f));
        if (Difficulty >= ApDifficulty.kHard) enemy.RunBltEmitterBLA(GmBlaType.kE06_01, 1);
    }

    private static void SetupDead(GmEnemy enemy)
    {
        FallAcross(enemy);
        TurnShotsIntoItems(enemy, isAll: false, withFlash: false);
    }

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // Tongs of curved lasers, now to one side, now to the other. Between their jaws there is room.
        [GmBlaType.kE06_00] = s => s
            .Look(kEllipse, kPurple)
            .Wait(50f)
            .Repeat(By(2, 2, 2, 2, 3), tongs => tongs
                .Tongs(-By(8f, 10f, 14f, 16f, 16f)).Wait(By(110f, 105f, 100f, 98f, 70f))
                .Tongs(By(8f, 10f, 14f, 16f, 16f)).Wait(By(110f, 105f, 100f, 98f, 70f))),

        // As it backs away, a wide fan.
        [GmBlaType.kE06_01] = s => s
            .Look(kEllipse, kMagenta)
            .Repeat(By(1, 1, 2, 2, 3), fan => fan.Fan(By(3, 5, 7, 9, 13), spread: By(40f, 50f, 70f, 80f, 100f), speed: "1.8 + 1.2 * $rank").Wait(20f)),
    };

    private static BulletScript Tongs(this BulletScript script, float aside) => script.CurvedVolley(
        By(1, 1, 2, 3, 4), spread: By(110f, 120f, 160f, 190f, 210f), bend: By(90f, 100f, 120f, 130f, 140f), bendFrames: 100f,
        speed: "1.9 + 0.9 * $rank", width: 14f, nodes: 64, Turned(aside));
}
