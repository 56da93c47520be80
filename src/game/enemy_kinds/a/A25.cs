using Quorvane.App;
using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_A;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>The green one. It comes down in five steps to and fro, and leaves a ring of shots at every corner.</summary>
internal static class A25
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kA25] = Small(Look.kA, life: 20, trueLife: 30).Drops(2).Usually(Step()),
    };

    /// <summary>
    /// The steps, with a pause between them: 16.4 frames keep it on the beat. A street may light up under each of them.
    /// </summary>
    public static EnemyOrders Step(float width = 60f, float pause = 37.9f, bool isLit = false) =>
        EnemyOrders.Values(width, pause, isLit ? 1f : 0f);

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_A25 = new(
        SetupAppear, GrowIn, SetupNormal, UpdateNormal, update_dead: Burst, setup_disappear: SetupDisappear);

    private static readonly Color4f kColor = new(0f, 1f, 0f, 1f);
    private static readonly Color4f kSpreadColor = new(0f, 0.62f, 0f, 1f);

    private static readonly Color4f s_step = new(0.3f, 1f, 0.45f, 0.6f);

    private static void SetupAppear(GmEnemy enemy)
    {
        SetupLook(enemy);
        enemy.BackGlowAlpha = 0.75f;
        enemy.Color = kColor;
        enemy.SpreadColor = kSpreadColor;
        Timeline.Of(enemy).FadeIn(0.6f, 0.32f, 15f).Run();
    }

    private static void SetupNormal(GmEnemy enemy)
    {
        const int steps = 5;
        bool isHard = Difficulty >= ApDifficulty.kNormal;
        float width = enemy.m_create_spec.m_work0 * Side(enemy);
        Timeline timeline = Timeline.Of(enemy).Wait(By(30f, 30f, 10f, 10f, 10f));
        for (int i = 0; i < steps; i++)
        {
            if (i > 0) timeline = timeline.Wait(enemy.m_create_spec.m_work1);
            timeline = timeline.MoveBy(i % 2 == 0 ? width : -width, 20f, 5f).DoIf(enemy.m_create_spec.m_work2 != 0f, LightStep);
            if (isHard || i is 0 or 3) timeline = timeline.Fire(GmBlaType.kA25_00);
            if (isHard) timeline = timeline.Fire(GmBlaType.kA25_01);
        }
        timeline.Wait(60f).Run();
    }

    private static void LightStep(GmEnemy enemy)
    {
        const float street = 6f;
        const float radius = 5.5f;
        GmWorld.Instance.Stage.Stage3D.LightGround(enemy.GetGlobalPos2f(), street, radius, s_step, growFrames: 3f, fadeFrames: 50f);
    }

    private static bool UpdateNormal(GmEnemy enemy, float elapsed) => enemy.Behavior!.IsEndAction();

    private static void SetupDisappear(GmEnemy enemy) => Timeline.Of(enemy).FadeTo(0f, 45f).Run();

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // At every corner of its way a ring that turns aside.
        [GmBlaType.kA25_00] = s => s
            .Look(kCircle2, kPurple)
            .Ring(By(5, 7, 8, 12, 15), speed: "1.1 + 0.8 * $rank", Aim(By(36f, 25.7f, 22.5f, 15f, 12f)), Flights.Bend(after: 30f, degrees: 30f, frames: 60f)),

        // The answer to whoever settles in the gap of the ring.
        [GmBlaType.kA25_01] = s => s
            .Look(kMini, kMagenta)
            .Wait(6f)
            .Burst(By(0, 0, 1, 2, 2), speed: "1.8 + 1.4 * $rank", wait: 4f),
    };
}
