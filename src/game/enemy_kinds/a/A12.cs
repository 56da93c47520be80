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
/// Drifts by with a shot now and then. When it is destroyed it falls into four, and each of those does so once more.
/// </summary>
internal static class A12
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kA12] = Small(Look.kA, life: 10, trueLife: 15).Usually(Drift()),
    };

    /// <summary>In units a frame.</summary>
    public static EnemyOrders Drift(float x = 0f, float y = 0.5f) => EnemyOrders.Velocity(x, y);

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_A12 = new(
        SetupAppear, GrowIn, SetupNormal, null, SetupDead, Burst);

    private static void SetupAppear(GmEnemy enemy)
    {
        SetupLook(enemy);
        enemy.SetupLifeInChapter();
        Timeline.Of(enemy).FadeIn(0.8f, 0.24f, 20f).Run();
        enemy.Vel = new Vector2(enemy.m_create_spec.m_work0, enemy.m_create_spec.m_work1);
    }

    private static void SetupNormal(GmEnemy enemy) => Timeline.Of(enemy)
        .Wait(By(30f, 30f, 0f, 0f, 0f))
        .Fire(GmBlaType.kA12_00)
        .Wait(180f)
        .Do(FlyOff)
        .HoldFire()
        .Run();

    private static void SetupDead(GmEnemy enemy)
    {
        const float lastToSplit = 1f;
        const float speed = 0.5f;
        float generation = enemy.m_create_spec.m_work2;
        if (generation > lastToSplit) return;
        Split(speed, 0f);
        Split(-speed, 0f);
        Split(0f, speed);
        Split(0f, -speed);

        void Split(float velX, float velY) => Spawn(
            GmEnemyType.kA12, enemy.GetGlobalPos2f(),
            new GmEnemyCreateSpecWork(velX, velY, generation + 1f));
    }

    private static void FlyOff(GmEnemy enemy) =>
        Leave(enemy, enemy.GetGlobalPos2f().X < StgEnvironment.WorldCenterX ? 0.1f : -0.1f, -0.3f);

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // Sparse, since there may be sixteen of them, and late enough for whoever breaks them quickly.
        [GmBlaType.kA12_00] = s => s
            .Look(kMini, kMagenta)
            .Wait(By(0f, 0f, 30f, 0f, 0f))
            .Repeat(By(1, 1, 2, 4, 5), shot => shot.Fire(Aim(), speed: "1.4 + 1.1 * $rank").Wait(By(60f, 60f, 60f, 40f, 32f))),
    };
}
