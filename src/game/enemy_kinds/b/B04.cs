using Quorvane.App;
using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_B;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>Comes from the side. Each wing draws a slow spiral, then the nose fires as B02 does.</summary>
internal static class B04
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kB04] = Middle(Look.kB, life: 300, trueLife: 440).Drops(4, 3),
    };

    /// <summary>Long lines from both wings instead of many short arms.</summary>
    public static EnemyOrders DrawLines() => EnemyOrders.Values(1f);

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_B04 = new(
        SlideIn, GrowAndFollowShip, SetupNormal, FollowShip, FallApart, Explode);

    private static void SetupNormal(GmEnemy enemy)
    {
        if (enemy.m_create_spec.m_work0 != 0f)
        {
            FireNose(FireWings(Timeline.Of(enemy).Wait(20f), GmBlaType.kB04_01).Wait(120f)).Wait(160f).Do(LeaveToSide).Run();
            return;
        }
        Timeline timeline = FireWings(Timeline.Of(enemy).Wait(20f), GmBlaType.kB04_00).Wait(60f);
        if (Difficulty >= ApDifficulty.kNormal) timeline = FireNose(timeline);
        FireNose(timeline.Wait(60f)).Wait(60f).Do(LeaveToSide).Run();
    }

    private static Timeline FireWings(Timeline timeline, GmBlaType shots) => timeline
        .Fire(shots, muzzle: new Vector2(80f, 0f))
        .Fire(shots, muzzle: new Vector2(-80f, 0f));

    private static Timeline FireNose(Timeline timeline) => GmEmySpec_B.FireNose(timeline, GmBlaType.kB02_00);

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // Each wing draws a slow spiral. They open away from each other, and their shots wind.
        [GmBlaType.kB04_00] = s => s
            .Look(kCircle, kPurple)
            .Spiral(By(1, 1, 2, 2, 3), shots: By(8, 11, 14, 16, 16), turn: 17f, speed: "1.4 + 0.8 * $rank", wait: 7.5f, Aim(), Flights.Snake(60f, 60f)),

        // Both wings draw the same line, so that a lane runs between the two.
        [GmBlaType.kB04_01] = s => s
            .Look(kCircle, kBlackRed)
            .Repeat(By(1, 2, 2, 3, 3), line => line
                .Spiral(1, shots: By(14, 18, 22, 26, 30), turn: By(13f, 10f, 8f, 7f, 6f), speed: "1.2 + 0.7 * $rank", wait: 2.5f, At(90f))
                .Wait(By(60f, 50f, 40f, 24f, 12f))),
    };
}
