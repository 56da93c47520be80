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
/// Climbs from below, swings to the other side, and lets go four escorts (A17). It fires two arms that cross in front of
/// the ship.
/// </summary>
internal static class A16
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kA16] = Small(Look.kA, life: 60, trueLife: 90).Drops(3, 1),
    };

    /// <summary>So many times more it swings to the other side, and its arms cross there too.</summary>
    public static EnemyOrders Return(int times) => EnemyOrders.Values(times);

    /// <summary>Long lines instead of short arms, and no escorts between them.</summary>
    public static EnemyOrders DrawLines() => EnemyOrders.Values(0f, 1f);

    // What it does

    private const float kSwing = 230f;
    private const float kSwingFrames = 40f;

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_A16 = new(
        SetupAppear, GrowIn, SetupNormal, update_dead: Burst);

    private static void SetupAppear(GmEnemy enemy)
    {
        SetupLook(enemy);
        Timeline swing = Timeline.Of(enemy).Wait(20f).Swing(kSwing * Side(enemy));
        Timeline.Of(enemy)
            .Appear(0.8f, 0.28f, 15f)
            .Meanwhile.Then(swing)
            .Meanwhile.MoveBy(0f, -550f, 60f, VclActionTimingMode.kEaseOut)
            .Run();
    }

    private static void SetupNormal(GmEnemy enemy)
    {
        SetSize(enemy, 0.36f);
        if (enemy.m_create_spec.m_work1 != 0f)
        {
            Timeline.Of(enemy).Wait(20f).Fire(GmBlaType.kA16_01).Wait(220f).Do(FlyOff).Run();
            return;
        }
        ReleaseEscorts(enemy, GmEnemyType.kA17, 4, radius: 40f);
        Timeline timeline = Timeline.Of(enemy).CrossArms();
        float way = kSwing * Side(enemy);
        for (int left = (int)enemy.m_create_spec.m_work0; left > 0; left--, way = -way) timeline = timeline.Swing(way).CrossArms();
        timeline.Do(FlyOff).Run();
    }

    private static Timeline Swing(this Timeline timeline, float way) =>
        timeline.MoveBy(way, 0f, kSwingFrames, VclActionTimingMode.kEaseInEaseOut);

    private static Timeline CrossArms(this Timeline timeline) =>
        timeline.Wait(20f).Fire(GmBlaType.kA16_00, repeat: By(1, 1, 2, 2, 2)).Wait(220f);

    private static void FlyOff(GmEnemy enemy) =>
        Leave(enemy, enemy.GetGlobalPos2f().X < StgEnvironment.WorldCenterX ? -0.5f : 0.5f, -0.4f);

    // What it fires

    private const float kLineReach = 96f; // degrees from straight down

    private static readonly BulletScriptTable s_shots = new()
    {
        // Two arms against each other: they cross in front of the ship and part again.
        [GmBlaType.kA16_00] = s => s
            .Look(kCircle, kPurple)
            .Weave(By(1, 1, 2, 3, 4), shots: By(6, 8, 9, 11, 13), turn: 15f, speed: "1.3 + 0.9 * $rank", wait: 7f),

        // Two lines against each other, from one side to the other. They cross under it and sink like a garland: the way is
        // between it and the next.
        [GmBlaType.kA16_01] = s => s
            .Look(kCircle, kPurple)
            .Repeat(By(1, 1, 2, 2, 3), garland => garland
                .Together(
                    left => left.Line(from: -kLineReach),
                    right => right.Line(from: kLineReach))
                .Wait(By(60f, 50f, 40f, 24f, 12f))),
    };

    private static BulletScript Line(this BulletScript script, float from)
    {
        int shots = By(18, 22, 26, 30, 36);
        return script.Spiral(1, shots, turn: -2f * from / shots, speed: "1.2 + 0.7 * $rank", wait: 2f, At(180f + from));
    }
}
