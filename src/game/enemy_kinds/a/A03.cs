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

/// <summary>
/// A bright green one that sways along its way while slow flowers open around it. When it is destroyed, all shots become
/// items.
/// </summary>
internal static class A03
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kA03] = Middle(Look.kA, life: 200, trueLife: 300).Usually(Glide()),
    };

    /// <summary>Along a heading; 180 is down. It sways to one side first, or to the other.</summary>
    public static EnemyOrders Glide(float heading = 180f, bool isOtherWay = false) =>
        EnemyOrders.Heading(heading, isOtherWay ? 1f : 0f);

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_A03 = new(
        SetupAppear, UpdateAppear, SetupNormal, UpdateNormal, SetupDead, UpdateDead);

    private static void SetupAppear(GmEnemy enemy)
    {
        enemy.Vel = StgObject.RotationToVec(VclMath.Deg2Ang(enemy.m_create_spec.m_work0), 2f);
        SetupLook(enemy);
        enemy.RotationVel = -kSpin;
        enemy.Color = new Color4f(0.75f, 1f, 0f, 1f);
        enemy.BackGlowAlpha = 1f;
        Timeline.Of(enemy).FadeIn(0.8f, 0.4f, 20f).Run();
    }

    private static bool UpdateAppear(GmEnemy enemy, float elapsed) => GrowIn(enemy, elapsed) || UpdateNormal(enemy, elapsed);

    private static void SetupNormal(GmEnemy enemy) =>
        Timeline.Of(enemy).Wait(Difficulty <= ApDifficulty.kNormal ? 80f - 40f * Rank : 1f).Fire(GmBlaType.kA03).Run();

    private static bool UpdateNormal(GmEnemy enemy, float elapsed)
    {
        Vector2 side = Vec2f.GetOrthogonal(enemy.Vel.X, enemy.Vel.Y);
        Vec2f.Normalize(ref side);
        if (enemy.m_create_spec.m_work1 != 0f) side = -side;
        float sway = 3f * VclMath.Cos((int)(600f * enemy.Behavior!.TotalTime)) * elapsed;
        enemy.SetLocalPos2f(enemy.GetLocalPos2f() + side * sway);
        return false;
    }

    private static void SetupDead(GmEnemy enemy)
    {
        enemy.Acc = new Vector2(0f, 0.01f);
        enemy.RotationVel = 64;
        TurnShotsIntoItems(enemy, isAll: true, withFlash: true);
    }

    private static bool UpdateDead(GmEnemy enemy, float elapsed) => UpdateDeadExplosionSmall(enemy, elapsed, 90f, 110f);

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // A flower that opens slowly, one ring in the gaps of the other.
        [GmBlaType.kA03] = s => s
            .Look(kCircle, kPurple)
            .Repeat(By(2, 3, 4, 5, 7), ring => ring
                .Rings(2, By(6, 8, 10, 14, 18), slowest: By(1f, 1.1f, 1.3f, 1.5f, 1.7f), fastest: By(1.3f, 1.4f, 1.7f, 2f, 2.3f), Aim(),
                    Flights.Bend(after: 30f, degrees: 40f, frames: 70f))
                .Wait(By(40f, 36f, 30f, 26f, 22f))),
    };
}
