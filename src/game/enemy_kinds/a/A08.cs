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
/// An escort. It circles with its like, facing outward, and the ring draws a flower and then closes in on the ship with its
/// shots. In the end it breaks away.
/// </summary>
internal static class A08
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kA08] = Small(Look.kA, life: 8, trueLife: 12),
    };

    /// <summary>About the place where it appears, from an angle on: 0 is to the right, 90 below.</summary>
    public static EnemyOrders Orbit(float radius, float degrees, float turn = kEscortTurn) => new(
        [radius, VclMath.Deg2Ang(degrees), turn], [radius, VclMath.Deg2Ang(180f - degrees), -turn]);

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_A08 = new(
        SetupAppear, UpdateAppear, SetupNormal, UpdateNormal, update_dead: Burst);

    public static void SetupAppear(GmEnemy enemy)
    {
        enemy.GetWork().m_data_p2f_0 = enemy.GetGlobalPos2f();
        SetupLook(enemy);
        enemy.RotationVel = 0;
        Timeline.Of(enemy).Appear(0.4f, 0.16f, 15f).Run();
    }

    private static bool UpdateAppear(GmEnemy enemy, float elapsed) => GrowIn(enemy, elapsed) || UpdateNormal(enemy, elapsed);

    private static void SetupNormal(GmEnemy enemy) => Timeline.Of(enemy)
        .Fire(GmBlaType.kA08_00)
        .Wait(80f)
        .Fire(GmBlaType.kA08_01)
        .Wait(120f)
        .Do(BreakAway)
        .Wait(15f)
        .Fire(GmBlaType.kA08_01)
        .Run();

    private static bool UpdateNormal(GmEnemy enemy, float elapsed)
    {
        if (enemy.Vel.IsZero()) enemy.Rotation = Circle(enemy, growFrames: 30f) + VclMath.kAngle90;
        return false;
    }

    public static void BreakAway(GmEnemy enemy)
    {
        Vector2 away = StgObject.RotationToVec(enemy.Rotation, 0.1f);
        Leave(enemy, away.X, away.Y);
    }

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // Outward, slowly: the ring of twelve draws a flower.
        [GmBlaType.kA08_00] = s => s
            .Look(kMini, kPurple)
            .Wait(By(60f, 50f, 40f, 30f, 25f))
            .Fire(Turned(0f), speed: "1 + $rank"),

        // At the ship, twelve at a time: the fan closes where it stands.
        [GmBlaType.kA08_01] = s => s
            .Look(kEllipseThin, kMagenta)
            .Repeat(By(0, 1, 1, 2, 3), shot => shot.Fire(Aim(), speed: "1.6 + 1.4 * $rank").Wait(12f)),
    };
}
